export { Ease, type EaseName } from './Ease';
export { EngineTimer, timer } from './EngineTimer';
export { hostTimer } from './hostTimer';
export { reportFault } from './reportFault';
export { type NumberMembers, Tween, type TweenOptions } from './Tween';
