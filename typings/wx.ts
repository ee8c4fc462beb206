// WeChat's own description of its API against what the game takes it for. Not among the other files, which declare "wx"
// themselves.
import type { MiniHost, MiniPrograms } from '../src/engine/mini/host';
import type { WxPlatform } from '../src/platform/hosts/wxAsOthers';

type Wx = WechatMinigame.Wx;
/** Some of the calls are other hosts'; one host wants a text to store by another name than WeChat, and all tell a refusal. */
type Platform = Omit<Pick<WxPlatform, keyof WxPlatform & keyof Wx>, 'setStorage'>;

export const platform = (wx: Wx): Platform => wx;
export const engine = (wx: Wx): MiniHost => wx;
export const programs = (wasm: typeof WXWebAssembly): MiniPrograms => wasm;

type Questions<Call> = Call extends (...asked: infer Asked) => unknown ? Asked : never;
/** Calls that are asked with less than WeChat wants: assigning them doesn't tell. */
type Lacking<Calls> = {
  [Name in keyof Calls & keyof Wx]-?: Questions<NonNullable<Calls[Name]>> extends Questions<Wx[Name]> ? never : Name;
}[keyof Calls & keyof Wx];

/** These have other hosts' spelling beside WeChat's, or lack what the host finds by itself. */
type Known = 'getStorageSync' | 'setClipboardData' | 'createBannerAd' | 'createCustomAd' | 'loadSubpackage';

export const known = (call: Lacking<Platform & MiniHost>): Known => call;
