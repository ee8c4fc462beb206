import { BuildConfig } from '../../base/BuildConfig';
import type { Control } from '../../engine';
import { GetSDK } from '../../platform/GetSDK';
import { VideoSpot } from '../../platform/VideoSpot';
import { ReceiveData } from './ReceiveData';
import { ReceiveKind } from './ReceiveKind';

const SHARED_EACH = 5;

const SPOTS = {
  [ReceiveKind.Task]: VideoSpot.Video37,
  [ReceiveKind.Clearance]: VideoSpot.Video26,
  [ReceiveKind.GoTranscript]: VideoSpot.Video10,
  [ReceiveKind.TurnTable]: VideoSpot.Video19,
  [ReceiveKind.Shop]: VideoSpot.Video2,
};

/** What a button asks for in place of gold: a video, and each fifth time that the game is shared. Made with the button. */
export class PaidClaim {
  readonly isVideo: boolean;

  constructor(private readonly kind: ReceiveKind) {
    this.isVideo = (ReceiveData.GetReceive(kind) + 1) % SHARED_EACH !== 0 || !GetSDK().IsSupportShare();
  }

  get icon(): string {
    return BuildConfig.adImg(this.isVideo);
  }

  /** Once it is paid, and while its screen stands, `grant` gives what was claimed. */
  pay(screen: Control, grant: () => void) {
    const end = (isPaid: boolean) => {
      if (!isPaid || screen.destroyed) return;
      // Counted first: the grant may draw the button anew, and that then asks for the next claim.
      ReceiveData.AddReceive(this.kind);
      grant();
    };
    if (this.isVideo) GetSDK().ShowVideoAd(SPOTS[this.kind], end);
    else GetSDK().ShareGame(end);
  }
}
