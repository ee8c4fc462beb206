export { engine } from './Engine';
export { EventDispatcher, type EventMap } from './EventDispatcher';
export * from './io';
export * from './math';
export * from './physics';
export * from './sound';
export * from './space';
export * from './stage';
export * from './time';
