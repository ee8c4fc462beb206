import { engine, stage } from './engine';
import { startGame } from './game/startGame';
import { GetSDK } from './platform/GetSDK';
import { UnservedHostView } from './platform/screens/UnservedHostView';

// A tab that was opened behind another one leaves the save to that one until it is looked at.
while (document.hidden)
  await new Promise((next) => document.addEventListener('visibilitychange', next, { once: true }));

const canvas = document.querySelector('canvas');
if (canvas) {
  await engine.start(canvas);
  // The saves lie where the host keeps them, so the host is looked for first.
  if (GetSDK()) startGame();
  else stage.addChild(new UnservedHostView());
}
