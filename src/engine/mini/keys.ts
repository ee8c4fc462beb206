import { stage } from '../stage/Stage';
import { host, type MiniKey } from './host';

const CODES: Record<string, string> = { w: 'KeyW', a: 'KeyA', s: 'KeyS', d: 'KeyD', ' ': 'Space' };
/** With Shift or Caps Lock the same key has another text. */
const codeOf = ({ key }: MiniKey) => CODES[key.toLowerCase()] ?? key;

host.onKeyDown?.((key) => stage.events.event('keydown', codeOf(key)));
host.onKeyUp?.((key) => stage.events.event('keyup', codeOf(key)));
