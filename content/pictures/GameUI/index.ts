/*
 * Merges the picture tables of this folder into one table, looked up by name.
 */
import type { Pictures } from '../kit/Picture';
import { buttons } from './buttons';
import { hud } from './hud';
import { scenes } from './scenes';
import { titles } from './titles';
import { windows } from './windows';

/**
 * On a repeated name the later spread silently wins, so scenes would override all the others.
 */
export const pictures: Pictures = { ...windows, ...buttons, ...hud, ...titles, ...scenes };
