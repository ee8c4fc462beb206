import { keyboard, type TypedText } from '../stage/keyboard';
import { host } from './host';

/** As good as endless; the host wants a number. */
const MANY = 1000;
/** ms within which the host tells that a keyboard is gone that was put away. */
const REPORT = 1000;

let typed: TypedText | undefined;
/** What stands in the host's own field. */
let shown = '';
let putAwayAt = 0;

function end() {
  const ended = typed;
  typed = undefined;
  ended?.closed();
}

keyboard.device = {
  open(next) {
    this.close();
    typed = next;
    shown = next.text;
    host.showKeyboard({
      defaultValue: next.text,
      maxLength: next.maxChars || MANY,
      multiple: false,
      confirmHold: false,
      confirmType: 'done',
      keyboardType: 'text',
    });
  },
  write(value) {
    // Each echo would end the putting together of a letter.
    if (value !== shown) host.updateKeyboard?.({ value });
    shown = value;
  },
  close() {
    if (!typed) return;
    putAwayAt = Date.now();
    host.hideKeyboard({});
    end();
  },
};

host.onKeyboardInput(({ value }) => {
  shown = value;
  typed?.changed(value, value.length);
});
host.onKeyboardConfirm(() => typed?.entered());
host.onKeyboardComplete(() => {
  // The next text may have its keyboard by now.
  const isOld = Date.now() - putAwayAt < REPORT;
  putAwayAt = 0;
  if (!isOld) end();
});
