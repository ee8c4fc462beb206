import { type Node3D, type Quaternion, timer, type Vector3 } from '../engine';
import { ResLoader } from './ResLoader';

/** Keeps idle copies of prefabs, so that bullets, effects and drops aren't built anew each time. */
export class ObjectPool {
  private static ins: ObjectPool | undefined;
  private readonly idle = new Map<string, Node3D[]>();

  static get Ins(): ObjectPool {
    ObjectPool.ins ??= new ObjectPool();
    return ObjectPool.ins;
  }

  /** An idle copy at once, or a new one when its prefab is loaded. */
  getItem(name: string, callback: (node: Node3D) => void) {
    const node = this.takeIdle(name);
    if (node) callback(node);
    else ResLoader.LoaderCreate(name, callback);
  }

  /** A copy at once, or none when its prefab isn't loaded. */
  GetLoaderRes(name: string): Node3D | undefined {
    return this.takeIdle(name) ?? ResLoader.Loaderclone(name);
  }

  recover(name: string, node: Node3D | undefined) {
    if (!name) {
      console.warn('对象池：对象池名称错误');
      return;
    }
    if (!node) {
      console.warn('对象池：回收需要有物体 ', name);
      return;
    }
    if (node.destroyed) {
      console.warn('对象池：已经destroy的物体不能回收 ', name);
      return;
    }
    node.removeFromParent();
    const list = this.idle.get(name);
    if (!list) this.idle.set(name, [node]);
    else if (!list.includes(node)) list.push(node);
  }

  /** Plays a pooled effect at a place of its parent. */
  createEffect(name: string, parent: Node3D, position: Vector3, rotation: Quaternion, lifeMs: number, delayMs = 0) {
    if (!parent || !position || !rotation) return;
    const [at, turned] = [position.clone(), rotation.clone()];
    const play = () =>
      this.getItem(name, (effect) => {
        if (parent.destroyed) {
          this.recover(name, effect);
          return;
        }
        effect.position.copy(at);
        effect.quaternion.copy(turned);
        parent.add(effect);
        effect.restartEffects();
        timer.after(lifeMs, effect, () => this.recover(name, effect));
      });
    if (delayMs > 0) timer.after(delayMs, parent, play, { separate: true });
    else play();
  }

  ClePool() {
    for (const list of this.idle.values()) for (const node of list) node.destroy();
    this.idle.clear();
  }

  private takeIdle(name: string): Node3D | undefined {
    const list = this.idle.get(name);
    while (list?.length) {
      const node = list.pop();
      if (node && !node.destroyed) return node;
    }
    return undefined;
  }
}
