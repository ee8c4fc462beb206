import { PrefabPath } from '../base/PrefabPath';
import { clonePrefab, connection, loader, type Node3D, pictures, stage } from '../engine';
import { GetSDK } from '../platform/GetSDK';
import { GameLoadingUI, LOADING_BACKGROUND } from './ui/GameLoadingUI';

/** Above every screen, below the pause view and the error modal. */
const ORDER = 6666;
/** The background as it shows until it is open again. */
const BLURRED = 'blurred background';

/** The loading screen, and the sets in which resources are held and released. */
export class ResLoader extends GameLoadingUI {
  /** What the loading screen says is going on. */
  static Loadlab = '资源加载中';
  /** Kept for the whole run. */
  static readonly PublicRes = new Set<string>();
  /** The current scene's. */
  static readonly ResSet = new Set<string>();
  /** Loaded on demand during the scene, and released with it. */
  static readonly PreloadRes = new Set<string>();
  /** Loaded as soon as the loading screen has gone, for what the player is likely to do next. */
  static NextRes: readonly string[] = [];
  static subpkgDownEnd = false;
  static ResourcesDownEnd = false;

  private static LoadCal: ((ok: boolean) => void) | undefined;
  private static ins: ResLoader | undefined;

  private constructor() {
    super();
    this.visible = false;
    this.zOrder = ORDER;
    this.mouseEnabled = true;
    if (pictures.has(BLURRED)) this.blurred.skin = BLURRED;
    this.ClearCache.events.on('click', this, this.clickClearCache);
  }

  static get Ins(): ResLoader {
    if (!ResLoader.ins || ResLoader.ins.destroyed) ResLoader.ins = new ResLoader();
    return ResLoader.ins;
  }

  static Show() {
    const view = ResLoader.Ins;
    if (view.visible) return;
    stage.addChild(view);
    view.visible = true;
    view.ani1.play(0, true);
  }

  static Hide() {
    // Held, it would keep its background open, which takes as much room as three sheets of pictures.
    pictures.keepSmall(LOADING_BACKGROUND, BLURRED);
    ResLoader.ins?.destroy();
    loader.load(ResLoader.NextRes);
    ResLoader.NextRes = [];
  }

  /** The game can't go on: what is being loaded ends without a word. */
  static Stop() {
    loader.dropQueued();
    ResLoader.LoadCal = undefined;
    ResLoader.Ins.ani1.stop();
  }

  /** Loads a list behind the loading screen; a later load takes over from one that still runs. */
  static Load(list: readonly string[], callback: (ok: boolean) => void, progress = ResLoader.onProgress) {
    if (list.length === 0) {
      callback(true);
      return;
    }
    const view = ResLoader.Ins;
    view.jd.width = 1;
    view.roleImg.x = 1;
    loader.dropQueued();
    ResLoader.LoadCal = callback;
    const isCurrent = () => ResLoader.LoadCal === callback;
    loader.load(
      list,
      (ok) => {
        if (!isCurrent()) return;
        ResLoader.LoadCal = undefined;
        callback(ok);
      },
      (fraction) => {
        if (isCurrent()) progress(fraction);
      },
    );
  }

  static onProgress(fraction: number) {
    const view = ResLoader.Ins;
    const width = Math.round(fraction * view.Box.width);
    view.jd.width = width;
    view.roleImg.x = width;
    const state = connection.isLost ? '网络已断开，正在重新连接' : ResLoader.Loadlab;
    view.txtjd.text = `${state} ${Math.round(fraction * 100)}%`;
  }

  /** A copy of a prefab that may have to be loaded first; it goes with the scene. */
  static LoaderCreate(name: string, callback: (node: Node3D) => void) {
    if (!name) {
      console.error('create 失败 url：', name);
      return;
    }
    const path = PrefabPath(name);
    const handOver = () => {
      ResLoader.PreloadRes.add(path);
      const node = clonePrefab(path);
      if (node) callback(node);
    };
    if (loader.has(path)) {
      handOver();
      return;
    }
    void loader.loadOne(path).then(async (ok) => {
      if (!ok) console.error('create 加载资源失败', path);
      if (ok || (await loader.loadOne(path))) handOver();
      else console.error('load 加载资源失败', path);
    });
  }

  /** A copy of a prefab that is already loaded. */
  static Loaderclone(name: string): Node3D | undefined {
    if (!name) {
      console.error('Loaderclone 失败 url：', name);
      return undefined;
    }
    const path = PrefabPath(name);
    const node = clonePrefab(path);
    if (!node) console.error('请先预加载资源 ', path);
    return node;
  }

  /** Releases what only the scene needed. */
  static ClearRes() {
    ResLoader.release(ResLoader.ResSet);
    ResLoader.release(ResLoader.PreloadRes);
  }

  static ClearPublicRes() {
    const paths = new Set(ResLoader.PublicRes);
    ResLoader.PublicRes.clear();
    ResLoader.release(paths);
  }

  private static release(paths: Set<string>) {
    for (const path of paths) if (!ResLoader.PublicRes.has(path)) loader.release(path);
    paths.clear();
  }

  private clickClearCache() {
    GetSDK().showerrModal('清理缓成功');
  }
}
