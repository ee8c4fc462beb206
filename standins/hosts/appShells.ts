import type { HostStandin } from './HostStandin';

type Reply = (answer: unknown) => void;

/** Answers to what the game asks of the app around it. */
const ANSWERS: Record<string, object> = {
  Login: { openId: 'app-player', nickname: '领航员' },
  ShowBannerAd: { img: 'Icon.png', Title: '星际快递', Desc: '把包裹送到银河的另一端' },
};
const VIDEO: Record<string, object> = { watched: { end: true }, 'closed early': { end: false }, failed: { err: true } };

/** What an app puts beside the game: the way to its native side. */
export function nativeShell(host: HostStandin) {
  const call = (name: string, reply?: Reply) => {
    host.note(name);
    if (!reply) return;
    host.hears(name)(reply);
    if (name === 'ShowVideoAd') {
      host.raise('VideShowSuc', '{}');
      void host.choose(name, Object.keys(VIDEO)).then((ending) => reply(JSON.stringify(VIDEO[ending])));
    } else if (ANSWERS[name]) {
      void host
        .choose(name, ['success'])
        .then((ending) => reply(ending === 'success' ? JSON.stringify(ANSWERS[name]) : '{}'));
    }
  };
  return { system: 'Android', bridge: () => ({ call }), onBackKey: host.hears('back') };
}

const PLAYER = JSON.stringify({ uin: 'box-player', avatar: '', nickname: '盒子玩家' });

const ended = (host: HostStandin, tell: (ending: string) => void) =>
  void host.choose('playAdAction', ['watched', 'closed early', 'failed']).then(tell);

/** The game box on Android calls functions of the page. Its own are found by their name and number of arguments. */
export function androidBox(host: HostStandin) {
  const tell = (name: string, value: unknown) => Reflect.apply(Reflect.get(globalThis, name), undefined, [value]);
  const calls: Record<string, (...given: unknown[]) => unknown> = {
    getUserAuthInfo: () => PLAYER,
    bannerAdAction() {},
    removeAdResource: (_kind) => {},
    playAdAction: () =>
      ended(host, (ending) => (ending === 'failed' ? tell('adLoadFailed', 1) : tell('viewAd', ending === 'watched'))),
  };
  const strict = Object.entries(calls).map(([name, call]) => [
    name,
    (...given: unknown[]) => {
      if (given.length !== call.length) throw new Error(`${name} with ${given.length} arguments: method not found`);
      host.note(name, given[0]);
      return call(...given);
    },
  ]);
  return { JSUserInfoInterface: Object.fromEntries(strict) };
}

/** On iOS the page tells which reports it wants to hear. */
export function iosBox(host: HostStandin) {
  return {
    bridge: {
      registerHandler: (name: string, hears: Reply) => host.hears(name)(hears),
      callHandler: (name: string, _data: string, reply?: Reply) => {
        host.note(name);
        if (name === 'getUserAuthInfo') void host.choose(name, ['success']).then(() => reply?.(PLAYER));
        if (name !== 'playAdAction') return;
        ended(host, (ending) => {
          if (ending === 'failed') host.raise('adLoadFailed', { adtype: 1 });
          else host.raise('viewAd', { succeeded: ending === 'watched' });
        });
      },
    },
  };
}
