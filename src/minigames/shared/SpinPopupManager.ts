/*
 * Creates the help and history popups when they are first opened and keeps them for later
 * openings. Opening the history shows the rows it already holds and asks for new ones at the same
 * time; `updateDataHistory` then replaces the rows.
 */
import { Coin } from '../../core/utilities/coins.ts';
import { MiniRequests } from '../../net/protocol/miniGames.ts';
import type { PastSpin } from '../../net/protocol/miniGames.ts';
import { ownText } from '../ownTexts.ts';
import type { ConnectedMiniGame } from './ConnectedMiniGame.ts';
import type { BarPopups } from './MiniButtonBar.ts';
import type { MiniGamePopupBase } from './MiniGamePopupBase.ts';
import { MiniPopupManager, MiniTablePopup } from './MiniPopupManager.ts';

/** The popups that poker and slot share. */
export abstract class SpinPopupManager<Game extends ConnectedMiniGame>
  extends MiniPopupManager<Game>
  implements BarPopups
{
  private _history?: MiniTablePopup;
  private _help?: MiniGamePopupBase;

  protected abstract createHelp(): MiniGamePopupBase;

  showPopupHelp(): void {
    this.open((this._help ??= this.createHelp()));
  }

  showPopupHistory(): void {
    this._history ??= new MiniTablePopup(this.game, 'history', [ownText('round'), ownText('bet'), ownText('won')]);
    this.open(this._history);
    this.game.ask(MiniRequests.history);
  }

  /** Does nothing while it is closed. */
  refreshHistory(): void {
    if (this._history?.visible) this.game.ask(MiniRequests.history);
  }

  /**
   * Rows that come before the history was first opened are dropped, as there is no table to hold
   * them. Nothing is lost by that, because each opening asks for the list again.
   */
  updateDataHistory(list: readonly PastSpin[]): void {
    this._history?.table.setRows(
      list.map(({ matchId, stake, coinWin }) => [`#${matchId}`, Coin(stake), Coin(coinWin)]),
    );
  }
}
