import { ResLoader } from '../../core/ResLoader';
import type { Node3D } from '../../engine';
import { SkinConfig } from '../../progression/skins/SkinConfig';
import { Bystanders } from '../../station/Bystanders';
import { FriendModel } from '../FriendModel';

const MODELS = 'Resources/Conventional/';

/** What a friend looks like; `skin` is that of one who may be unknown here. */
function modelOf(friendId: string, skin: number | null): string {
  if (friendId === FriendModel.F1.Id) return `${MODELS}Npc_04`;
  if (friendId === FriendModel.F2.Id) return `${MODELS}Npc_02`;
  const known = FriendModel.FriendArray.get(friendId)?.sex ?? skin;
  return (known !== null && SkinConfig.GetSkinById(known)?.Model) || `${MODELS}Woman`;
}

/** A friend who works in a building, as seen there. */
export class FriendFigure {
  private figure: Node3D | undefined;
  /** Counts the calls: a figure that was asked for earlier may come too late. */
  private call = 0;

  /** Puts the friend at a node of the building's model, with a clip to play, as soon as the figure is loaded. */
  show(friendId: string, skin: number | null, point: Node3D, clip: string) {
    this.clear();
    const { call } = this;
    ResLoader.LoaderCreate(modelOf(friendId, skin), (figure) => {
      if (call !== this.call || point.destroyed) {
        figure.destroy();
        return;
      }
      this.figure = figure;
      point.add(figure);
      Bystanders.add(figure);
      figure.childAt(0)?.animator?.play(clip);
    });
  }

  /** The building's model goes back to its pool without it. */
  clear() {
    this.call++;
    this.figure?.destroy();
    this.figure = undefined;
  }
}
