import { AttributeType } from '../../base/AttributeType';

export interface BuffInfo {
  Id: number;
  Name: string;
  /** In the HUD's list. */
  Img_1: string;
  /** Beside the description. */
  Img_2: string;
  Des: string;
  /** ms from one loss to the next. */
  Time: number;
  /** What is lost, and how much of it. */
  Lost: AttributeType[];
  Num: number;
}

const LOSS = {
  Img_1: 'subpkg/buff/icon_1.png',
  Img_2: 'subpkg/buff/img_1.png',
  Time: 1000,
  Lost: [AttributeType.Hp],
  Num: 1,
};

// biome-ignore format: a row a line
export const BuffTable: BuffInfo[] = [
  { Id: 1, Name: '寒冷', Des: '持续扣除生命值,提高抗冻属性可以延缓状况。', ...LOSS },
  { Id: 2, Name: '炽热', Des: '持续扣除生命值,提高耐热属性可以延缓状况。', ...LOSS },
];
