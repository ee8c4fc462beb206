export interface BulletInfo {
  id: number;
  name: string;
  BulletMesh: string;
  /** Effect at the end of the flight. */
  ExplodeMesh: string;
  /** Units a second. */
  BulletSpeed: number;
  BulletSound?: string;
  /** It flies in an arc. */
  Curve: boolean;
}

// biome-ignore format: a row a line
export const BulletTable: BulletInfo[] = [
  { id: 1, name: '怪物炸弹', BulletMesh: 'EBallA', ExplodeMesh: 'EBallExplode', BulletSpeed: 10, BulletSound: 'dingding_boom', Curve: false },
  { id: 2, name: '怪物冰弹', BulletMesh: 'EIceA', ExplodeMesh: 'EIceExplode', BulletSpeed: 10, BulletSound: 'dongdong_boom', Curve: false },
  { id: 101, name: '手枪子弹', BulletMesh: 'Zidan', ExplodeMesh: 'EBallExplode', BulletSpeed: 50, Curve: false },
  { id: 102, name: '弹珠枪子弹', BulletMesh: 'EBulletA', ExplodeMesh: 'EBallExplode', BulletSpeed: 30, Curve: false },
  { id: 103, name: '手雷炸弹', BulletMesh: 'Baozhu', ExplodeMesh: 'EBallExplode', BulletSpeed: 10, BulletSound: 'dingding_boom', Curve: true },
  { id: 104, name: '激光炮', BulletMesh: 'EBullet5', ExplodeMesh: 'EBullet5Explode', BulletSpeed: 20, BulletSound: 'dingding_boom', Curve: false },
  { id: 105, name: '激光炮-建筑', BulletMesh: 'EBullet6', ExplodeMesh: 'EBullet6Explode', BulletSpeed: 20, BulletSound: 'fspaopao', Curve: false },
];
