// WeChat's own description of its API against what the game takes it for. Not among the other files, which declare "wx"
// themselves.
import type { MiniHost, MiniPrograms } from '../src/engine/mini/host';
import type { WxPlatform } from '../src/platform/base/HostPlatform';

type Wx = WechatMinigame.Wx;
/** Some of the calls are other hosts'. */
type Shared = Pick<WxPlatform, keyof WxPlatform & keyof Wx>;

export const forPlatform = (wx: Wx): Shared => wx;
export const forEngine = (wx: Wx): MiniHost => wx;
export const forPrograms = (programs: typeof WXWebAssembly): MiniPrograms => programs;
