import type { CompoFooter } from '../hud/CompoFooter.ts';
import { loadHudInfo } from '../hud/loadHudInfo.ts';
import type { TopBarBase } from '../hud/TopBarBase.ts';
import type { NotifyListBase } from '../../framework/notices/NotifyListBase.ts';
import { SlotComponentsBase } from '../../framework/SlotComponentsBase.ts';

/** The components of a game with a top bar and a footer. Both are filled from the portal when the game opens. */
export abstract class PlateComponentsBase extends SlotComponentsBase {
  compoTop?: TopBarBase;
  compoFooter?: CompoFooter;
  declare compoNotify?: NotifyListBase;

  override initInGame(): void {
    super.initInGame();
    if (this.compoTop) this.compoButton.coins.balances.push(this.compoTop.nodeTxtCoin);
    if (this.compoTop && this.compoFooter) loadHudInfo(this.compoTop, this.compoFooter);
  }
}
