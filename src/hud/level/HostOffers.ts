import { EventCenter } from '../../base/EventCenter';
import { GameRoot } from '../../core/GameRoot';
import { GetSDK } from '../../platform/GetSDK';
import type { GameLevelView } from '../GameLevelView';
import type { Buttons } from './Buttons';
import { HudPart } from './HudPart';

/** What the host offers beside the game, and what it is told of it. */
export class HostOffers extends HudPart<Pick<GameLevelView, 'txBox' | 'More' | 'shareBtn' | 'chatBox'>> {
  override bind(buttons: Buttons) {
    buttons.on(this.hud.shareBtn, 'click', this, () => GetSDK().ShareGame());
  }

  /** Other games can be looked at also while a rocket is about to leave. */
  override listen() {
    this.hud.More.events.on('click', this, () => GetSDK().OpenMore());
  }

  /** Shows what the host has to offer, and reports the time in this mode whenever the player leaves the game. */
  meet(mode: 'survival' | 'create') {
    const sdk = GetSDK();
    const { txBox, More, shareBtn, chatBox } = this.hud;
    sdk.getUserInfo(txBox.x, txBox.y, txBox.width, txBox.height);
    More.visible = sdk.Morevisible();
    shareBtn.visible = sdk.IsSupportShare();
    chatBox.visible = sdk.openId !== '';
    sdk.ShowGameClubButton();
    EventCenter.Ins.on('Hide', this, () => GameRoot.Ins.Modletrack(true));
    EventCenter.Ins.on('Show', this, () => sdk.eportAnalytics_ta(`${mode}_start`));
  }

  override leave() {
    super.leave();
    GetSDK().HideGameClubButton();
  }
}
