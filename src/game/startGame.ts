import { GameRoot } from '../core/GameRoot';
import { CreateScene } from '../create/CreateScene';
import { ChooseRolesScene } from '../frontend/ChooseRolesScene';
import { ChallengeScene } from '../online/ChallengeScene';
import { ComponentFactory } from '../station/ComponentFactory';
import { SpaceAreaScene } from '../world/SpaceAreaScene';
import { TranscriptScene } from '../world/TranscriptScene';
import { componentTable } from './tables/componentTable';

/** Joins the game with those of its classes that are built on nearly all of it. */
export function startGame(): GameRoot {
  ComponentFactory.Table = componentTable;
  return new GameRoot({ SpaceAreaScene, CreateScene, ChallengeScene, TranscriptScene, ChooseRolesScene });
}
