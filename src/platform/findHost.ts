import { BuildConfig } from '../base/BuildConfig';
import { SdkChannel } from '../base/SdkChannel';

interface Host {
  /** Where the host puts its own API. */
  global: string;
  /** Several quick-game hosts share a name; the browser's text tells them apart. */
  agent?: RegExp;
  /** Another global that tells this host from those with the same API. */
  beside?: string;
  /** None where the game doesn't run. */
  channel?: SdkChannel;
}

/** The first that is there counts, since some hosts also have the API of one further down. */
const HOSTS: Host[] = [
  { global: 'ks', channel: SdkChannel.KsSDK },
  { global: 'qq', channel: SdkChannel.QQSDK },
  { global: 'tt', channel: SdkChannel.ToutiaoSDK },
  { global: 'swan', channel: SdkChannel.BaiduSDK },
  { global: 'hbs', channel: SdkChannel.HuaWeiSDK },
  { global: 'qg', agent: /vivo|VVGame/i, channel: SdkChannel.VivoSDK },
  { global: 'qg', agent: /oppo/i, channel: SdkChannel.OPPOSDK },
  { global: 'qg', beside: 'mz', channel: SdkChannel.MeizuSDK },
  { global: 'qg' },
  { global: 'my' },
  { global: 'bl' },
  { global: 'uc' },
  { global: 'wx', channel: SdkChannel.WxSDK },
];

/** The hosts' APIs can all tell of the system; a page's own variable of that name can't. */
function isHere({ global, agent = /^/, beside = global }: Host): boolean {
  const api: unknown = Reflect.get(globalThis, global);
  return (
    typeof api === 'object' &&
    api !== null &&
    'getSystemInfoSync' in api &&
    typeof Reflect.get(globalThis, beside) === 'object' &&
    agent.test(globalThis.navigator.userAgent)
  );
}

/** The channel of this run; app builds were told theirs when they were built. */
export function findHost(): SdkChannel | undefined {
  const host = HOSTS.find(isHere);
  if (host) return host.channel;
  return globalThis.nativeShell ? BuildConfig.kPlatformSDK : SdkChannel.DummySDK;
}
