import { Point, Sprite, Text } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { AppInfo } from '../core/AppInfo.ts';
import { messageText } from '../core/texts.ts';
import { purse } from '../core/purse.ts';
import { Coin } from '../core/utilities/coins.ts';
import { texture } from '../net/resources/Atlases.ts';
import { ClientWebHelper } from '../portal/ClientWebHelper.ts';
import { Graphics } from '../ui/extensions/Graphics.ts';
import { toTextStyle } from '../ui/extensions/text.ts';
import { LabelButton } from '../ui/widgets/LabelButton.ts';
import { SingleUseCompo } from '../ui/widgets/SingleUseCompo.ts';
import { makeButton } from './makeButton.ts';
import { goldStyle } from './textStyles.ts';

const ATLAS = 'AtlasTLKhmerLobbyOmbrel';
const HEIGHT = 80;
const NAME_WIDTH = 180;
const COIN_WIDTH = 300;
const NIGHT = 0x1c0b45;
const GOLD = 0xffd95c;

/** The bar over the list of tables: the way back, the game's name and the player's coins. */
export class BettingLobbyHeader extends SingleUseCompo {
  private readonly _txtCoin: Text;
  private readonly _btnBuy: LabelButton;

  constructor() {
    super();
    this._isDisposed = false;
    this.name = 'bettingLobbyHeader';
    const middle = HEIGHT / 2;
    const width = AppInfo.appRealWidth;
    const bar = Graphics.Rectangle(0, 0, width, HEIGHT, NIGHT, 0.85);
    bar.rect(0, HEIGHT - 3, width, 3).fill(GOLD);

    const back = new Sprite({ texture: texture(ATLAS, 'btnBack'), anchor: 0.5, x: 50, y: middle, label: 'btnBack' });
    makeButton(back, () => AppInfo.onRequestBackToLobby());

    const nameBox = Graphics.RoundedRect(0, 0, NAME_WIDTH, 60, 30, 0x3b1a86, 1, 2, GOLD);
    nameBox.position.set(back.x + 50, middle - 30);
    const name = new Text({
      text: messageText('ListGameName.TIENLENKHMER'),
      style: toTextStyle({ fontFamily: 'Tahoma', fontWeight: 'bold', fontSize: 25, fill: 0xffffff }),
      anchor: 0.5,
    });
    name.position.set(nameBox.x + NAME_WIDTH / 2, middle);

    const coinBox = Graphics.RoundedRect(0, 0, COIN_WIDTH, 50, 25, 0x0b0424, 1, 2, GOLD);
    coinBox.position.set((width - COIN_WIDTH) / 2, middle - 25);
    const icon = new Sprite({ texture: texture(ATLAS, 'iconCoin'), anchor: 0.5, x: coinBox.x, y: middle });
    this._txtCoin = new Text({ text: '0', style: toTextStyle(goldStyle(28, 'Tahoma')), anchor: 0.5 });
    this._txtCoin.position.set(width / 2, middle);

    this._btnBuy = new LabelButton(texture(ATLAS, 'btnBuy'), messageText('key_sale'), {
      fontFamily: 'Tahoma',
      fontWeight: 'bold',
      fontSize: 30,
      fill: 0xffffff,
      stroke: 0x6e2a00,
      strokeThickness: 3,
    });
    this._btnBuy.name = 'btnBuy';
    this._btnBuy.position.set(coinBox.x + COIN_WIDTH + (this._btnBuy.width - icon.width) / 2, middle);
    this._btnBuy.resizeTextName(this._btnBuy.texture.width - 30);
    this._btnBuy.pointerTap(() => ClientWebHelper.showDeposit());
    this.addChild(bar, back, nameBox, name, coinBox, icon, this._txtCoin, this._btnBuy);
  }

  updateCoinUser(): void {
    this._txtCoin.text = Coin(purse.coins);
  }

  /** The stage's corner in the buy button's coordinates; the table list computes its offset from it. */
  getPositionBtnBuy(): PointData {
    return this._btnBuy.toLocal(new Point());
  }
}
