import { Apk233Adapter } from './Apk233Adapter';

/** The 4399 store's app. */
export class Apk4399Adapter extends Apk233Adapter {}
