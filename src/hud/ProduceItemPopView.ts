import { EventCenter } from '../base/EventCenter';
import { ItemConfig } from '../core/ItemConfig';
import { Screens } from '../core/Screens';
import { SoundManager } from '../core/SoundManager';
import { ProduceItemPopUI } from './ui/ProduceItemPopUI';

const USE_COLOR = '#7aff00';
const GET_COLOR = '#00ffc1';
const ROW = 20;
const ROW_GAP = 4;
const HEADING = 44;
/** All of the window's height but the description and the two boxes. */
const FRAME = 280;

const listHeight = (rows: number) => Math.max(0, ROW * rows + ROW_GAP * (rows - 1));

/** Tells what an item is, from any list that shows it. */
export class ProduceItemPopView extends ProduceItemPopUI {
  constructor(
    private readonly mItemId: number,
    private readonly closed?: () => void,
  ) {
    super();
    // One is enough.
    EventCenter.Ins.event(EventCenter.kHideItemInfoPop);
    EventCenter.Ins.on(EventCenter.kHideItemInfoPop, this, this.onLeave);
    this.btn_close.events.on('click', this, this.OnCloseSelf);
    this.btn_ok.events.on('click', this, this.OnCloseSelf);
    this.fill();
  }

  private fill() {
    const item = ItemConfig.GetItemConfigById(this.mItemId);
    if (!item) return;
    this.pIcon.skin = item.Icon;
    this.lab_pname.text = item.Name;
    this.itemEffect.text = item.Des2;
    this.itemDescribe.text = item.Des1;
    this.fillLines(this.useList, item.UseLabel, USE_COLOR);
    this.fillLines(this.getList, item.GetLabel, GET_COLOR);
    const described = this.itemDescribe.textHeight;
    this.useBox.top = described + 30;
    this.useBox.height = HEADING + listHeight(item.UseLabel.length);
    this.getBox.height = HEADING + listHeight(item.GetLabel.length);
    this.height = FRAME + described + this.useBox.height + this.getBox.height;
  }

  private fillLines(list: typeof this.useList, texts: readonly string[], color: string) {
    list.height = listHeight(texts.length);
    list.renderHandler = (cell, index) => {
      cell.parts.desLabel.text = texts[index];
      cell.parts.desLabel.color = color;
    };
    list.array = texts;
  }

  private OnCloseSelf() {
    SoundManager.PlaySound('Button');
    this.onLeave();
  }

  onLeave() {
    Screens.Close(this);
    this.closed?.();
  }
}
