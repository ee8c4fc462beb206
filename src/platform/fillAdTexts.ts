import type { Label } from '../engine';
import type { NativeAdRecord } from './base/HostPlatform';

interface AdTexts {
  Title: Label;
  Desc: Label;
  Clicklabel: Label;
}

/** What the ad leaves out stays as it was. */
export function fillAdTexts({ Title, Desc, Clicklabel }: AdTexts, { title, desc, clickBtnTxt }: NativeAdRecord) {
  if (title) Title.text = title;
  if (desc) Desc.text = desc;
  if (clickBtnTxt) Clicklabel.text = clickBtnTxt;
}
