import { ItemConfig } from '../../../core/ItemConfig';
import type { SignInfo } from '../SignConfig';
import type { SignView } from './SignView';

type Parts = SignView['firstDays']['cells'][number]['parts'];

/** A day of signing in, with its reward. */
export function drawDay({ Day, Img, Num, Black, Bingo }: Parts, { Id, ItemId, Num: count }: SignInfo, claimed: number) {
  const isClaimed = Id <= claimed;
  Day.text = isClaimed ? '已签到' : `第${Id}天`;
  Img.skin = ItemConfig.iconOf(ItemId);
  Num.text = String(count);
  Black.visible = isClaimed;
  Bingo.visible = isClaimed;
}
