import { BuildConfig } from '../src/base/BuildConfig';

/** What a player has stored who is through with the opening. */
export const settled = {
  Version: BuildConfig.Version,
  SelectPlayerId: 1,
  SkinNowId: 1,
  isLookStory: 1,
  guideStep: 95,
  FirstHunger: false,
} as const;
