import { Apk233Adapter } from './Apk233Adapter';

/** The app for iOS. */
export class ApkIOSAdapter extends Apk233Adapter {}
