import { gsap } from 'gsap';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { gameToShown } from '../../../../core/money.ts';
import { SeatCoinText } from '../../../../popups/table/seat/SeatCoinText.ts';
import { fitWidth, outline, toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { coinText } from '../../framework/amounts.ts';
import { Anchor, makeText } from '../../framework/makeText.ts';
import { game } from '../game.ts';
import { TaiXiuSeatMarker } from '../seats/TaiXiuSeatMarker.ts';

const RISE = { fromY: 500, toY: 165, seconds: 3 };
const SEAT_FONT_SIZE = 20;
/** Neighbouring seats stand 95 px apart, and two amounts that touch read like one. */
const SEAT_ROOM = 88;
const WIN: TextStyleRecord = { fill: [0xffffff, 0xffc61a], ...outline(0x4a2000, 4) };
const LOSS: TextStyleRecord = { fill: 0xff2020, ...outline(0xffffff, 4) };

/** The amounts that rise at the end of a round: the winners' over their seats, the player's over the board. */
export class TaiXiuWinLoseText extends GameCompo {
  listResult: [userId: number, coin: number][] = [];
  /** The player's result in server coins. */
  coinWinLose = 0;
  private readonly _text = makeText('', {}, AppInfo.appRealWidth / 2, 0, Anchor.TOP);
  private readonly _seatTexts: SeatCoinText[] = [];

  constructor() {
    super();
    this.init();
  }

  protected build(): void {
    Object.assign(this, { label: 'hieuUngThangThua', eventMode: 'none' });
    this.addChild(this._text).visible = false;
  }

  set CoinWinLose(coin: number) {
    if (!Number.isFinite(coin)) return;
    this.coinWinLose = coin;
    this._text.text = (coin > 0 ? '+' : '') + coinText(coin);
    this._text.style = toTextStyle({
      fontFamily: fontName('UTMFACEBOOK'),
      fontSize: 45,
      fontWeight: 'bold',
      dropShadow: true,
      dropShadowAngle: Math.PI / 4,
      dropShadowDistance: 2,
      ...(coin > 0 ? WIN : LOSS),
    });
  }

  start(): void {
    const { soundController } = game();
    const { _text: text } = this;
    for (const [userId, coin] of this.listResult) if (Math.trunc(coin) > 0) this._riseOverSeat(userId, coin);
    if (this.coinWinLose > 0) soundController.playSoundThangTaiXiu();
    if (this.coinWinLose < 0) soundController.playSoundThuaTaiXiu();
    Object.assign(text, { y: RISE.fromY, visible: true });
    gsap.to(text, { y: RISE.toY, duration: RISE.seconds, onComplete: () => void (text.visible = false) });
  }

  reset(): void {
    gsap.killTweensOf(this._text);
    Object.assign(this._text, { text: '', visible: false });
    for (const text of this._seatTexts.splice(0)) text.dispose();
    this.coinWinLose = 0;
    this.listResult = [];
    this.visible = false;
  }

  private _riseOverSeat(userId: number, coin: number): void {
    const seat = game().seatOf(userId);
    if (!seat) return;
    const half = TaiXiuSeatMarker.SIZE_RADIUS_WHITE;
    const text = this.addChild(new SeatCoinText(SEAT_FONT_SIZE));
    text.setCoinWin(gameToShown(coin), 0, 2 * half + SEAT_FONT_SIZE, 0, false);
    fitWidth(text, SEAT_ROOM);
    text.position.set(seat.x + half - text.width / 2 + 2, seat.y);
    this._seatTexts.push(text);
  }
}
