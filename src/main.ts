import { engine, stage } from './engine';
import { GetSDK } from './platform/GetSDK';
import { UnservedHostView } from './platform/UnservedHostView';
import { startGame } from './startGame';

const canvas = document.querySelector('canvas');
if (canvas) {
  await engine.start(canvas);
  // The saves lie where the host keeps them, so the host is looked for first.
  if (GetSDK()) startGame();
  else stage.addChild(new UnservedHostView());
}
