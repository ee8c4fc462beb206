import { GameRoot } from './core/GameRoot';
import { engine, stage } from './engine';
import { GetSDK } from './platform/GetSDK';
import { UnservedHostView } from './platform/UnservedHostView';
import { ComponentFactory } from './station/ComponentFactory';
import { componentTable } from './station/componentTable';

ComponentFactory.Table = componentTable;

const canvas = document.querySelector('canvas');
if (canvas) {
  await engine.start(canvas);
  // The saves lie where the host keeps them, so the host is looked for first.
  if (GetSDK()) new GameRoot();
  else stage.addChild(new UnservedHostView());
}
