// Runs before the game when it is played with ?host=wx: puts the stand-in of that host beside it.
import type { AdStyle } from '../../src/platform/base/HostPlatform';
import { HostStandin } from './HostStandin';
import { giveIds, type HostName, hosts } from './hosts';

const LOOK =
  'position:fixed;z-index:9;font:16px sans-serif;color:#fff;background:#234d;border:1px solid #8bf;padding:8px';

function panel(text: string, place: string): HTMLElement {
  const element = document.createElement('div');
  element.textContent = text;
  element.style.cssText = `${LOOK};${place}`;
  document.body.append(element);
  return element;
}

/** Whoever sits at the screen sees a plain panel for each question, with its endings as buttons. */
function choose(question: string, endings: readonly string[]): Promise<string> {
  const asked = panel(`${question} `, `left:20%;top:${10 + 15 * document.querySelectorAll('button').length}%`);
  // No touch gets through to the game.
  const cover = panel('', 'inset:0;opacity:0.5');
  asked.before(cover);
  return new Promise((chosen) => {
    for (const ending of endings) {
      const button = document.createElement('button');
      button.textContent = ending;
      button.style.cssText = 'font:inherit;margin:4px;padding:8px 16px';
      button.onclick = () => {
        for (const one of [asked, cover]) one.remove();
        chosen(ending);
      };
      asked.append(button);
    }
  });
}

function show(name: string, style: AdStyle, onTap: () => void) {
  const { left = 0, top = 0, width = 65, height } = style;
  const size = `width:${width}px;height:${height ? `${height}px` : 'auto'}`;
  const ad = panel(name, `left:${left}px;top:${top}px;${size};box-sizing:border-box;overflow:hidden`);
  ad.onclick = onTap;
  return ad;
}

const name = new URLSearchParams(location.search).get('host');
const isHost = (host: string | null): host is HostName => host !== null && host in hosts;
if (isHost(name)) {
  const host = new HostStandin();
  host.person = { choose, show };
  giveIds();
  for (const [key, value] of Object.entries(hosts[name](host))) {
    if (key === 'navigator') Object.defineProperty(navigator, 'userAgent', { value: name });
    else Object.assign(globalThis, { [key]: value });
  }
  document.addEventListener('visibilitychange', () => host.raise(document.hidden ? 'hide' : 'show'));
} else if (name) panel(`?host= knows ${Object.keys(hosts).join(', ')}`, 'left:20px;top:20px');
