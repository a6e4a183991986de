import { Container, Sprite, Texture } from 'pixi.js';
import { Coin } from '../../../../core/utilities/coins.ts';
import { levelPicture } from '../../../../popups/table/seat/SeatLevelBadge.ts';
import { BUTTONS } from '../atlases.ts';
import { shortName } from '../texts.ts';
import { at, bold, caption, LEFT_MIDDLE, picture, plain, TOP_CENTRE, wrapped, YELLOW } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';
import { TienLenAvatar } from './TienLenAvatar.ts';

export const levelIcon = (level: number): Texture => levelPicture(Math.max(level, 0)) ?? Texture.EMPTY;

/** A player's picture with name, coins and level. Its owners restyle the parts. */
export class TienLenUserBadge extends TienLenCompo {
  UserId = 0;
  /** Long names are cut. */
  isFixTextName = true;

  readonly avatar = this.addChild(new TienLenAvatar());
  readonly txtName = this.addChild(at(0, 42, caption('', wrapped(plain(16), 85), TOP_CENTRE)));
  private readonly _coinLine = this.addChild(at(0, 72, new Container()));
  readonly iconCoin = this._coinLine.addChild(picture(BUTTONS, 'CoinGoldUserInfo'));
  readonly txtCoin = this._coinLine.addChild(at(10, 0, caption('', wrapped(bold(12, YELLOW), 85), LEFT_MIDDLE)));
  private readonly _level = this.addChild(new Sprite({ x: 30, y: 25, anchor: 0.5 }));
  private readonly _txtLevel = this._level.addChild(caption('', bold(12, YELLOW)));

  constructor() {
    super();
    this.avatar.updateSizeAvatar(32);
  }

  set NickName(name: string) {
    this.txtName.text = this.isFixTextName ? shortName(name) : name;
  }

  set Avatar(link: string) {
    this.avatar.updateAvatar(link);
  }

  set Level(level: number) {
    this._txtLevel.text = `lv. ${Math.max(0, level)}`;
    this._level.texture = levelIcon(level);
  }

  set Coin(coins: number) {
    this.txtCoin.text = Coin(coins);
    this._coinLine.x = -this._coinLine.width / 2;
  }

  /** Both texts on one line each, at this font size. */
  enlargeTexts(fontSize: number): void {
    for (const { style } of [this.txtName, this.txtCoin]) Object.assign(style, { fontSize, wordWrap: false });
  }

  updatePositionCoin(x: number, y: number): void {
    this._coinLine.position.set(x, y);
  }

  showLevel(): void {
    this._level.visible = true;
  }

  hideLevel(): void {
    this._level.visible = false;
  }
}
