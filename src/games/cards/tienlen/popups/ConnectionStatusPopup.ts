import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { stringText } from '../../../../core/texts.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { hasNetwork } from '../../../../core/utilities/whenOnline.ts';
import { reloadPage } from '../../../../core/utilities/reloadPage.ts';
import { GameLauncher } from '../../../../net/launcher/GameLauncher.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { keepClear } from '../../../../ui/widgets/keepClear.ts';
import type { SpriteButton } from '../../../../ui/widgets/SpriteButton.ts';
import type { Delay } from '../../../shared/GameCompo.ts';
import { BUTTONS } from '../atlases.ts';
import { capitals } from '../texts.ts';
import type { TienLenScreen } from '../TienLenScreen.ts';
import { at, bold, caption, plain, spriteButton, tahoma, wrapped } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';
import { TienLenPopupFrame } from './TienLenPopupFrame.ts';

const [WIDTH, HEIGHT] = [440, 250];

/** The game's own settings hold over the shell's. */
const setting = (key: 'numRepeatReconnect' | 'timeToDelayReconnect'): number =>
  PreLoaderConfig[key] ?? AppInfo.socketConfig[key];
const secondsPerAttempt = (): number => Math.max(1, Math.round(setting('timeToDelayReconnect') / 1000));

/** Shows the state of the connection, and counts down and retries while it is lost. */
export class ConnectionStatusPopup extends TienLenCompo {
  /** A count-down is under way, so no other one starts. */
  isConnecting = false;

  private readonly _panel = new TienLenPopupFrame(WIDTH, HEIGHT, stringText('txtHeaderDisconnect'));
  private readonly _message = at(
    WIDTH / 2,
    HEIGHT / 2,
    caption('', { ...wrapped(plain(16), WIDTH - 60), lineHeight: 30 }),
  );
  private readonly _btnRefresh = makeButton('btnRefresh', 'BtnGreen', 'lblRefresh', () => this._reload());
  private readonly _btnClose = makeButton('btnCloseStatus', 'BtnRed', 'lblClose', () => this.hide(false));
  /** Seconds that have passed on the way to attempt number `_count`. */
  private _second = 0;
  private _count = 1;
  private _timer?: Delay;
  /** The player was signed out from elsewhere. No other notice may offer a way back. */
  private _isOver = false;

  constructor(readonly tlScreen: TienLenScreen) {
    super({ label: 'connectionStatus', visible: false });
    this.addChild(keepClear(Graphics.Overlay())).interactive = true;

    const panel = this.addChild(
      at((AppInfo.appRealWidth - WIDTH) / 2, (AppInfo.appRealHeight - HEIGHT) / 2, this._panel),
    );
    panel.init();
    for (const part of [panel.backgroundTitle, panel.txtHeader]) if (part) at(WIDTH / 2, 13, part).scale.set(0.5);
    if (panel.btnClose) panel.btnClose.visible = false;
    panel.addChild(this._message, this._btnRefresh, this._btnClose);
  }

  showReconnectEffect(): void {
    if (this.isConnecting || this._isOver) return;
    this.isConnecting = true;
    if (!this.visible) this.show();
    this._countDown();
  }

  showEffectLoginOtherSession(): void {
    this.hide(true);
    this.show();
    this._say(stringText('LoginOtherSessionMessage'), false);
    this._isOver = true;
  }

  showEffectIdleMaxTimeLobby(): void {
    this.show();
    this._say(stringText('UserIdleMessage'), false);
  }

  showNoInternet(): void {
    if (this._isOver) return;
    this.show();
    this._say(stringText('CheckInternet'), true);
  }

  override show(): void {
    this._second = 0;
    this._count = 1;
    this._appear();
  }

  /** Closed by the player, a popup that counts comes back at its next attempt. */
  override hide(isConnected: boolean): void {
    if (this._isOver) return;
    // A tap on the list below joins a table.
    if (isConnected && this.visible) AppInfo.preLoader.popUpController.takeLateTaps();
    this.visible = false;
    if (isConnected) this.pause();
  }

  /** Stops counting. The next count-down goes on with the same attempt if the popup still shows. */
  pause(): void {
    this._timer?.kill();
    this._second = 0;
    this.isConnecting = false;
  }

  private _reload(): void {
    void reloadPage(() => this.visible);
  }

  private _appear(): void {
    this.visible = true;
    this.tlScreen.gameScreen?.game.componentController.compoUser.compoClock.stopWarning();
    this.tlScreen.hideAllPopup();
  }

  private _countDown(): void {
    const attempt = StringUtils.formatString(stringText('ReconnectMessage'), this._count);
    const left = `${secondsPerAttempt() - this._second}${stringText('Seconds')}`;
    this._say(hasNetwork() ? `${attempt} : ${left}` : stringText('CheckInternet'), true);
    this._timer = this.after(1, () => this._tick());
  }

  private _tick(): void {
    // Without a network the phone can't try, so the attempts aren't counted.
    if (hasNetwork() && ++this._second >= secondsPerAttempt()) {
      this._count++;
      this._second = 0;
      if (!this.visible) this._appear();
      GameLauncher.hurryServerGame();
    }
    if (this._count > setting('numRepeatReconnect')) this._say(stringText('CannotConnectMessage'), false);
    else this._countDown();
  }

  private _say(text: string, canClose: boolean): void {
    const { _btnRefresh: refresh, _btnClose: close } = this;
    this._message.text = text;
    close.visible = canClose;
    close.x = WIDTH / 2 - close.width * 1.25;
    refresh.x = WIDTH / 2 + refresh.width * (canClose ? 0.25 : -0.5);
    refresh.currentState = close.currentState = 'up';
  }
}

function makeButton(name: string, frame: string, key: string, onClick: () => void): SpriteButton {
  const button = spriteButton(name, { atlas: BUTTONS, frame, text: capitals(key), style: tahoma(bold(15)) }, onClick);
  button.y = HEIGHT - button.texture.height - 20;
  return button;
}
