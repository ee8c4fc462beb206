import type { Entity } from './Entity';

export class EntityList {
  readonly Entitys: Entity[] = [];

  PushEntity(entity: Entity) {
    this.Entitys.push(entity);
  }

  onUpdate() {
    for (let i = this.Entitys.length - 1; i >= 0; i--) {
      const entity = this.Entitys[i];
      if (entity.awaitUninit) {
        this.Entitys.splice(i, 1);
        entity.onUninit();
      } else entity.onUpdate();
    }
  }

  onUninit() {
    for (const entity of this.Entitys) entity.onUninit();
    this.Entitys.length = 0;
  }
}
