/** What the player wants to hear and feel. */
export class SoundSettings {
  declare static AllowSound: boolean;
  declare static AllowMusic: boolean;
  declare static AllowVibrator: boolean;
}
