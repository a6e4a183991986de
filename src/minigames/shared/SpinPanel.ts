import type { ConnectedMiniGame } from './ConnectedMiniGame.ts';
import type { MiniBetChooser } from './MiniBetChooser.ts';
import { MiniGameWarning } from './MiniGameNotice.ts';
import type { MiniWinEffect } from './MiniWinEffect.ts';
import type { SpinControls } from './SpinControls.ts';

/** `starting`: the player has tapped, and nothing is sent yet. `waiting`: for the server. */
export type SpinState = 'idle' | 'starting' | 'waiting' | 'showing';

interface JackpotDisplay {
  updateCoinTypeJackpot(bets: number[]): void;
  updateCoinJackpot(amounts: number[], bet: number): void;
}

/** The course of a spin, which is the same for cards and reels: at most one runs, and every end frees the buttons. */
export abstract class SpinPanel<Turn extends { matchId: number }> {
  abstract readonly compoBackground: JackpotDisplay;
  abstract readonly compoBet: MiniBetChooser;
  abstract readonly effectCoinWin: MiniWinEffect;
  readonly compoWarning = new MiniGameWarning();

  protected abstract readonly game: ConnectedMiniGame;
  private _state: SpinState = 'idle';
  private _turn?: Turn;

  abstract get controls(): SpinControls;
  abstract get isAutoSpin(): boolean;

  abstract updateSkinOmbrel(): void;
  abstract disableAllButton(isDisabled: boolean): void;
  /** Ends by calling `awaitResult` and sending the request, at once or after an animation. */
  protected abstract startSpin(): void;
  /** Ends by calling `finishSpin`. */
  protected abstract playResult(turn: Turn): void;
  protected abstract abortSpin(): void;

  get state(): SpinState {
    return this._state;
  }

  get hidesResult(): boolean {
    return this._state === 'showing';
  }

  /** The match whose result the player is still to see. */
  get hiddenMatchId(): number | undefined {
    return this.hidesResult ? this._turn?.matchId : undefined;
  }

  get valueBet(): number {
    return this.compoBet.valueBet;
  }

  sendSpin(): void {
    this.game.play(() => {
      if (this._state !== 'idle' || this.isUnwanted) return;
      this._enter('starting');
      this.startSpin();
    });
  }

  showResult(turn: Turn): void {
    if (this._state !== 'waiting') return this.game.dropMessage('a result without a spin');
    this._turn = turn;
    this._enter('showing');
    this.effectCoinWin.hide();
    this.compoWarning.hide();
    this.playResult(turn);
  }

  showErrorMessenger(text: string): void {
    this.compoWarning.updateMessenger(text);
    this.giveUpSpin();
  }

  /** The server's answer holds no result. A spin that is already being shown goes on: the answer was to something else. */
  giveUpSpin(): void {
    if (this._state === 'waiting') this.finishSpin(0);
  }

  /** The player no longer sees the panel, so it must not bet: neither by itself nor with a spin not yet sent. */
  stopBetting(): void {
    this.controls.offAutoSpin();
    if (this._state === 'starting') this.reset();
  }

  /** What a popup covers must not bet by itself. */
  cover(isCovered: boolean): void {
    this.controls.holdCountdownAuto(isCovered);
  }

  /** The next player finds nothing of the former one's: neither a result nor the choice of a bet. */
  forgetPlayer(): void {
    this.controls.offAutoSpin();
    this.compoBet.reset();
  }

  updateCoinJackpot(amounts: number[]): void {
    this.compoBackground.updateCoinJackpot(amounts, this.valueBet);
  }

  /** The connection has ended. A result that was being shown is booked, so its balance is reported. */
  reset(): void {
    const { hidesResult } = this;
    this.controls.stopCountdownAuto();
    this.abortSpin();
    this._enter('idle');
    if (hidesResult) this.game.updateCoinMini();
  }

  /** Automatic play has ended since it asked for this spin. */
  protected get isUnwanted(): boolean {
    return this.controls.isSpinAutomatic && !this.isAutoSpin;
  }

  protected awaitResult(): void {
    this._enter('waiting');
  }

  protected finishSpin(coinWin: number): void {
    if (coinWin > 0) this.effectCoinWin.show(coinWin);
    this._enter('idle');
    this.game.updateCoinMini();
  }

  private _enter(state: SpinState): void {
    this._state = state;
    this.disableAllButton(state !== 'idle');
  }
}
