import type { ItemConfigInfo } from '../core/tables/itemKinds';
import type { ProduceItemPopUI } from '../hud/ui/ProduceItemPopUI';

const USE_COLOR = '#7aff00';
const GET_COLOR = '#00ffc1';
const ROW = 20;
const ROW_GAP = 4;
const HEADING = 44;
/** All of the window's height but the description and the two boxes. */
const FRAME = 280;

type Window = InstanceType<typeof ProduceItemPopUI>;
type ItemTexts = Pick<Window, 'height' | 'itemDescribe' | 'useBox' | 'useList' | 'getBox' | 'getList'>;

const listHeight = (rows: number) => Math.max(0, ROW * rows + ROW_GAP * (rows - 1));

function showLines(list: Window['useList'], texts: readonly string[], color: string) {
  list.height = listHeight(texts.length);
  list.renderHandler = (cell, index) => {
    cell.parts.desLabel.text = texts[index];
    cell.parts.desLabel.color = color;
  };
  list.array = texts;
}

/** Writes what there is to say about an item into a window, which becomes as high as that. */
export function showItemTexts(window: ItemTexts, { Des1, UseLabel, GetLabel }: ItemConfigInfo) {
  const { itemDescribe, useBox, useList, getBox, getList } = window;
  itemDescribe.text = Des1;
  showLines(useList, UseLabel, USE_COLOR);
  showLines(getList, GetLabel, GET_COLOR);
  const described = itemDescribe.textHeight;
  useBox.top = described + 30;
  useBox.height = HEADING + listHeight(UseLabel.length);
  getBox.height = HEADING + listHeight(GetLabel.length);
  window.height = FRAME + described + useBox.height + getBox.height;
}
