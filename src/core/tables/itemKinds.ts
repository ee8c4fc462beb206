import { AttributeType } from '../../base/AttributeType';
import { ItemGetType } from '../../base/ItemGetType';
import { ItemType } from '../../base/ItemType';

export interface EffectInfo {
  /** What it changes: a `FoodEffect` of food, an `AttributeType` of what is worn. */
  Id: number;
  Num: number;
}

/** What eating changes. */
export enum FoodEffect {
  Hp = 1,
  Satiety = 2,
  Oxygen = 3,
}

/** Anything that the player can hold, get, pay or receive. */
export interface ItemConfigInfo {
  Id: number;
  Name: string;
  /** Image path. */
  Icon: string;
  Type: ItemType;
  /** Of a new piece; -1 never breaks. */
  Durability: number;
  /** The equipment cell that it is worn in, from 1; -1 is not worn. */
  EquipSlot: number;
  EffectAttribute: EffectInfo[];
  /** What it is as a weapon, or -1. */
  WeaponId: number;
  /** Its story, and what it does in a few words. */
  Des1: string;
  Des2: string;
  /** The building that makes it, or -1. */
  ProductionId: number;
  /** Most pieces in one cell. */
  StackedNum: number;
  /** What it is used for, and where it is found. */
  UseLabel: string[];
  GetLabel: string[];
  GetType: ItemGetType;
}

type More = Partial<ItemConfigInfo>;
type Row = (
  Id: number,
  Name: string,
  story: string,
  UseLabel: string[],
  GetLabel: string[],
  more?: More,
) => ItemConfigInfo;

export const icon = (picture: number) => `subpkg/icon/${picture}.png`;
const INDENT = ' '.repeat(7);

const row =
  (kind: More): Row =>
  (Id, Name, story, UseLabel, GetLabel, more) => ({
    Id,
    Name,
    Icon: icon(Id),
    Type: ItemType.Material,
    Durability: -1,
    EquipSlot: -1,
    EffectAttribute: [],
    WeaponId: -1,
    Des1: INDENT + story,
    Des2: '',
    ProductionId: -1,
    StackedNum: 20,
    UseLabel,
    GetLabel,
    GetType: ItemGetType.None,
    ...kind,
    ...more,
  });

export const material = row({});
export const block = row({ Type: ItemType.Buiding });
export const building = row({ Type: ItemType.Buiding, StackedNum: 1 });
export const grabTool = row({ Type: ItemType.Weapon, EquipSlot: 6, StackedNum: 1 });

const FOOD_EFFECTS = [
  { Id: FoodEffect.Hp, name: '生命' },
  { Id: FoodEffect.Satiety, name: '饱食度' },
  { Id: FoodEffect.Oxygen, name: '氧气' },
];

/** `fills`: health, satiety and air. */
export function food(
  Id: number,
  Name: string,
  story: string,
  fills: [number, number, number],
  uses: string[],
  GetLabel: string[],
  more?: More,
): ItemConfigInfo {
  const effects = FOOD_EFFECTS.map((effect, i) => ({ ...effect, Num: fills[i] })).filter(({ Num }) => Num > 0);
  return row({
    Type: ItemType.Food,
    EffectAttribute: effects.map(({ Id, Num }) => ({ Id, Num })),
    Des2: effects.map(({ name, Num }) => `${name}+${Num}`).join(' '),
  })(Id, Name, story, [`恢复${effects.map(({ name }) => name).join('、')}`, ...uses], GetLabel, more);
}

export function weapon(
  Id: number,
  Name: string,
  story: string,
  WeaponId: number,
  Durability: number,
  UseLabel: string[],
  GetLabel: string[],
  more?: More,
): ItemConfigInfo {
  return row({ Type: ItemType.Weapon, WeaponId, Durability, StackedNum: 1 })(Id, Name, story, UseLabel, GetLabel, more);
}

const WORN_EFFECTS: Partial<Record<AttributeType, string>> = {
  [AttributeType.ResHeat]: '耐热',
  [AttributeType.ResCool]: '抗寒',
  [AttributeType.Defense]: '防御',
  [AttributeType.AddAttack]: '攻击',
  [AttributeType.MaxHealth]: '生命上限',
  [AttributeType.JumpHight]: '跳跃',
};

/** `Durability` is the damage that it takes in the wearer's place. */
export function armour(
  Id: number,
  Name: string,
  story: string,
  EquipSlot: number,
  Durability: number,
  effects: [AttributeType, number][],
  GetLabel: string[],
  more?: More,
): ItemConfigInfo {
  return row({
    Type: ItemType.ReductionEquip,
    EquipSlot,
    Durability,
    EffectAttribute: effects.map(([Id, Num]) => ({ Id, Num })),
    Des2: [`护甲${Durability}`, ...effects.map(([type, Num]) => `${WORN_EFFECTS[type]}+${Num}`)].join(' '),
    StackedNum: 1,
  })(Id, Name, story, ['抵挡受到的伤害'], GetLabel, more);
}

export const ruin = (Id: number, Name: string, story: string, use: string) =>
  block(Id, Name, story, [use], ['遗迹'], { GetType: ItemGetType.RuinsExplore });

export const chest = (Id: number, Name: string, story: string) =>
  building(Id, Name, story, ['打破后获得物资'], ['遗迹'], { GetType: ItemGetType.RuinsExplore });

export const page = (Id: number, Name: string, story: string, source: string) =>
  row({ Type: ItemType.Collision })(Id, Name, story, ['激活珍藏，阅读故事'], [source]);

export const fragment = (Id: number, Name: string, story: string, source: string, more?: More) =>
  row({ Type: ItemType.Fragment, GetType: ItemGetType.Skin })(Id, Name, story, ['解锁皮肤'], [source], more);

export const place = (Id: number, Name: string, story: string, Icon: string) =>
  row({ Type: ItemType.unknown, StackedNum: 1 })(Id, Name, story, ['乘火箭前往'], ['用深空探测器发现'], { Icon });
