import { GuideStep } from '../base/GuideStep';
import { GameData } from '../core/GameData';
import { ItemData } from '../core/ItemData';
import { PackageManager } from '../core/PackageManager';

const SWORD = 2406;

/** Until there is a tutorial, a new player starts as if it were over: free to play, with its sword at hand. */
export function passTutorial() {
  if (GameData.guideStep >= GuideStep.End) return;
  GameData.guideStep = GuideStep.End;
  PackageManager.AddItem([new ItemData(SWORD, 1)]);
  PackageManager.SetItemToItemArrayFirst(SWORD);
}
