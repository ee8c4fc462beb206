/*
 * Shows a dish's star map: a grid of areas, the details and price of the chosen one, and the
 * button that sends a probe. A choice goes through ShowSelectProbeArea, which fills in the details
 * and notes the state they were drawn for. Update runs each frame and redraws them once that state
 * no longer matches SpaceAreaData, so a probe that comes back while the window is open shows
 * without a message. The dish pays, starts the probe and tells the time left; the view keeps no
 * progress of its own.
 */
import { BuildConfig } from '../../../base/BuildConfig';
import { EventCenter } from '../../../base/EventCenter';
import { TimeFormatHM } from '../../../base/TimeFormatHM';
import { Screens } from '../../../core/Screens';
import { SoundManager } from '../../../core/SoundManager';
import { timer } from '../../../engine';
import { GetSDK } from '../../../platform/GetSDK';
import { bindButtons } from '../../../windows/bindButtons';
import { showPrice } from '../../../windows/showPrice';
import type { CmpSpaceProbe } from '../CmpSpaceProbe';
import { ProbeState } from '../ProbeState';
import { SpaceAreaData } from '../SpaceAreaData';
import type { SpaceAreaInfo } from '../tables/SpaceAreaTable';
import { GameSurveyUI } from '../ui/GameSurveyUI';

/**
 * Only greater ids are shown: 9001 to 9008 stay, while 9000 itself and the 8001 rows that pad the
 * table drop out.
 */
const HOME_PLANET = 9000;
/** The grid is filled up with empty cells. */
const CELLS = 30;

const CAPTIONS = {
  [ProbeState.Lock]: '未解锁',
  [ProbeState.Unlock]: '探索',
  [ProbeState.Probeing]: '探索中',
  [ProbeState.ProbeComplete]: '已探索',
};

/**
 * An area that the saved list lacks counts as locked.
 */
const stateOf = ({ Id }: SpaceAreaInfo) => SpaceAreaData.GetSpaceAreaState(Id) ?? ProbeState.Lock;

/** Chooses an area of space and sends a probe there. */
export class GameSurveyView extends GameSurveyUI {
  private readonly areas = SpaceAreaData.SpaceAreaTable.filter(({ Id }) => Id > HOME_PLANET);
  mSpaceAreaItem: SpaceAreaInfo | undefined;
  /** The state of the chosen area, as it is shown. */
  private shownState = ProbeState.Lock;

  constructor(private readonly dish: CmpSpaceProbe) {
    super();
    this.listSpaceArea.renderHandler = this.updateSpaceAreaItem;
    this.listSpaceArea.clickHandler = (index) => this.tapArea(this.areas.at(index));
    this.listSpaceArea.array = Array.from({ length: CELLS });
    bindButtons(this, [
      [this.backBtn, () => this.onLeave()],
      [this.btn_probe, () => this.sendProbe()],
    ]);
    EventCenter.Ins.on(EventCenter.kClosePro, this, this.onLeave);
    timer.everyFrame(this, this.Update);
    GetSDK().ShowBannerAd(BuildConfig.ShowBanner);
    // Unlike other windows it stays when a raid closes them all.
    EventCenter.Ins.event(EventCenter.kHideHpAll);
    // Relies on the order of ProbeState: 2 and 3 pass, 0 and 1 don't. The first in the table wins,
    // so with 9001 explored the window begins there even while a probe is out to 9003.
    const known = this.areas.find((area) => stateOf(area) >= ProbeState.Probeing);
    if (known) this.ShowSelectProbeArea(known);
  }

  /** The id of the chosen area, or -1. Setting it chooses an area as a tap does. */
  get mDefaultSelectId(): number {
    return this.mSpaceAreaItem?.Id ?? -1;
  }
  set mDefaultSelectId(id: number) {
    const area = this.areas.find(({ Id }) => Id === id);
    if (area) this.ShowSelectProbeArea(area);
  }

  private readonly updateSpaceAreaItem = (cell: (typeof this.listSpaceArea.cells)[number], index: number) => {
    const { pIcon, lock, select, lab_time } = cell.parts;
    const area = this.areas.at(index);
    // Undefined for the cells past the last area; it equals no ProbeState, so the lock and the
    // time stay hidden there as the icon does.
    const state = area && stateOf(area);
    pIcon.visible = area !== undefined && state !== ProbeState.Lock;
    pIcon.skin = area?.Icon ?? '';
    lock.visible = state === ProbeState.Lock;
    select.visible = area !== undefined && area === this.mSpaceAreaItem;
    lab_time.visible = state === ProbeState.Probeing;
    if (lab_time.visible) lab_time.text = this.timeText;
  };

  private get timeText(): string {
    return TimeFormatHM(this.dish.timeLeft);
  }

  private tapArea(area: SpaceAreaInfo | undefined) {
    if (!area || area === this.mSpaceAreaItem) return;
    SoundManager.PlaySound('Button');
    this.ShowSelectProbeArea(area);
  }

  ShowSelectProbeArea(area: SpaceAreaInfo) {
    this.mSpaceAreaItem = area;
    const state = stateOf(area);
    // Must be set before the call of Update below, which would otherwise find a difference and
    // call this method again without end.
    this.shownState = state;
    const isLocked = state === ProbeState.Lock;
    this.lockIcon.visible = isLocked;
    this.probeIcon.visible = !isLocked;
    this.probeIcon.skin = area.Icon;
    this.lab_name.text = isLocked ? '未知空域' : area.Name;
    this.lab_des.text = isLocked ? area.Des1 : area.Des2;
    this.lab_tip.visible = isLocked;
    const before = SpaceAreaData.SpaceAreaTable.find(({ Id }) => Id === area.UnlockFrontId);
    this.lab_tip.text = `需要解锁\n${before?.Name ?? ''}空域`;
    this.lab_btnName.text = CAPTIONS[state];
    showPrice(this.probeNeedItemList, area.ProbeNeedItems);
    this.Update();
  }

  private Update() {
    const area = this.mSpaceAreaItem;
    if (area && stateOf(area) !== this.shownState) this.ShowSelectProbeArea(area);
    // There is one probe for all areas.
    this.btn_probe.disabled = this.shownState !== ProbeState.Unlock || this.dish.mSpaceAreaCfg !== undefined;
    this.lab_time.visible = this.shownState === ProbeState.Probeing;
    this.waveImg.visible = this.lab_time.visible;
    this.lab_time.text = this.timeText;
    // Redraws the cells, so that the time left runs on in the grid too.
    this.listSpaceArea.refresh();
  }

  private sendProbe() {
    if (this.mSpaceAreaItem) this.dish.StartProbaArea(this.mSpaceAreaItem);
    // A second tap in the same frame must not pay again.
    this.Update();
  }

  onLeave() {
    Screens.Close(this);
  }
}
