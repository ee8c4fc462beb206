import { SdkChannel } from '../../base/SdkChannel';
import { DummyAdapter } from '../../platform/DummyAdapter';
import type { Adapters } from '../../platform/GetSDK';

export const AdapterTable: Adapters = {
  [SdkChannel.DummySDK]: DummyAdapter,
};
