import { Sprite } from 'pixi.js';
import type { Text, Texture } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { countAmount } from '../../../../core/utilities/countAmount.ts';
import { RoomManager } from '../../../../net/rooms/RoomManager.ts';
import { drawnPlate } from '../../../../ui/drawnTexture.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { fitWidth } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { coinText } from '../amounts.ts';
import type {} from '../bettingConfig.ts';
import { Anchor, makeText } from '../makeText.ts';
import { isMe, room } from '../room.ts';

export interface MyCoinLook {
  icon: Texture;
  plate: Texture;
  /** The middle of the balance's title. */
  titleY?: number;
  /** Pixels from each of the other two titles to its icon. Without it the icons stand under each other. */
  iconGap?: number;
}

/** A text with the server coins that it shows. */
type Figure = Text & { coin: number };

const [WIDTH, HEIGHT] = [259, 72];
const DIVIDER_X = 105;
const BALANCE_X = 55;
const GOLD = 0xffe400;
const LINE = 0xb28600;
const GAP = 4;
const DEFAULT_COUNT_SECONDS = 0.5;

/** A plate of this colour, with a thin gold rim. */
export const coinPlate = (fill: string): (() => Texture) =>
  drawnPlate(WIDTH, HEIGHT, { fill, edge: '#c9962e', radius: 15, line: 2 });

const style = (fill = 0xffffff): TextStyleRecord => ({ fontFamily: fontName('fontAlterGothic'), fontSize: 18, fill });

/** The player's balance, and the win and the stakes of this round. */
export class MyCoinPanel extends GameCompo {
  protected txtMyCoin!: Text;
  protected txtWin!: Figure;
  protected txtBet!: Figure;
  private _balanceIcon!: Sprite;

  constructor(private readonly _look: MyCoinLook) {
    super();
  }

  protected build(): void {
    const lines = Graphics.Rectangle(DIVIDER_X, 3, 1, HEIGHT - 6, LINE);
    lines.rect(DIVIDER_X, HEIGHT / 2, WIDTH - DIVIDER_X - 3, 1).paint(LINE);
    this.addChild(new Sprite(this._look.plate), lines);
    this._addBalance();
    this._addFigures();
    this.setValueMyCoin();
  }

  /** Shows this balance. Without a value, or with 0, it is the player's in the room, as far as it may be shown now. */
  setValueMyCoin(coin?: number): void {
    const me = { id: AppInfo.MyInfo.userID, coin: RoomManager.ownerCoin };
    this.txtMyCoin.text = coinText(coin || room().shownBalanceOf(me));
    this.placeBalance(this.txtMyCoin, this._balanceIcon);
  }

  protected placeBalance(text: Text, icon: Sprite): void {
    fitWidth(text, 2 * (DIVIDER_X - BALANCE_X) - icon.width - 2 * GAP);
    icon.x = BALANCE_X - (icon.width + GAP + text.width) / 2;
    text.x = icon.x + icon.width + GAP;
  }

  /** After a bet; ignores other users. */
  updateCoinOwner(userId: number, coin?: number): void {
    if (!isMe(userId)) return;
    this.setValueMyCoin(coin);
    this.updateCointBet(room().gameBoard.tienDaDat);
  }

  updateCointBet(total: number): void {
    this._count(this.txtBet, total);
  }

  updateCointWin(total: number): void {
    this._count(this.txtWin, total);
  }

  /** A win stays on show through rounds in which the player doesn't bet. */
  resetCoinBetWin(): void {
    if (this.txtBet.coin <= 0) return;
    this._count(this.txtBet, 0);
    this._count(this.txtWin, 0);
  }

  private _count(figure: Figure, coin: number): void {
    const seconds = PreLoaderConfig.CompoOwnerInfo?.durationTween ?? DEFAULT_COUNT_SECONDS;
    countAmount(figure, { from: figure.coin, to: coin, seconds }, (shown) => {
      figure.coin = shown;
      figure.text = coinText(shown);
      fitWidth(figure, WIDTH - GAP - figure.x);
    });
  }

  private _addBalance(): void {
    const { titleY = HEIGHT / 4 } = this._look;
    const title = makeText(messageText('CompoOwnerInfo.txtMyCoin'), style(GOLD), BALANCE_X, titleY, Anchor.CENTRE);
    this.txtMyCoin = makeText('', style(GOLD), 0, HEIGHT * 0.7, Anchor.LEFT);
    this.txtMyCoin.label = 'txtMyCoin';
    this._balanceIcon = this._makeIcon(0, this.txtMyCoin.y);
    this.addChild(title, this._balanceIcon, this.txtMyCoin);
  }

  private _addFigures(): void {
    const titles = ['txtWin', 'txtBet'].map((key, row) =>
      makeText(messageText(`CompoOwnerInfo.${key}`), style(), DIVIDER_X + 7, HEIGHT * (0.25 + row / 2), Anchor.LEFT),
    );
    const [win, bet] = titles as [Text, Text];
    // In some languages the lower title is the longer one.
    const iconX = win.x + Math.max(win.width + 15, bet.width + GAP);
    this.txtWin = this._addFigure('txtWin', win, iconX);
    this.txtBet = this._addFigure('txtBet', bet, iconX);
  }

  private _addFigure(label: string, title: Text, iconX: number): Figure {
    const { iconGap } = this._look;
    const icon = this._makeIcon(iconGap === undefined ? iconX : title.x + title.width + iconGap, title.y);
    const text = makeText('0', style(), icon.x + icon.width + GAP, title.y, Anchor.LEFT);
    this.addChild(title, icon, text);
    return Object.assign(text, { label, coin: 0 });
  }

  private _makeIcon(x: number, y: number): Sprite {
    return new Sprite({ texture: this._look.icon, anchor: Anchor.LEFT, x, y });
  }
}
