import { GameData } from '../../core/GameData';
import { GameRoot } from '../../core/GameRoot';
import { SoundManager } from '../../core/SoundManager';
import { type Control, Tween } from '../../engine';
import { AnalyticsEventType } from '../../platform/AnalyticsEventType';
import { GetSDK } from '../../platform/GetSDK';
import { HttpApi } from '../../server/HttpApi';
import { bindButtons } from '../../windows/bindButtons';
import { nameRefusal } from '../nameRefusal';
import { RandomNameConfig } from '../RandomNameConfig';
import { Role } from '../Role';
import { takeName } from '../takeName';
import { GameRoleUI } from '../ui/GameRoleUI';

const INDENT = ' '.repeat(5);
const SHOWN = { at: 20, ms: 700, delay: 500, ease: 'backOut' } as const;
const HIDDEN = { at: -400, ms: 300 };

/** Over the two characters: who the chosen one is, and what the player wants to be called. */
export class GameRoleView extends GameRoleUI {
  readonly RoleTxt_Man =
    `${INDENT}从小生活在原始部落里，拥有一身野外生存的本领，每天都有使不完的劲！上山打猎，下地干活都是一把好手。`;
  readonly RoleTxt_Woman = `${INDENT}勤劳的原始人妹妹，干活特别积极，而且呆萌可爱！就是有一点路痴时常找不到回家的路。`;

  constructor() {
    super();
    this.Init();
    bindButtons(this, [[this.bingoBtn, () => this.confirm()]]);
    this.randomBtn.events.on('click', this, this.rollName);
  }

  onLeave() {
    this.destroy();
  }

  Init() {
    this.boyDes.text = this.RoleTxt_Man;
    this.girlDes.text = this.RoleTxt_Woman;
    this.rollName();
  }

  rollName() {
    SoundManager.PlaySound('Button');
    this.roll.play();
    this.nameInput.text = RandomNameConfig.GetRandomName();
  }

  confirm() {
    const name = this.nameInput.text;
    const refusal = nameRefusal(name);
    if (refusal) GetSDK().ShowTips(refusal);
    else this.enter(name);
  }

  SetbingoBtn(disabled = true) {
    this.bingoBtn.disabled = disabled;
  }

  ShowBoySmAni(show = false) {
    this.slide(this.boysm, 'left', show);
  }

  ShowGirlSmAni(show = false) {
    this.slide(this.girlsm, 'right', show);
  }

  private enter(name: string) {
    const id = GameRoot.Ins._ChooseRolesScene?.SelectPlayerId ?? Role.Man;
    const sdk = GetSDK();
    GameData.SelectPlayerId = id;
    GameData.SkinNowId = id;
    sdk.sex = id;
    HttpApi.SynBaseData();
    GameData.UnlockSkin(id);
    takeName(name);
    sdk.eportAnalytics(AnalyticsEventType.Id83003);
    sdk.eportAnalytics_ta('Loading_funnel', { roles: 1 });
    GameRoot.Ins.createModeUI(true);
  }

  private slide(panel: Control, side: 'left' | 'right', show: boolean) {
    Tween.clear(panel);
    if (show) Tween.to(panel, { [side]: SHOWN.at }, SHOWN.ms, SHOWN);
    else Tween.to(panel, { [side]: HIDDEN.at }, HIDDEN.ms);
  }
}
