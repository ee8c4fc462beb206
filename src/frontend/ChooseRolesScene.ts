import { ResLoader } from '../core/ResLoader';
import { Screens } from '../core/Screens';
import { SoundManager } from '../core/SoundManager';
import {
  type Camera3D,
  Color,
  DirectionalLight3D,
  HitResult,
  type Node3D,
  openScene,
  physics,
  type Scene3D,
  stage,
  type Touch,
} from '../engine';
import { ChooseRoleEntity } from './ChooseRoleEntity';
import { Role } from './Role';
import type { GameRoleView } from './screens/GameRoleView';

const RAY_LENGTH = 200;

/** Where a new player chooses who to be: a tap brings one of the two to the front. */
export class ChooseRolesScene {
  static readonly SceneUrl = 'Resources/Conventional/MianUI';

  SelectPlayerId = Role.Man;
  /** Somebody walks; taps wait. */
  isSelect = false;
  mScene: Scene3D | undefined;
  mCamera: Camera3D | undefined;
  ChooseRole_M: ChooseRoleEntity | undefined;
  ChooseRole_W: ChooseRoleEntity | undefined;
  mRoleUI: GameRoleView | undefined;

  private readonly hit = new HitResult();

  onInit() {
    this.mScene = openScene(ChooseRolesScene.SceneUrl);
    if (this.mScene) this.CreateAndSetScene(this.mScene);
    this.mRoleUI = Screens.Open('GameRoleView');
    ResLoader.Hide();
    stage.events.on('down', this, this.OnMouseClick);
  }

  onUninit() {
    this.mRoleUI?.onLeave();
    this.mRoleUI = undefined;
    this.ChooseRole_W?.DestorySelf();
    this.ChooseRole_M?.DestorySelf();
    this.ChooseRole_W = undefined;
    this.ChooseRole_M = undefined;
    this.mCamera = undefined;
    stage.events.off('down', this, this.OnMouseClick);
    this.mScene?.destroy();
    this.mScene = undefined;
  }

  OnMouseClick({ x, y }: Touch) {
    if (this.isSelect || !this.mCamera) return;
    const { origin, direction } = this.mCamera.stageRay(x, y);
    if (!physics.rayCastDir(origin, direction, RAY_LENGTH, undefined, this.hit)) return;
    const name = this.hit.node?.name;
    if (name === 'Woman') this.choose(Role.Woman);
    else if (name === 'Man') this.choose(Role.Man);
  }

  private choose(id: Role) {
    if (id === this.SelectPlayerId) return;
    const isWoman = id === Role.Woman;
    this.mRoleUI?.SetbingoBtn(true);
    this.SelectPlayerId = id;
    this.isSelect = true;
    this.ChooseRole_W?.GoTagPot(isWoman);
    this.ChooseRole_M?.GoTagPot(!isWoman);
    this.mRoleUI?.ShowGirlSmAni(isWoman);
    this.mRoleUI?.ShowBoySmAni(!isWoman);
  }

  private CreateAndSetScene(scene: Scene3D) {
    scene.show();
    this.light(scene);
    this.mCamera = scene.camera;
    this.shade(scene);
    this.createPlayer(scene);
    scene.child('Mesh/Huojian')?.animator?.play('Stand3');
    SoundManager.MusicNow = SoundManager.GameMusic;
    SoundManager.PlayMusic();
  }

  private light(scene: Scene3D) {
    scene.ambient.setRGB(0.6, 0.6, 0.6);
    const light = scene.child('DirectionalLight');
    if (!(light instanceof DirectionalLight3D)) return;
    light.color = new Color(0.5, 0.5, 0.5);
    Object.assign(light, { intensity: 1.2, shadowDistance: 30, shadowMapSize: 1024, shadows: 'soft' });
  }

  /** Only the floor takes shadows. */
  private shade(scene: Scene3D) {
    const setShadows = (nodes: readonly Node3D[] = [], castShadow: boolean) => {
      for (const renderer of nodes.flatMap((node) => node.allRenderers())) {
        renderer.castShadow = castShadow;
        renderer.receiveShadow = !castShadow;
      }
    };
    setShadows(scene.child('Floor')?.nodes, false);
    setShadows(scene.child('Mesh')?.nodes.slice(1), true);
  }

  private createPlayer(scene: Scene3D) {
    this.ChooseRole_M = this.place(scene, 'Man');
    this.ChooseRole_W = this.place(scene, 'Woman');
  }

  private place(scene: Scene3D, name: keyof typeof Role): ChooseRoleEntity | undefined {
    const front = scene.child('Point/Point');
    const birth = scene.child(`Point/Point_${name.charAt(0)}`);
    const model = ResLoader.Loaderclone(name);
    if (!front || !birth || !model) return undefined;
    const entity = model.addScript(ChooseRoleEntity);
    entity.InitData(Role[name], birth, front);
    scene.add(model);
    return entity;
  }
}
