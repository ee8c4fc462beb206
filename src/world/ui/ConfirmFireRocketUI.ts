import { defineLayout } from '../../engine';
import { askWindow } from './askWindow';

export const ConfirmFireRocketUI = defineLayout(
  'ConfirmFireRocketUI',
  askWindow('txtLabel', '是否确认前往？', 'btn_confirm', 'btn_upgradeCancel'),
);
