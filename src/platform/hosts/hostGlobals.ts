import type { HostPlatform } from '../base/HostPlatform';
import type { WxPlatform } from './wxAsOthers';

declare global {
  // Where each host puts its API; quick games share one.
  var wx: WxPlatform | undefined;
  var qq: HostPlatform | undefined;
  var tt: HostPlatform | undefined;
  var ks: HostPlatform | undefined;
  var swan: HostPlatform | undefined;
  var hbs: HostPlatform | undefined;
  var qg: HostPlatform | undefined;
  var mz: HostPlatform | undefined;
}
