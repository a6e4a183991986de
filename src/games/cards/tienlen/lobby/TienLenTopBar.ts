import type { Text } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { GlobalConstants } from '../../../../core/GlobalConstants.ts';
import { stringText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { ClientWebHelper } from '../../../../portal/ClientWebHelper.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { fitFontSize, fitWidth } from '../../../../ui/extensions/text.ts';
import { toggleFullScreen, watchFullScreen } from '../../../../ui/fullScreen.ts';
import { stage } from '../../../../ui/stage.ts';
import type { TextSpriteButton } from '../../../../ui/widgets/TextSpriteButton.ts';
import { LOBBY } from '../atlases.ts';
import { myBalance, root } from '../game.ts';
import { capitals } from '../texts.ts';
import { at, bold, caption, named, picture, plain, tahoma, textButton, YELLOW } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';

const HEIGHT = 80;
const WIDEST_NAME = 160;
const WIDEST_AMOUNT = 200;

const volumeFrame = (): string => (AppInfo.preLoader.soundController.IsMuteAll ? 'BtnVolumnOff' : 'BtnVolumnOn');
const zoomFrame = (): string => (AppInfo.isFullScreen ? 'BtnZoomIn' : 'BtnZoomOut');

/** The lobby's top bar: back, the game's name, coins, top jackpots, sound and full screen. */
export class TienLenTopBar extends TienLenCompo {
  private readonly _coins: Text;
  private readonly _btnVolume: TextSpriteButton;
  private readonly _btnZoom: TextSpriteButton;
  private readonly _stopWatching = watchFullScreen(() => (this._btnZoom.textureButton = texture(LOBBY, zoomFrame())));

  constructor() {
    super();
    this.addChild(Graphics.Rectangle(0, 0, AppInfo.appRealWidth, HEIGHT, 0x16062f));
    this._addButton(45, HEIGHT / 2, 'btnBack', 'BtnBack', () => this.btnBackClick());
    this._addGameName();
    this._coins = this._addCoinBox();

    const top = this._addButton(912, 33, 'btnTopJackpot', 'BtnTopJackpot', () =>
      root().popupController.showPopupTopJackpot(),
    );
    top.updateText(capitals('Lobby.txtTopJackpot'), bold(15), -20);
    top.textName.y = 20;

    const volumeX = stage.isMobilePage ? 1201 : 1111;
    this._btnVolume = this._addButton(volumeX, 41, 'btnVolume', volumeFrame(), () => this.btnVolumeClick());
    this._btnZoom = this._addButton(1201, 41, 'btnZoom', zoomFrame(), () => toggleFullScreen());
    this._btnZoom.visible = !stage.isMobilePage;
  }

  get IsFullScreen(): boolean {
    return AppInfo.isFullScreen;
  }

  getGameName(): string {
    return GlobalConstants.isGameTLKMNode ? stringText('ListGameName.TIENLENKHMER') : '';
  }

  updateMyCoins(value?: unknown): void {
    this._coins.text = Coin(typeof value === 'number' ? value : myBalance());
    fitWidth(this._coins, WIDEST_AMOUNT);
  }

  btnBackClick(): void {
    AppInfo.preLoader.screenController.showLobbyScreen();
  }

  btnVolumeClick(): void {
    const { soundController } = AppInfo.preLoader;
    soundController.IsMuteAll = !soundController.IsMuteAll;
    this._btnVolume.textureButton = texture(LOBBY, volumeFrame());
  }

  /** The bar has no tournament button: the lists open from a round's result. */
  showBtnTour(): void {}
  hideBtnTour(): void {}

  override destroy(): void {
    this._stopWatching();
    super.destroy();
  }

  private _addButton(x: number, y: number, name: string, frame: string, onClick: () => void): TextSpriteButton {
    return this.addChild(at(x, y, textButton(name, { atlas: LOBBY, frame }, onClick)));
  }

  private _addGameName(): void {
    const plate = this.addChild(at(110, 10, picture(LOBBY, 'BgGameName', 0)));
    const name = named('labelRoom', caption(this.getGameName().toUpperCase(), tahoma(plain(24))));
    fitFontSize(plate.addChild(at(85, 30, name)), WIDEST_NAME);
  }

  private _addCoinBox(): Text {
    const box = this.addChild(at(435, 13, picture(LOBBY, 'BgCoin', 0)));
    const look = { atlas: LOBBY, frame: 'BtnBuy', text: capitals('key_sale'), style: bold(27) };
    const buy = textButton('btnBuy', look, () => ClientWebHelper.showDeposit());
    box.addChild(at(334, box.texture.height / 2, buy));
    return box.addChild(at(158, 28, named('lobbyCoins', caption('0', tahoma(plain(30, YELLOW))))));
  }
}
