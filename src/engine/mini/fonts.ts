import { engine } from '../Engine';
import { stage } from '../stage/Stage';
import { gameFonts } from '../stage/textMeasure';
import { reportFault } from '../time/reportFault';
import { host } from './host';

/** All letters come after the game, in a package of their own; until then it shows the device's. */
engine.loadFonts = async () => {
  try {
    await new Promise<void>((success, fail) => host.loadSubpackage({ name: 'fonts', success, fail }));
    const [normal, bold] = ['fonts/font.ttf', 'fonts/font_bold.ttf'].map((file) => host.loadFont(file));
    if (normal) gameFonts.normal.name = normal;
    if (bold) gameFonts.bold = { weight: '', name: bold };
    stage.fontsChanged();
  } catch (fault) {
    reportFault(fault);
  }
};
engine.loadWholeFonts = async () => {};
