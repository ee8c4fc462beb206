import { BuildConfig } from '../base/BuildConfig';
import { files, loader } from '../engine';
import { GetSDK } from '../platform/GetSDK';
import { SoundSettings } from './SoundSettings';
import { NoteTable } from './tables/NoteTable';
import { SoundTable } from './tables/SoundTable';

const FOLDER = 'subpkg/sounds/';

/** Everything the game lets the player hear or feel, as far as the settings allow it. */
export class SoundManager {
  static readonly GameMusic = `${FOLDER}bgm_night_1.mp3`;
  static readonly CombatMusic = `${FOLDER}combatBGM.mp3`;
  /** The scene's music. */
  static MusicNow = SoundManager.GameMusic;

  /** Reads all effects ahead, so that none comes late. */
  static async LoadSounds() {
    try {
      const names: string[] = JSON.parse(await files.readText(loader.urlOf(`${FOLDER}effects.json`)));
      await GetSDK().loadSounds(names.map(SoundManager.getUrl));
    } catch (fault) {
      // They come when they are played.
      console.error("Can't read sounds ahead", fault);
    }
  }

  static PlaySound(name: string, loop = false, onEnd?: () => void) {
    if (SoundSettings.AllowSound) GetSDK().playSound(SoundManager.getUrl(name), loop ? 0 : 1, onEnd);
  }

  /** One of a rising row of notes, from 0 on; beyond its end the highest. */
  static PlayNote(step: number) {
    SoundManager.PlaySound(NoteTable[Math.min(step, NoteTable.length - 1)]);
  }

  static StopSound(name: string) {
    GetSDK().StopSound(SoundManager.getUrl(name));
  }

  static PlayMusic() {
    if (SoundSettings.AllowMusic) GetSDK().playMusic(SoundManager.MusicNow);
  }

  static StopMusic() {
    GetSDK().StopMusic();
  }

  static VibrateShort() {
    if (SoundSettings.AllowVibrator) GetSDK().VibrateShort();
  }

  static VibrateLong() {
    if (SoundSettings.AllowVibrator) GetSDK().VibrateLong();
  }

  static getUrl(name: string): string {
    return `${FOLDER}${SoundTable[name] ?? name}.${BuildConfig.Isapk ? 'ogg' : 'mp3'}`;
  }
}
