import { EventCenter } from '../../base/EventCenter';
import { SoundTraits } from '../../core/tables/SoundTraits';
import { music, sound } from '../../engine';
import type { HostAudio } from './HostPlatform';
import { Identity } from './Identity';
import { type FilmHabits, OpeningFilm } from './OpeningFilm';

const VOLUME = 0.6;

const traitsOf = (path: string) => SoundTraits[path.replace(/^.*\/|\.\w+$/g, '')] ?? {};

/** Sounds, the music and the film of the opening. Paths are those of the packs. */
export abstract class SoundPlayer extends Identity {
  /** The music where the host plays it. */
  BGM: HostAudio | undefined;
  Musicurl = '';
  loopAudio: { path: string; audio: HostAudio }[] = [];

  playMusic(path: string) {
    if (!path) return;
    if (!this.Getenv()) {
      this.Musicurl = path;
      music.play(path, traitsOf(path).parts);
      return;
    }
    if (path !== this.Musicurl) {
      this.BGM?.stop();
      this.BGM?.destroy();
      this.BGM = undefined;
    }
    this.Musicurl = path;
    this.BGM ??= this.openAudio(path, { loop: true });
    if (this.BGM?.paused) this.BGM.play();
  }

  StopMusic() {
    this.BGM?.pause();
    music.stop();
  }

  /** `loops` 0 plays for ever. */
  playSound(path: string, loops = 1, complete?: () => void) {
    if (!path) return;
    if (!this.Getenv()) {
      const { isTuned, isWarning } = traitsOf(path);
      // What loops keeps its beat.
      sound.play(path, { loops, volume: VOLUME, varies: !isTuned && loops === 1, isWarning, onEnd: complete });
      return;
    }
    const audio = this.openAudio(path, { loop: loops === 0, volume: VOLUME });
    if (!audio) return;
    if (loops === 0) this.loopAudio.push({ path, audio });
    else {
      audio.onEnded(() => {
        complete?.();
        audio.destroy();
      });
    }
    audio.play();
  }

  private openAudio(path: string, setup: { loop: boolean; volume?: number }): HostAudio | undefined {
    const audio = this.Getenv()?.createInnerAudioContext?.();
    return audio && Object.assign(audio, setup, { src: this.GetbasePath() + path });
  }

  StopSound(path: string) {
    if (!this.Getenv()) sound.stop(path);
    for (const { audio } of this.loopAudio.filter((one) => one.path === path)) {
      audio.volume = 0;
      audio.stop();
      audio.destroy();
    }
    this.loopAudio = this.loopAudio.filter((one) => one.path !== path);
  }

  SetAudiovolume(on: boolean) {
    sound.muted = !on;
    for (const { audio } of this.loopAudio) {
      audio.volume = on ? VOLUME : 0;
      if (on) audio.play();
      else audio.stop();
    }
  }

  /** There is no film here, so it has ended. */
  PlayVideo() {
    EventCenter.Ins.event(this.KStoryVideo, true);
  }

  /** For hosts that can play one. */
  protected playFilm(habits: FilmHabits) {
    const platform = this.Getenv();
    if (platform) new OpeningFilm(platform, habits, (played) => EventCenter.Ins.event(this.KStoryVideo, played));
  }
}
