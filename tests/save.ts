import { GameStorage } from '../src/core/GameStorage';
import { SavedFields } from '../src/core/SavedFields';
import { MemoryStore } from '../src/engine';
import { mainSave } from '../src/game/mainSave';
import { AdapterTable } from '../src/game/tables/AdapterTable';
import { meetHost } from '../src/platform/GetSDK';

meetHost(AdapterTable);
GameStorage.Contents = mainSave;

/** Begins a run: a new player's, or one with what an earlier run has stored. */
export function loadSave(stored?: object | string) {
  SavedFields.Local = new MemoryStore();
  if (stored)
    SavedFields.Local.setItem('GameSave_vorlenia', typeof stored === 'string' ? stored : JSON.stringify(stored));
  GameStorage.Load();
}
