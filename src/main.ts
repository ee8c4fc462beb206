import { engine, stage } from './engine';
import { startGame } from './game/startGame';
import { GetSDK } from './platform/GetSDK';
import { UnservedHostView } from './platform/screens/UnservedHostView';

const canvas = document.querySelector('canvas');
if (canvas) {
  await engine.start(canvas);
  // The saves lie where the host keeps them, so the host is looked for first.
  if (GetSDK()) startGame();
  else stage.addChild(new UnservedHostView());
}
