import { EventDispatcher } from '../engine/EventDispatcher';
import type { GameEvents } from './GameEvents';

/** The one bus on which the game's parts tell each other what happened. */
export class EventCenter {
  static readonly Ins = new EventDispatcher<GameEvents>();

  // Heard by the game root
  static readonly kAddChat = 'AddChat';
  static readonly kAddPrivate = 'AddPrivate';
  static readonly kHornChat = 'HornChat';
  static readonly kShowReceiveItemTips = 'ShowReceiveItemTips';
  static readonly kShowItemInfoPop = 'ShowItemInfoPop';
  static readonly kShowStateTips = 'ShowStateTips';
  // Heard by the survival HUD
  static readonly kLevelUIRefresh = 'LevelUIRefresh';
  static readonly kChangeThing = 'ChangeThing';
  static readonly kRefreshStateList = 'RefreshStateList';
  static readonly kRefreshWorkLabel = 'RefreshWorkLabel';
  static readonly kWarningInit = 'WarningInit';
  static readonly kRemindInit = 'RemindInit';
  static readonly kRareInit = 'RareInit';
  static readonly kRefreshPlayerExp = 'RefreshPlayerExp';
  static readonly kShowTXDot = 'ShowTXDot';
  static readonly kShowTask = 'ShowTask';
  static readonly kRefreshGold = 'RefreshGold';
  static readonly kPlayerEatFoodComplete = 'PlayerEatFoodComplete';
  static readonly kShowEquipUI = 'ShowEquipUI';
  static readonly kGetChest = 'ShowChestUI';
  static readonly kGetJetTime = 'ShowTrialUI';
  static readonly kShowHZLabel = 'ShowHZLabel';
  static readonly kShowRedBox = 'ShowRedBox';
  static readonly kHideRedBox = 'HideRedBox';
  static readonly kHideChestBox = 'HideChestBox';
  static readonly kHideJetBox = 'HideJetBox';
  static readonly kShowSuperBox = 'ShowSuperBox';
  static readonly kHideSuperBox = 'HideSuperBox';
  static readonly kBuildBtn = 'BuildBtn';
  static readonly kThingsBtn = 'ThingsBtn';
  static readonly kShowHelpBtn = 'ShowHelpBtn';
  static readonly kAddTarget = 'AddTarget';
  static readonly kEffectBack = 'EffectBack';
  static readonly kRefreshChatBox = 'RefreshChatBox';
  static readonly kHideHorn = 'HideHorn';
  static readonly kSetRedActivity = 'SetRedActivity';
  static readonly kCleanTurnEff = 'CleanTurnEff';
  static readonly kShowTaskDot = 'ShowTaskDot';
  static readonly kHideTaskDot = 'HideTaskDot';
  static readonly JumpDown = 'JumpDown';
  static readonly JumpUp = 'JumpUp';
  static readonly kChangeState = 'kChangeState';
  // Heard by the task manager
  static readonly kGenProduction = 'GenProduction';
  static readonly kGenMakeBuilding = 'GenMakeBuilding';
  static readonly kGenLockArea = 'GenLockArea';
  static readonly kGenUseItem = 'GenUseItem';
  static readonly kGenUseTool = 'GenUseTool';
  static readonly kRefreshEDTaskProgress = 'RefreshEverydayTaskProgress';
  static readonly kMTRuinsExplore = 'MTRuinsExplore';
  static readonly kGenFireRocket = 'GenFireRocket';
  static readonly kMUpgradeBuildingLevel = 'MUpgradeBuildingLevel';
  static readonly kRepairBuild = 'RepairBuild';
  static readonly kGenAttackEnemy = 'GenAttackEnemy';
  // Heard by screens
  static readonly kCloseUI = 'CloseUI';
  static readonly kPackageUIRefresh = 'PackageUIRefresh';
  static readonly kPackageIndexNowNull = 'IndexNowNull';
  static readonly kPackageRefreshrole = 'PackageRefreshrole';
  static readonly kRefAttributeList = 'RefAttributeList';
  static readonly kExtend = 'Extend';
  static readonly kHideItemInfoPop = 'HideItemInfoPop';
  static readonly kRefreshShopGold = 'RefreshShopGold';
  static readonly kRefreshEverydayTask = 'RefreshEverydayTask';
  static readonly kTaskAni = 'TaskAni';
  static readonly kGetMail = 'GetMail';
  static readonly kRefreshLevelRewardsList = 'RefreshLevelRewardsList';
  static readonly kHideSuperChestUI = 'HideSuperChestUI';
  static readonly kCloseCollTip = 'CloseCollTip';
  static readonly kRefreshOxygenShield = 'RefreshOxygenShield';
  static readonly kRefreshLocker = 'RefreshLocker';
  static readonly kClosePro = 'ClosePro';
  static readonly RefreshSlot = 'RefreshSlot';
  static readonly kRefF = 'RefF';
  static readonly kRefreshAirplaneFriend = 'RefreshAirplaneFriend';
  static readonly kShowChat = 'ShowChat';
  static readonly kShowRedDot = 'ShowRedDot';
  static readonly kRefreshNum = 'RefreshNum';
  static readonly kClosePublic = 'ClosePublic';
  static readonly kCloseChatBtn = 'CloseChatBtn';
  static readonly kGoBack = 'GoBack';
  static readonly Enter_CHATROOM_ERR = 'Enter_CHATROOM_ERR';
  // Heard by the world and the station
  static readonly kPlayerJump = 'PlayerJump';
  static readonly kChangePlayerMoveState = 'ChangePlayerMoveState';
  static readonly kExpendDurability = 'kExpendDurability';
  static readonly kPlayGameStoryIsOver = 'PlayGameStoryIsOver';
  static readonly kGuiAtk = 'GuiAtk';
  static readonly kGuiOUT = 'GuiOut';
  static readonly kShowEnemyLeaveEff = 'ShowEnemyLeaveEff';
  static readonly kHideHpAll = 'HideHpAll';
  static readonly kShowHpAll = 'ShowHpAll';
  static readonly kBuildingGroupExtend = 'kBuildingGroupExtend';
  static readonly kBuildingDirty = 'BuildingDirty';
  static readonly KLaunchRocketAimation = 'LaunchRocketAimation';
  // Heard by the guides
  static readonly kNextStep = 'NextStep';
  static readonly kCloseGuide = 'CloseGuide';
}
