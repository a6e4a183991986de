import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import type { GameSceneClass, GameScenePort } from '../../core/ports/games.ts';
import { ScreenBase } from '../../ui/screens/ScreenBase.ts';

/** Holds the scene of a running game: made by `init`, gone with `dispose`. */
export class GameHostScreen extends ScreenBase {
  game?: GameScenePort;

  override init(): void {
    if (!this._isDisposed) return;
    this._isDisposed = false;
    const Game = this.gameClass;
    if (!Game) throw new Error('No game is loaded');
    this.game = this.addChild(new Game());
    this.game.init();
  }

  override dispose(): void {
    if (this._isDisposed) return;
    super.dispose();
    // Most scenes destroy themselves.
    this.game?.dispose();
    if (this.game && !this.game.destroyed) this.game.destroy({ children: true });
    this.game = undefined;
    AppInfo.gameMovie = undefined;
    if (!this.destroyed) this.destroy({ children: true });
  }

  override onResize(event?: unknown): void {
    this.game?.onResize?.(event);
  }

  override updateUserInfo(data?: unknown): void {
    this.game?.updateUserInfo?.(data);
  }

  updateMatchId(id: number): void {
    this.game?.updateMatchId?.(id);
  }

  protected get gameClass(): GameSceneClass | undefined {
    return PreLoaderConfig.miniGameConfig?.PathGameClass;
  }
}

/** The slots and the prize wheel. */
export class SlotGameScreen extends GameHostScreen {}

/** Baccarat. */
export class BettingGameScreenType1 extends GameHostScreen {}

export class FishGameScreen extends GameHostScreen {
  protected override get gameClass(): GameSceneClass | undefined {
    return AppInfo.GameBanCaModule;
  }
}

/** The card game that has a server of its own. */
export class NodeJsGameScreen extends GameHostScreen {
  hidePopupReconnect(now: boolean): void {
    this.game?.hidePopupReconnect?.(now);
  }

  hideAllPopup(): void {
    this.game?.hideAllPopup?.();
  }

  resetUIAfterReconnect(): void {
    this.game?.resetUIAfterReconnect?.();
  }
}
