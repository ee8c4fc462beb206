import { host } from '../host';

const { platform } = host.getSystemInfoSync();

export const navigator = { userAgent: platform, platform };
