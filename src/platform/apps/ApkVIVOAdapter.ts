import { BaseSDK } from '../BaseSDK';

/** The app for vivo's phones. */
export class ApkVIVOAdapter extends BaseSDK {}
