import { SkinTable } from '../../src/progression/skins/tables/SkinTable';
import { EnemyTable } from '../../src/world/tables/EnemyTable';
import { RandomGen_Default } from '../../src/world/tables/FloatTable';
import { TranscriptTable } from '../../src/world/tables/TranscriptTable';
import { WeaponTable } from '../../src/world/tables/WeaponTable';

interface Lookup {
  models: string[];
  /** The first name may lie at any depth; below it go direct children, by name or number. */
  nodes?: string[];
  /** Clips by the node that carries their animator. */
  clips?: Record<string, string[]>;
}

const RANGED = 2;
const skins = SkinTable.map(({ Model }) => Model);
const ranged = EnemyTable.filter(({ Type }) => Type === RANGED).map(({ Model }) => Model);

/** What the game's code looks for inside models and scenes, by name. */
export const lookups: Lookup[] = [
  {
    models: ['Character'],
    nodes: [
      '0/Rotation/0',
      'MainCamera/Rotation/Hands_Arms',
      'Trims',
      'Bone004',
      'Wuqi01',
      'Shaizi0',
      'Wuqi_Point/0',
      ...WeaponTable.map(({ ModelName }) => `Wuqi_Point/${ModelName}`),
      ...WeaponTable.filter(({ FireMesh }) => FireMesh).map(({ ModelName }) => `${ModelName}/Point`),
    ],
    clips: {
      Hands_Arms: ['Stand', 'Run', 'Eat', ...WeaponTable.map(({ AnimationType }) => AnimationType)],
      Weapon15: ['Stand', 'Attack'],
    },
  },
  { models: ['Man', 'Woman'], nodes: ['0/1'], clips: { 0: ['Stand', 'Run'] } },
  { models: [...skins, 'Npc_02', 'Npc_04'], clips: { 0: ['Stand', 'Operation', 'Sit'] } },
  {
    models: EnemyTable.map(({ Model }) => Model),
    nodes: ['body01'],
    clips: { 0: ['Stand1', 'Attack', 'Hit', 'Die', 'Run'] },
  },
  { models: [...ranged, 'Nianshou'], nodes: ['Point'] },
  { models: RandomGen_Default.map(({ Mesh }) => Mesh), nodes: ['Halo'] },
  { models: ['EPlayerArrestBubble'], nodes: ['Light'] },
  { models: ['Huojian'], clips: { 0: ['Stand1', 'Stand3'] } },
  { models: ['Npc_05'], clips: { 0: ['Stand', 'Hit', 'Happy'] } },
  { models: ['Npc_01'], nodes: ['0'] },
  {
    models: ['Jixietai'],
    nodes: ['Point'],
    clips: { Jixietai_01: ['Stand1', 'Stand2'], Jixietai_02: ['Stand1', 'Stand2'], Jixietai_03: ['Stand1', 'Stand2'] },
  },
  {
    models: ['Gongzuotai'],
    nodes: ['Point', 'touyingzhuangzhi', 'Gongzhuojian/tukongban', 'Gongzhuojian/jiazi'],
    clips: { Gongzuotai: ['Stand'] },
  },
  {
    models: ['Pao'],
    nodes: ['Pao1', 'Pao2', 'Pao3'].flatMap((cannon) => [`${cannon}/Paotai/Bone023/Bone022/Point`, cannon]),
    clips: { Pao1: ['Stand1', 'Stand2'], Pao3: ['Stand1', 'Stand2'] },
  },
  { models: ['MachineGun', 'Artillery'], nodes: ['Point'], clips: { 'Rotate/0': ['Stand1', 'Stand2'] } },
  { models: ['Aircraft'], nodes: ['Point'], clips: { Aircraft: ['Stand1', 'Stand2'] } },
  { models: ['Mian'], nodes: ['DirectionalLight'] },
  { models: TranscriptTable.map(({ Url }) => Url), nodes: ['DirectionalLight', 'Collider'] },
  {
    models: ['MianUI'],
    nodes: ['DirectionalLight', 'MainCamera', 'Floor/0', 'Mesh/1', 'Point/Point', 'Point/Point_M', 'Point/Point_W'],
    clips: { 'Mesh/Huojian': ['Stand3'] },
  },
];
