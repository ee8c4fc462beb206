import { type Control, type Label, stage } from '../engine';
import type { NativeAdRecord } from './base/HostPlatform';

interface AdCard extends Control {
  Title: Label;
  Desc: Label;
  Clicklabel: Label;
}

/** Lays an ad over everything. The texts that it leaves out stay as they were. */
export function showAd(card: AdCard, { title, desc, clickBtnTxt }: NativeAdRecord) {
  if (title) card.Title.text = title;
  if (desc) card.Desc.text = desc;
  if (clickBtnTxt) card.Clicklabel.text = clickBtnTxt;
  card.zOrder = 10000;
  card.visible = true;
  stage.addChild(card);
}
