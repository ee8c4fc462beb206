export { EventDispatcher, type EventMap } from './EventDispatcher';
export * from './io';
export * from './math';
export * from './time';
