import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { SideNotifyList } from '../../parts/notices/SideNotifyList.ts';

/** Time enough to take the wins that the server sends on joining, which would otherwise all become toasts. */
const SHOWN_AT_START_SECONDS = 2;

/** Other players' wins. The list stands on the jackpots, so where these are shown it soon folds away by itself. */
export class CompoNotifyList extends SideNotifyList {
  protected override build(): void {
    super.build();
    if (!PreLoaderConfig.EnableCoinJackpot) return;
    this.after(SHOWN_AT_START_SECONDS, () => {
      if (this.isShow) this.onOverlay();
    });
  }
}
