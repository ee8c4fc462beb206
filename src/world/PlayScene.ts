import { EventCenter } from '../core/EventCenter';
import { GameData } from '../core/GameData';
import { GameRoot } from '../core/GameRoot';
import type { ItemData } from '../core/ItemData';
import { PackageManager } from '../core/PackageManager';
import { PlayerAttribute } from '../core/PlayerAttribute';
import { SceneType } from '../core/SceneType';
import { SoundManager } from '../core/SoundManager';
import { DirectionalLight3D, openScene, timer, Vector3 } from '../engine';
import { GameLevelView } from '../hud/GameLevelView';
import { AnalyticsEventType } from '../platform/AnalyticsEventType';
import { GetSDK } from '../platform/GetSDK';
import { CameraShake } from './CameraShake';
import { HandContent } from './HandContent';
import type { HeldItemInfo } from './HeldItemInfo';
import { Joystick } from './Joystick';
import { LevelScene } from './LevelScene';
import { PCController } from './PCController';
import { PlayerEntity } from './PlayerEntity';

const SHADOW_DISTANCE = 35;
const SHADOW_MAP = 1024;
/** The hand is near the eye. */
const NEAR = 0.01;
/** The drag that a level begins with: a look at the floor ahead. */
const FIRST_LOOK = { x: 0, y: 35 };
const BARE_HANDS = 5000;
/** Below this height the player has fallen off. */
const DEPTH = -10;
/** An enemy's shot this near to the player hits. */
const HIT_DISTANCE = 0.8;
/** More than any meter holds. */
const FULL = 1000;

/** Sets a level up, runs its frames and takes it down. */
export abstract class PlayScene extends LevelScene {
  protected mPlayerStartPositon = new Vector3();
  protected mPlayerRotition = 0;
  private shake: CameraShake | undefined;
  private mJoystick: Joystick | undefined;
  private mPCController: PCController | undefined;
  private readonly feet = new Vector3();

  constructor() {
    super();
    PlayerAttribute.Scene = this;
  }

  // Setting up

  protected _initScene(url: string) {
    const scene = openScene(url);
    if (!scene) {
      console.error('No such scene is loaded', url);
      return;
    }
    scene.show();
    this.mScene = scene;
    const light = scene.find('DirectionalLight');
    if (!(light instanceof DirectionalLight3D)) return;
    Object.assign(light, { shadowDistance: SHADOW_DISTANCE, shadowMapSize: SHADOW_MAP, shadows: 'soft' });
    this.mLight = light;
  }

  protected _initPlayer(position: Vector3, yaw: number) {
    this.mPlayerStartPositon = this.liftOut(position);
    this.mPlayerRotition = yaw;
    this.mPlayerEntity = new PlayerEntity(this, this.mPlayerStartPositon, yaw);
    this.wqpoint = this.mPlayerEntity.mPlayer.find('Wuqi_Point');
    this.mCamera = this.mPlayerEntity.mCamera;
    this.mCamera.near = NEAR;
    this.shake = new CameraShake(this.mCamera);
    this.mPlayerEntity.Turn(FIRST_LOOK);
  }

  /** The lowest place above a point that no building fills. */
  protected liftOut(point: Vector3): Vector3 {
    const free = point.clone();
    while (this.BuildingSys?.FindBuildingByPos(free)) free.y++;
    return free;
  }

  /** A new player sees the story first, and gets screen and stick after it. */
  ShowLevel() {
    if (GameData.isLookStory !== 0 || this.mType === SceneType.Create) {
      this.ShowLevelUI();
      return;
    }
    EventCenter.Ins.on(EventCenter.kPlayGameStoryIsOver, this, this.ShowLevelUI);
  }

  ShowLevelUI() {
    EventCenter.Ins.offAllCaller(this);
    this.showUI();
    this.mPCController = new PCController();
    this.mPCController.OnMoveDirection = LevelScene.OnPlayerDirection;
    this.EnteroJoystick();
    this.EnterCameraRotaEvent();
  }

  showUI() {
    if (!this.mLevelUI || this.mLevelUI.destroyed) this.mLevelUI = new GameLevelView();
    this.mLevelUI.onEnter();
  }

  private EnteroJoystick() {
    if (!this.mLevelUI) return;
    const { imgJoystickBackground, joyArea, imgJoystickBar } = this.mLevelUI;
    this.mJoystick = new Joystick(imgJoystickBackground, joyArea, imgJoystickBar);
    this.mJoystick.OnDirectionChanged = LevelScene.OnPlayerDirection;
    this.mJoystick.Enable();
  }

  ddf() {
    this.mJoystick?.upcc();
  }

  // Each frame

  onUpdate(_deltaSeconds: number) {
    if (!this.isInit) return;
    const player = this.mPlayerEntity;
    this.shake?.onUpdate();
    this.touches.onUpdate();
    player?.onUpdate();
    this.EnemyManager?.OnUpdate();
    this.BulletManager?.onUpdate();
    this.BombManager?.onUpdate();
    const position = player?.position ?? this.feet;
    this.BuildingSys?.onUpdate(position);
    this.DropItemManger?.onUpdate(position);
    if (player && (this.EnemyManager?.HaveEnemy || this.EnemyManager?.HaveMonster)) {
      this.BulletManager?.endNear(player.HitPos, HIT_DISTANCE, (damage) => player.Hit(damage));
    }
    this.mLevelUI?.onUpdate();
    PackageManager.ItemTiming();
    if (!this.isPlayerDie && player && player.mPlayer.getWorldPosition(this.feet).y <= DEPTH) this.onFall();
    if (this.touches.isLongClick) this.updateLongAction();
  }

  /** The player fell out of the world. */
  protected abstract onFall(): void;

  // What the player does

  onAttackBtnDown() {}
  onAttackBtnUp() {}
  ShortDown() {}
  LongDown() {}
  LongUp() {}
  protected updateLongAction() {}

  _OnPlayerHit() {}

  ChangeThings(kind: HandContent, _item?: HeldItemInfo, _mesh?: string): boolean {
    if (kind !== HandContent.Nothing) return false;
    this.mPlayerEntity?.emptyMount();
    GameData.ItemIndexNow = null;
    this.mPlayerEntity?.SwitchWeapon(BARE_HANDS);
    const { mLevelUI } = this;
    if (mLevelUI) {
      mLevelUI.isBiuBiu = false;
      mLevelUI.useBtn.visible = false;
      mLevelUI.SetAttackBtnV(false);
    }
    return true;
  }

  ShockCamera() {
    this.shake?.start();
    SoundManager.VibrateShort();
  }

  // The player's life

  Reborn(showTip = true) {
    this.ChangeThings(HandContent.Nothing);
    PlayerAttribute.addHp(FULL);
    PlayerAttribute.addSatiety(FULL);
    PlayerAttribute.addThirsty(FULL);
    EventCenter.Ins.event(EventCenter.kLevelUIRefresh);
    EventCenter.Ins.event(EventCenter.kRefreshStateList);
    if (showTip) this.ShowTips('复活成功,珍爱生命！！！');
    if (this.mPlayerEntity) {
      this.mPlayerEntity.position = this.mPlayerStartPositon;
      this.mPlayerEntity.mPlayer.turn(0, this.mPlayerRotition, 0);
    }
    this.isPlayerDie = false;
  }

  ShowDeath(cause?: number) {
    GameRoot.Ins.isPause = true;
    this.mLevelUI?.ShowRebornUI?.(cause);
  }

  ShowHungerHelp(gift: ItemData) {
    GetSDK()?.eportAnalytics(AnalyticsEventType.Id83004, { v10: 2, v11: 103 });
    GetSDK()?.eportAnalytics_ta('guide', { guide_id: 103, guide_desc: '饥饿帮助界面' });
    PackageManager.AddItemOrMail('礼包奖励', [gift]);
  }

  ShowHungerWarningUI(kind: 0 | 1) {
    this.mLevelUI?.ShowHungerWarningUI?.(kind);
  }

  setHungerSlowdown(part: number) {
    this.mPlayerEntity?.SetSatietyMoveSpeed(part);
  }

  ShowTips(text: string) {
    GetSDK()?.ShowTips(text);
  }

  ReportLevel(level: number) {
    GetSDK()?.eportAnalytics(AnalyticsEventType.Id83014, { v10: level });
  }

  // Taking down

  onUninit() {
    this.isInit = false;
    timer.clear(this);
    EventCenter.Ins.offAllCaller(this);
    this.CloseCameraRotaEvent();
    this.mJoystick?.Destroy();
    this.mPCController?.Destroy();
    this.mLevelUI?.onLeave();
    this.BuildingSys?.onUninit();
    this.DropItemManger?.onUninit();
    this.BulletManager?.onUninit();
    this.BombManager?.onUninit();
    this.mPlayerEntity?.onUninit();
    this.EnemyManager?.onUninit();
    this.mScene?.destroy();
    // Buildings and screens that end later find no level.
    LevelScene.Ins = undefined;
    PlayerAttribute.Scene = null;
  }
}
