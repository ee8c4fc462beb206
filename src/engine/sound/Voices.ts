export interface Voice {
  /** Lets the sound fade out quickly. */
  end(): void;
}

/** The most voices of one file at a time. */
const MOST = 4;
/** Seconds between two of them: together they would add up to one sound that is far too loud. */
const GAP = 0.04;

/** The voices of one file: few, and one after another. */
export class Voices {
  private readonly voices: Voice[] = [];
  private begun = Number.NEGATIVE_INFINITY;

  /** When the next begins, unless so many come at once that nobody would miss it. */
  next(now: number): number | undefined {
    const begins = Math.max(now, this.begun + GAP);
    return begins > now + (MOST - 0.5) * GAP ? undefined : begins;
  }

  add(voice: Voice, begins: number) {
    this.begun = begins;
    if (this.voices.length === MOST) this.voices.shift()?.end();
    this.voices.push(voice);
  }

  remove(voice: Voice) {
    if (this.voices.includes(voice)) this.voices.splice(this.voices.indexOf(voice), 1);
  }

  end() {
    for (const voice of this.voices) voice.end();
  }
}
