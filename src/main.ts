import { BuildConfig } from './base/BuildConfig';
import { engine, pictures, stage } from './engine';
import { startGame } from './game/startGame';
import { UnservedHostView } from './platform/screens/UnservedHostView';

// The page waits for this word: the program has come whole.
document.body.dataset.program = 'here';

// A tab that was opened behind another one leaves the save to that one until it is looked at.
while (document.hidden)
  await new Promise((next) => document.addEventListener('visibilitychange', next, { once: true }));

const canvas = document.querySelector('canvas');
const picture = document.querySelector('img');
if (canvas && picture) {
  try {
    await engine.start(canvas);
    await picture.decode().then(
      () => pictures.addDrawn('GameLoading/loading_bg.jpg', picture),
      () => console.warn('The first picture is missing'),
    );
    if (!startGame()) stage.addChild(new UnservedHostView());
    document.querySelector('p')?.remove();
    // Tests find controls by their names, and so can a developer's console.
    if (BuildConfig.isTestBuild) Object.assign(globalThis, { testStage: stage });
  } catch (fault) {
    // Safari keeps to itself what goes wrong in a module that has waited, and the page couldn't tell the player.
    reportError(fault);
  } finally {
    // It has covered the stage for as long as there was nothing on it.
    picture.remove();
  }
}
