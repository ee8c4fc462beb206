import { MathUtil } from '../base/MathUtil';
import { GameRoot } from '../core/GameRoot';
import { Role } from './Role';
import { FemaleArray, MaleArray, SurnameArray } from './tables/names';

/** Draws names for players who can't think of one. */
export class RandomNameConfig {
  static GetRandomName(): string {
    const surname = SurnameArray[MathUtil.RandomInt(0, SurnameArray.length)];
    const names = GameRoot.Ins._ChooseRolesScene?.SelectPlayerId === Role.Man ? MaleArray : FemaleArray;
    return surname + names[MathUtil.RandomInt(0, names.length)];
  }
}
