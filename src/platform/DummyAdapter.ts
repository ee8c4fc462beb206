import { BaseSDK } from './BaseSDK';

/** A plain browser: the local test channel. It has no ads, so every reward is free. */
export class DummyAdapter extends BaseSDK {}
