import { MonsterBase } from '../monsters/MonsterBase';

/** Guards a ruin. */
export class RuinsMonster extends MonsterBase {
  protected live() {}

  protected strike() {
    this.strikePlayer();
  }
}
