import type { EntityComponent } from './EntityComponent';

/** Something made of components, of each class one. */
export class Entity {
  /** Its list removes it in the next frame. */
  awaitUninit = false;
  private readonly components: EntityComponent[] = [];

  addCmp<C extends EntityComponent>(componentClass: new () => C): C {
    const present = this.getCmp(componentClass);
    if (present) {
      console.log('实体上不可重复添加同一类组件');
      return present;
    }
    const component = new componentClass();
    this.components.push(component);
    return component;
  }

  getCmp<C extends EntityComponent>(componentClass: new () => C): C | undefined {
    return this.components.find((component): component is C => component instanceof componentClass);
  }

  onUpdate() {
    for (const component of this.components) component.onUpdate();
  }

  Uninit() {
    this.awaitUninit = true;
  }

  onUninit() {
    for (const component of this.components) component.onUninit();
    this.components.length = 0;
  }
}
