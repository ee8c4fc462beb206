import { SceneType } from '../base/SceneType';
import { LevelScene } from './LevelScene';
import { Screens } from './Screens';

/** Goes elsewhere. In a ruin, which costs something to enter again, the player is asked first. */
export function leaveRuin(go: () => void) {
  if (LevelScene.Ins?.mType === SceneType.Transcript) Screens.Open('GameBackView', go);
  else go();
}
