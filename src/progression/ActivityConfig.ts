import { TranscriptActivity } from './tables/TranscriptActivity';

/** What the spring festival brings. */
export class ActivityConfig {
  static readonly TranscriptActivity = TranscriptActivity;
}
