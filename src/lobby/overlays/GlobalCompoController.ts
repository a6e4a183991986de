import type { Container } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import type { GlobalCompoControllerPort } from '../../core/ports/lobby.ts';
import type { PreLoaderPort } from '../../core/ports/shell.ts';
import { isSkin } from '../../core/skin.ts';
import { onAllTweensStopped } from '../../core/tweens.ts';
import type { MasterReceiveController } from '../../net/master/MasterReceiveController.ts';
import type { Graphics } from '../../ui/extensions/Graphics.ts';
import { CompoNotifyGame } from './notices/CompoNotifyGame.ts';
import { handToLobby, showNotices } from './notices/showNotices.ts';
import type { Overlay } from './Overlay.ts';
import { overlayShade } from './overlayShade.ts';
import { CompoToast } from './toasts/CompoToast.ts';

/** Owns what lies above every screen. Each overlay is made when it's first needed. */
export class GlobalCompoController implements GlobalCompoControllerPort {
  private _compoToast?: CompoToast;
  private _compoNotifyGame?: CompoNotifyGame;

  constructor(private readonly _preLoader: PreLoaderPort) {
    onAllTweensStopped.add(() => this._settle());
  }

  static get OVERLAY_COMPO(): Graphics {
    return overlayShade();
  }

  /** Shows what the servers push. */
  listen(master: MasterReceiveController): void {
    master.onNoticeObservable.add(() => showNotices(() => this.compoNotifyGame));
  }

  get compoToast(): CompoToast {
    return (this._compoToast ??= place(new CompoToast(), this._preLoader.layerComponent, 640, 450));
  }

  /** Beneath everything else of its layer. */
  get compoNotifyGame(): CompoNotifyGame {
    if (!this._compoNotifyGame) {
      const bar = (this._compoNotifyGame = new CompoNotifyGame());
      bar.position.set(isSkin('D') ? (AppInfo.appRealWidth - bar.width) / 2 : 376, 110);
      this._preLoader.layerComponent.addChildAt(bar, 0);
    }
    return this._compoNotifyGame;
  }

  /** What the lobby should hear too is shown there. */
  hideNowNotifyGame(): void {
    handToLobby();
    this._compoNotifyGame?.hide();
  }

  showGetReward(_award: unknown, _level: unknown): void {}
  hideToastChat(): void {}
  destroyCompoInMiniGame(): void {}
  checkShowEmoticon(): boolean {
    return false;
  }
  showEmoticon(): void {}
  hideEmoticon(): void {}

  private _settle(): void {
    const made: (Overlay | undefined)[] = [this._compoToast, this._compoNotifyGame];
    for (const overlay of made) overlay?.settle();
  }
}

function place<T extends Container>(overlay: T, layer: Container, x = 0, y = 0): T {
  overlay.position.set(x, y);
  return layer.addChild(overlay);
}
