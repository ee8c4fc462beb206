import { defineLayout } from '../../engine';
import { askWindow } from './askWindow';

export const GameBackUI = defineLayout('GameBackUI', askWindow('titleLabel', '是否确认返回？', 'bingoBtn', 'backBtn'));
