import { gsap } from 'gsap';
import { Container, Rectangle } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../core/texts.ts';
import { BehaviorUser, callBehaviorUser } from '../../../core/usageReport.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { ClientWebHelper } from '../../../portal/ClientWebHelper.ts';
import { Graphics } from '../../../ui/extensions/Graphics.ts';
import { toggleFullScreen, watchFullScreen } from '../../../ui/fullScreen.ts';
import { stage } from '../../../ui/stage.ts';
import { SpriteButton } from '../../../ui/widgets/SpriteButton.ts';
import type { TextureButton } from '../../../ui/widgets/TextureButton.ts';
import { GameCompo } from '../../shared/GameCompo.ts';
import type { BanCa } from '../room/BanCa.ts';
import { menuButton } from './menuButton.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Leaving shows the visit's catches instead of a plain confirmation. */
    IsEnablePopupUserLeaveGame?: boolean;
    LayoutBotConfig?: { SingleButton?: { Recharge?: { enable: boolean } } };
  }
}

/** Where the drawer stands when only its handle can be seen. */
const CLOSED = -30;
const COLUMN = 35;
const TOP = 10;
const DEPOSIT_X = -25;
/** Thumbs would miss the handle otherwise, at the very edge of the screen. */
const HANDLE_REACH = 10;

/** The room's menu: a drawer at the right edge of the screen, which is its origin. */
export class CompoHeader extends GameCompo {
  private readonly _drawer = new Container({ label: 'layoutGroupBtnInGame' });
  /** Takes the taps beside the open drawer. */
  private readonly _overlayInGame: Graphics;
  private _btnMenuInGame!: TextureButton;
  private _sound!: [on: TextureButton, off: TextureButton];
  private _zoom?: [enter: TextureButton, leave: TextureButton];
  private _isOpenMenuInGame = false;
  private _stopWatching?: () => void;

  constructor(private readonly _room: BanCa) {
    super();
    const { appRealWidth, appRealHeight } = AppInfo;
    this._overlayInGame = Graphics.Rectangle(-appRealWidth, 0, appRealWidth, appRealHeight, 0, 0);
  }

  protected override build(): void {
    const overlay = this._overlayInGame;
    overlay.name = 'overlayInGame';
    overlay.interactive = true;
    overlay.visible = false;
    overlay.mouseclick = () => {
      AppInfo.preLoader.soundController.playButtonClick();
      this.onClickOverlayInGame();
    };
    this.addChild(overlay, this._drawer);

    const mute = (): void => this.changeSound();
    this._sound = [menuButton('btnSoundOn', mute), menuButton('btnSoundOff', mute)];
    // A phone is always in full screen.
    if (!stage.isMobilePage) {
      const zoom = (): void => this.changeZoom();
      this._zoom = [menuButton('btnZoomIn', zoom), menuButton('btnZoomOut', zoom)];
      this._stopWatching = watchFullScreen(() => this._showState());
    }
    this.changeUIForGameScreen();
  }

  /** Lays the drawer out by the sizes of its pictures. */
  changeUIForGameScreen(): void {
    const rows = [
      this._sound,
      this._zoom,
      [menuButton('btnRewardValue', () => this.onClickRewardValue())],
      [menuButton('btnBackToLobby', () => this.onConfirmBackToLobby())],
    ];
    this._fillColumn(rows.filter((row) => row !== undefined));
    this._showState();
    this._addHandle();
    if (PreLoaderConfig.LayoutBotConfig?.SingleButton?.Recharge?.enable) this._addDeposit();
    this._drawer.position.set(CLOSED, (AppInfo.appRealHeight - this._drawer.height) / 2);
  }

  /** From where to where the closed drawer covers the edge of the screen. */
  get handleSpan(): { from: number; to: number } {
    const { y, height } = this._btnMenuInGame;
    const deposit = this._drawer.getChildByLabel('btnNapXu');
    const top = deposit?.visible ? deposit.y : y - height / 2;
    return { from: this._drawer.y + top, to: this._drawer.y + y + height / 2 };
  }

  get isOpenMenuInGame(): boolean {
    return this._isOpenMenuInGame;
  }
  set isOpenMenuInGame(isOpen: boolean) {
    if (isOpen === this._isOpenMenuInGame) return;
    this._isOpenMenuInGame = isOpen;
    this._overlayInGame.visible = isOpen;
    gsap.to(this._drawer.position, { x: isOpen ? -this._drawer.width : CLOSED, duration: 0.4, overwrite: true });
    const rotation = isOpen ? Math.PI : 0;
    gsap.to(this._btnMenuInGame, { rotation, duration: 0.5, ease: 'power2.out', overwrite: true });
  }

  /** Every button of the drawer closes it too. */
  onClickOverlayInGame(): void {
    this.isOpenMenuInGame = false;
  }

  onClickRewardValue(): void {
    this.onClickOverlayInGame();
    this._room.popupController.showPopupRatio();
  }

  changeZoom(): void {
    this.onClickOverlayInGame();
    toggleFullScreen();
  }

  onConfirmBackToLobby(): void {
    const { popupController } = this._room;
    this.onClickOverlayInGame();
    const leave = (): void => this.onAgreeBackToLobby();
    if (PreLoaderConfig.IsEnablePopupUserLeaveGame) popupController.showPopupUserLeaveGame(leave);
    else popupController.showPopupNotifyWithBtnAgreeAndDisagree(messageText('BackToLobbyMessage'), leave);
  }

  /** The room stays until the server has let the player go. */
  onAgreeBackToLobby(): void {
    this._room.popupController.hidePopupNotify();
    this._room.displayController.onAgreeBackToLobby();
  }

  changeSound(): void {
    const { soundController } = this._room;
    soundController.IsMuteAll = !soundController.IsMuteAll;
    // The button's own click was silent if the sound was off until now.
    AppInfo.preLoader.soundController.playButtonClick();
    this._showState();
    this.onClickOverlayInGame();
  }

  override destroy(): void {
    this._stopWatching?.();
    super.destroy();
  }

  /** Buttons of one row take turns. */
  private _fillColumn(rows: readonly TextureButton[][]): void {
    let y = TOP;
    for (const row of rows) {
      for (const button of row) button.position.set(COLUMN, y);
      y += this._drawer.addChild(...row).height;
    }
  }

  private _addHandle(): void {
    const handle = menuButton('btnMenuInGame', () => (this.isOpenMenuInGame = !this.isOpenMenuInGame));
    const { width, height } = handle;
    handle.hitArea = new Rectangle(0, 0, width, height).pad(HANDLE_REACH);
    handle.pivot.set(width / 2, height / 2);
    handle.position.set(0, TOP + this._drawer.height / 2);
    this._btnMenuInGame = this._drawer.addChild(handle);
  }

  /** It stands on top of the handle. */
  private _addDeposit(): void {
    const handle = this._btnMenuInGame;
    const deposit = this._drawer.addChild(new SpriteButton(texture('AtlasBaseStation', 'iconNapXuInGame'), 'btnNapXu'));
    deposit.position.set(DEPOSIT_X, handle.y - handle.height / 2 - deposit.height);
    deposit.visible = !AppInfo.GameInfo.tournamentRoom;
    deposit.mouseclick = () => {
      this._room.requestController.sendRenewalRecharge();
      this._room.displayController.idleTimers.restart();
      callBehaviorUser(BehaviorUser.screenGame, BehaviorUser.deposit);
      ClientWebHelper.showDepositBrisa();
    };
  }

  private _showState(): void {
    const { IsMuteAll } = this._room.soundController;
    const { isFullScreen } = AppInfo;
    this._sound.forEach((button, i) => (button.visible = IsMuteAll === (i === 1)));
    this._zoom?.forEach((button, i) => (button.visible = isFullScreen === (i === 1)));
  }
}
