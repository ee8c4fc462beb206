export { Ease, type EaseName } from './Ease';
export { timer } from './EngineTimer';
export { hostTimer } from './hostTimer';
export { reportFault } from './reportFault';
export { Tween } from './Tween';
