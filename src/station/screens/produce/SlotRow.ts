import { EventCenter } from '../../../base/EventCenter';
import { FirstTriggerType } from '../../../base/FirstTriggerType';
import type { SlotReport } from '../../../base/GameEvents';
import { GuideStep } from '../../../base/GuideStep';
import { TimeFormatHM } from '../../../base/TimeFormatHM';
import { GameData } from '../../../core/GameData';
import { ItemConfig } from '../../../core/ItemConfig';
import { Screens } from '../../../core/Screens';
import { ItemId } from '../../../core/tables/ItemId';
import { Tween } from '../../../engine';
import { GetSDK } from '../../../platform/GetSDK';
import { flyToBackpack, placeOf } from '../../../windows/flyToBackpack';
import type { ProduceSlotData } from '../../components/ProduceSlotData';
import type { ProduceView } from '../ProduceView';
import { SlotOffer, SlotPayment, type SlotPopupView } from '../SlotPopupView';

/** Products that are finished for nothing the first time. */
const FIRST_FREE = new Map([
  [ItemId.Starstone, FirstTriggerType.Stone],
  [ItemId.SteamCore, FirstTriggerType.Vapour],
]);
const SKINS = {
  open: 'subpkg/GameUI/backpack_bt_1.png',
  speedUp: 'subpkg/GameUI/mode_bt_02.png',
  collect: 'subpkg/GameUI/mode_bt_01.png',
};
const RUNNING = '#ffffff';
const WITHOUT_POWER = '#ff8a7a';
/** Where a collected product rises: over the first slot, and from slot to slot. */
const RISE = { x: 72, pitch: 122 };
/** How far a new product falls into its slot. */
const DROP = 50;

type Cell = ProduceView['listSlots']['cells'][number];

/** The building's slots: what each is making, and the button for what can be done about it. */
export class SlotRow {
  private popup: SlotPopupView | undefined;
  /** The slot that the pop-up is about, or -1. */
  private curOperSlotIndex = -1;

  constructor(private readonly view: ProduceView) {
    const { listSlots, Data } = view;
    listSlots.renderHandler = this.updateSlotItem;
    listSlots.array = Data.Slots;
    for (const [index, { parts }] of listSlots.cells.entries()) {
      parts.btn_open.events.on('click', this, () => this.tapSlot(index));
      parts.pIcon.events.on('click', this, () =>
        EventCenter.Ins.event(EventCenter.kShowItemInfoPop, [Data.Slots[index].GenItemFixedID]),
      );
    }
    EventCenter.Ins.on(EventCenter.RefreshSlot, view, (report) => this.RefreshSlot(report));
  }

  /** Draws the slots anew. An offer to finish a product closes when that has ended by itself. */
  refresh() {
    this.view.listSlots.refresh();
    const slot = this.view.Data.Slots.at(this.curOperSlotIndex);
    if (this.popup?.mType === SlotOffer.SpeedUp && slot?.GenResidueTime === 0) this.closePopup();
  }

  private readonly updateSlotItem = ({ parts }: Cell, index: number) => {
    const slot = this.view.Data.Slots[index];
    const { IsLock, GenItemFixedID, GenItemNum, GenResidueTime } = slot;
    const isFull = IsLock && GenItemFixedID !== 0;
    const isRunning = isFull && GenResidueTime > 0;
    parts.lock.visible = !IsLock;
    parts.aniBox.visible = isFull;
    parts.imgProIng.visible = isRunning;
    parts.pTime.visible = isRunning;
    parts.btn_open.visible = isFull || !IsLock;
    if (isFull) {
      parts.pIcon.skin = ItemConfig.iconOf(GenItemFixedID);
      parts.pNum.text = String(GenItemNum);
    }
    if (isRunning) this.showTime(parts, slot);
    parts.btn_open.label = !IsLock ? '打开' : isRunning ? '加速' : '收取';
    parts.btn_open.skin = !IsLock ? SKINS.open : isRunning ? SKINS.speedUp : SKINS.collect;
  };

  private showTime({ imgProIng, pTime }: Cell['parts'], slot: ProduceSlotData) {
    const { Data } = this.view;
    const whole = Data.GetGenProductTimeFromSlot(slot);
    imgProIng.value = 1 - slot.GenResidueTime / whole;
    pTime.text = Data.hasPower ? TimeFormatHM(slot.GenResidueTime * 1000) : '缺少电力';
    pTime.color = Data.hasPower ? RUNNING : WITHOUT_POWER;
  }

  /** A new product drops into its slot. */
  popIn(index: number) {
    const icon = this.view.listSlots.getCell(index)?.parts.pIcon;
    if (!icon) return;
    const { y } = icon;
    icon.y = y - DROP;
    Tween.to(icon, { y }, 260, { ease: 'backOut' });
  }

  private tapSlot(index: number) {
    const { Data } = this.view;
    const slot = Data.Slots[index];
    if (!slot.IsLock) {
      this.OpenSlotPopup(index, SlotOffer.Open);
      return;
    }
    if (GameData.guideStep === GuideStep.SpeedUpProduct) EventCenter.Ins.event(EventCenter.kNextStep);
    const firstTime = FIRST_FREE.get(slot.GenItemFixedID);
    if (firstTime !== undefined && GameData.GetFristTrigger(firstTime)) {
      GameData.SetFristTrigger(firstTime, false);
      Data.FinishSlot(index);
    } else if (slot.GenResidueTime > 0) this.OpenSlotPopup(index, SlotOffer.SpeedUp, slot.GenResidueTime * 1000);
    // A second tap in the same frame may come when the slot is already empty.
    else if (slot.GenItemFixedID !== 0) this.collect(index);
  }

  private collect(index: number) {
    const { Data } = this.view;
    const { GenItemFixedID, GenItemNum } = Data.Slots[index];
    if (Data.Collect(index)) {
      this.showCollected(index, GenItemFixedID, GenItemNum);
      flyToBackpack([{ Id: GenItemFixedID }], [placeOf(this.view.listSlots.getCell(index))]);
      this.view.Refresh();
    } else GetSDK().ShowTips('背包空间不足，请扩展背包！');
  }

  private showCollected(index: number, itemId: number, count: number) {
    const { aniBox, getAniIcon, getAniNum, AniGetProduct } = this.view;
    getAniIcon.skin = ItemConfig.iconOf(itemId);
    getAniNum.text = ` X ${count}`;
    aniBox.x = RISE.x + RISE.pitch * index;
    aniBox.visible = true;
    AniGetProduct.onComplete = () => {
      aniBox.visible = false;
    };
    AniGetProduct.play(0, false);
  }

  private OpenSlotPopup(index: number, type: SlotOffer, remainingMs = 0) {
    this.curOperSlotIndex = index;
    this.popup = Screens.Open('SlotPopupView', type, remainingMs);
  }

  closePopup() {
    if (this.popup && !this.popup.destroyed) this.popup.onLeave();
    this.popup = undefined;
  }

  /** The slot was paid for. */
  private RefreshSlot({ type, Operation }: SlotReport) {
    const index = this.curOperSlotIndex;
    this.curOperSlotIndex = -1;
    if (index < 0) return;
    if (type === SlotOffer.Open) this.view.Data.OpenSlot(index, Operation === SlotPayment.Video);
    else this.view.Data.FinishSlot(index);
  }
}
