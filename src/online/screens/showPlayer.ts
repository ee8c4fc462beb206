import type { Image, Label } from '../../engine';
import { FriendModel } from '../FriendModel';
import { showFace } from './showFace';

interface Parts {
  txImg: Image;
  levelLabel: Label;
  nameLabel: Label;
  idLabel: Label;
}

/** Fills a `playerRow`. */
export function showPlayer(parts: Parts, id: string, name: string, face: string, level: number) {
  parts.nameLabel.text = name;
  parts.idLabel.text = `ID:${FriendModel.AbbreviationId(id)}`;
  parts.levelLabel.text = String(level);
  showFace(parts.txImg, face);
}
