import { defineLayout } from '../../../engine';
import { taskWindow } from '../../tasks/ui/taskWindow';
import { signWeek } from './signWeek';

export const SignUI = defineLayout('SignUI', taskWindow('签到', signWeek(3, 52, '2-5倍签到')));
