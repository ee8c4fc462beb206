import { type BulletInfo, BulletTable } from '../tables/BulletTable';

export class BulletConfig {
  static getBulletCfg(id: number): BulletInfo | undefined {
    const bullet = BulletTable.find((row) => row.id === id);
    if (!bullet) console.log('获取子弹配置表错误 ', id);
    return bullet;
  }
}
