import { CmpAirplane } from '../../friends/CmpAirplane';
import { CmpNpc } from '../../friends/CmpNpc';
import { CmpFriendWork } from '../../friends/work/CmpFriendWork';
import { CmpSpaceProbe } from '../../progression/exploring/CmpSpaceProbe';
import { CmpRiftPVP } from '../../raids/CmpRiftPVP';
import type { ComponentTable } from '../../station/ComponentFactory';
import { CmpAutoGun } from '../../station/components/CmpAutoGun';
import { CmpBusinessman } from '../../station/components/CmpBusinessman';
import { CmpContinueAtk } from '../../station/components/CmpContinueAtk';
import { CmpContinueSlow } from '../../station/components/CmpContinueSlow';
import { CmpCulture } from '../../station/components/CmpCulture';
import { CmpGenerator } from '../../station/components/CmpGenerator';
import { CmpLandmine } from '../../station/components/CmpLandmine';
import { CmpLifeSupport } from '../../station/components/CmpLifeSupport';
import { CmpLocker } from '../../station/components/CmpLocker';
import { CmpMedium } from '../../station/components/CmpMedium';
import { CmpOxygenTotem } from '../../station/components/CmpOxygenTotem';
import { CmpProduce } from '../../station/components/CmpProduce';
import { CmpRocket } from '../../station/components/CmpRocket';
import { CmpShield } from '../../station/components/CmpShield';
import { BuildingType } from '../../station/tables/BuildingType';

/** The class that makes each kind of building act. Only the start of the game imports it, see `ComponentFactory`. */
export const componentTable: ComponentTable = {
  byType: {
    [BuildingType.Produce]: CmpProduce,
    [BuildingType.Medium]: CmpMedium,
    [BuildingType.Culture]: CmpCulture,
    [BuildingType.Engine]: CmpGenerator,
    [BuildingType.Locker]: CmpLocker,
    [BuildingType.Oxygen]: CmpOxygenTotem,
    [BuildingType.LifeSupportBarn]: CmpLifeSupport,
    [BuildingType.DigestiveImprover]: CmpLifeSupport,
    [BuildingType.SpaceProbe]: CmpSpaceProbe,
    [BuildingType.Businessman]: CmpBusinessman,
    [BuildingType.Npc]: CmpNpc,
    [BuildingType.Rocket]: CmpRocket,
    [BuildingType.RiftPVP]: CmpRiftPVP,
    [BuildingType.Friend]: CmpFriendWork,
  },
  byDefense: {
    AutoGun: CmpAutoGun,
    Landmine: CmpLandmine,
    ContinueAtk: CmpContinueAtk,
    ContinueSlow: CmpContinueSlow,
    Shield: CmpShield,
    Airplane: CmpAirplane,
  },
};
