import { MiniEvents, SpinEvents } from '../../net/protocol/miniGames.ts';
import type { MiniMessage } from '../../net/protocol/miniGames.ts';
import { ConnectedMiniGame } from './ConnectedMiniGame.ts';
import type { SpinController } from './SpinController.ts';
import type { SpinPanel } from './SpinPanel.ts';
import type { SpinPopupManager } from './SpinPopupManager.ts';

/** A game in which the player spins alone, for a jackpot by bet: poker and slot. */
export abstract class SpinGame<Turn extends { matchId: number }> extends ConnectedMiniGame {
  abstract override readonly popupManager: SpinPopupManager<ConnectedMiniGame>;
  abstract override readonly componentManager: SpinPanel<Turn>;

  forgetPlayer(): void {
    this.popupManager.updateDataHistory([]);
    this.componentManager.forgetPlayer();
  }

  /** The result has been shown, so the history may tell it as well. */
  override updateCoinMini(coin?: number): void {
    super.updateCoinMini(coin);
    this.popupManager.refreshHistory();
  }

  override hide(): void {
    super.hide();
    this.componentManager.stopBetting();
  }

  override coverPanel(isCovered: boolean): void {
    this.componentManager.cover(isCovered);
  }

  override updateSkinOmbrel(): void {
    this.componentManager.updateSkinOmbrel();
  }

  protected override get isMoveUnsent(): boolean {
    return this.componentManager.state === 'starting';
  }

  protected override get isResultAwaited(): boolean {
    return this.componentManager.state === 'waiting';
  }

  /** Nothing would go on by itself, whatever the switch of automatic play says. */
  protected resetPanel(): void {
    this.componentManager.controls.offAutoSpin();
    this.componentManager.reset();
  }

  protected route(result: MiniMessage<Turn, unknown>, controller: SpinController<Turn>): void {
    const key = (): string => this.socketInfo.socketKey;
    const onBrokenResult = (): void => this.componentManager.giveUpSpin();
    this.onMessage(result, (turn) => controller.showResult(turn), onBrokenResult);
    this.onMessage(MiniEvents.refusal, ({ msg }) => controller.showErrorMessenger(key(), msg));
    this.onMessage(MiniEvents.rank, ({ list }) => controller.updatePopupRank(list));
    this.onMessage(SpinEvents.history, ({ list }) => controller.updatePopupHistory(list));
    this.onMessage(SpinEvents.jackpotBets, ({ list }) => controller.updateCoinTypeJackpot(list, key()));
    this.onMessage(SpinEvents.jackpotAmounts, ({ list }) => controller.updateCoinJackpot(list, key()));
  }
}
