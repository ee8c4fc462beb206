import { GameStorage } from '../core/GameStorage';
import { Screens } from '../core/Screens';
import { meetHost } from '../platform/GetSDK';
import { ComponentFactory } from '../station/ComponentFactory';
import { Game } from './Game';
import { mainSave } from './mainSave';
import { AdapterTable } from './tables/AdapterTable';
import { componentTable } from './tables/componentTable';
import { ScreenTable } from './tables/ScreenTable';

/** Hands the lower classes what they make and keep without knowing it. Starts no game on a host that it isn't made for. */
export function startGame(): Game | undefined {
  if (!meetHost(AdapterTable)) return undefined;
  GameStorage.Contents = mainSave;
  Screens.Table = ScreenTable;
  ComponentFactory.Table = componentTable;
  return new Game();
}
