import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { SideNotifyList } from '../../parts/notices/SideNotifyList.ts';

/** Other players' wins. */
export class CompoNotifyList extends SideNotifyList {
  protected override build(): void {
    super.build();
    if (PreLoaderConfig.EnableCoinJackpot) this.foldAfterStart();
  }
}
