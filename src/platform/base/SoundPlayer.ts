import { EventCenter } from '../../base/EventCenter';
import { SoundTraits } from '../../core/tables/SoundTraits';
import { hostTimer, music, sound, Voices } from '../../engine';
import type { HostAudio } from './HostPlatform';
import { Identity } from './Identity';
import { type FilmHabits, OpeningFilm } from './OpeningFilm';

const VOLUME = 0.6;

/** How it reaches the player's ears. */
interface Heard {
  volume: number;
  /** From -1, the left, to 1. */
  pan: number;
}

const traitsOf = (path: string) => SoundTraits[path.replace(/^.*\/|\.\w+$/g, '')] ?? {};

/** Sounds, the music and the film of the opening. Paths are those of the packs. */
export abstract class SoundPlayer extends Identity {
  /** The music where the host plays it. */
  BGM: HostAudio | undefined;
  Musicurl = '';
  loopAudio: { path: string; audio: HostAudio }[] = [];
  /** The host's players for sounds that don't loop, by path. */
  private readonly voices = new Map<string, Voices>();

  playMusic(path: string) {
    if (!path) return;
    if (!this.Getenv()) {
      this.Musicurl = path;
      music.play(path, traitsOf(path).suite);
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

  /** Reads sounds ahead; hosts that play them have them already. */
  async loadSounds(paths: readonly string[]) {
    if (!this.Getenv()) await sound.load(paths);
  }

  /** `loops` 0 plays for ever. */
  playSound(path: string, loops = 1, complete?: () => void, { volume, pan }: Heard = { volume: 1, pan: 0 }) {
    if (!path) return;
    if (this.Getenv()) {
      if (loops === 0) this.loopByHost(path);
      else this.playByHost(path, VOLUME * volume, complete);
      return;
    }
    const { isTuned, ...traits } = traitsOf(path);
    // A sound that loops keeps its pitch, and with it its beat.
    const varies = !isTuned && loops === 1;
    sound.play(path, { ...traits, loops, volume: VOLUME * volume, pan, varies, onEnd: complete });
  }

  private loopByHost(path: string) {
    const audio = this.openAudio(path, { loop: true, volume: VOLUME });
    if (!audio) return;
    this.loopAudio.push({ path, audio });
    audio.play();
  }

  /** Hosts would open a player for each of a hundred hits. */
  private playByHost(path: string, volume: number, complete?: () => void) {
    const voices = this.voices.get(path) ?? new Voices();
    this.voices.set(path, voices);
    const now = performance.now() / 1000;
    const begins = voices.next(now);
    const audio = begins !== undefined && this.openAudio(path, { loop: false, volume });
    if (!audio) return;
    const voice = {
      end() {
        audio.stop();
        audio.destroy();
      },
    };
    audio.onEnded(() => {
      voices.remove(voice);
      complete?.();
      audio.destroy();
    });
    voices.add(voice, begins);
    if (begins > now) hostTimer.after((begins - now) * 1000, () => audio.play());
    else audio.play();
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

  /** Plays the film of the opening, on hosts that can. */
  protected playFilm(habits: FilmHabits) {
    const platform = this.Getenv();
    if (platform) new OpeningFilm(platform, habits, (played) => EventCenter.Ins.event(this.KStoryVideo, played));
  }
}
