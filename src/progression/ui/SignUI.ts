/*
 * Lays out the sign-in week inside the shared task window, with its 签到 tab open.
 */
import { defineLayout } from '../../engine';
import { signWeek } from './signWeek';
import { taskWindow } from './taskWindow';

export const SignUI = defineLayout('SignUI', taskWindow('签到', signWeek(3, 52, '2-5倍签到')));
