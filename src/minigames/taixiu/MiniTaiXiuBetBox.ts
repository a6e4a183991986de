/*
 * Shows one door of the table and turns taps into orders, without placing a bet itself. Tapping
 * the field reports the door through `onOpenAmounts`; an amount then comes in through
 * `updateTextBet`, and the plus button sends it through `onSendBet`. Totals and the player's stake
 * arrive with `updateInfoBet`. `blockBet` switches the taps off and on, and `resetEffectWin`
 * returns the box to its state before a round.
 */
import { Container, Rectangle } from 'pixi.js';
import type { Text } from 'pixi.js';
import { Observable } from '../../core/Observable.ts';
import { Coin } from '../../core/utilities/coins.ts';
import { Door } from '../../net/protocol/miniGames.ts';
import type { BetUpdate } from '../../net/protocol/miniGames.ts';
import { fitFontSize, toGradient } from '../../ui/extensions/text.ts';
import { miniFont, miniText } from '../MiniGameResources.ts';
import { MiniGameState } from '../MiniGameState.ts';
import { centred, label, restyle, setFitted, SHADOW } from '../shared/looks.ts';
import { MiniCompo } from '../shared/MiniCompo.ts';
import { MiniSpriteButton } from '../shared/MiniSpriteButton.ts';
import { doorName, taiXiuTexture } from './taiXiuLooks.ts';

export interface BetOrder {
  betCoin: number;
  idBet: number;
}

/**
 * Heights measured from the middle of the side's name, which lies at 0.
 */
const ROWS = { users: -50, total: 50, field: 90, stake: 130 };
const WORD_WIDTH = 148;
/** Khmer and Thai hang vowels below their letters, which at the usual size would reach into the total. */
const WORD_SIZE = { usual: 65, hanging: 46 };
const FIELD = { fontSize: 25, width: 100, shiftAbove: 90 };
const WINNER_GREEN = 0x00ff00;
const BLOCKED_ALPHA = 0.4;
const WORD_GRADIENTS = { big: [0xfff3b0, 0xffc20f, 0xff7a1d], small: [0x6a1fb0, 0x2c0a66, 0x0c0433] };

/** One side of the table: its name, totals, the amount field and the player's stake. */
export class MiniTaiXiuBetBox extends MiniCompo {
  readonly isBetBig: boolean;
  totalBetCoin = 0;
  /** The stake during the round, the signed result after it. */
  myBet: number | string = 0;

  private readonly _word: Text;
  private readonly _users = label('0', { fontSize: 18 }, 0, ROWS.users);
  private readonly _total = label('0', { fontSize: 26, ...SHADOW }, 0, ROWS.total);
  private readonly _amountText = label('', {});
  private readonly _stake = label('0', { fontSize: 24, fill: 0xffff00, ...SHADOW }, 0, ROWS.stake);
  private readonly _field = new Container({ y: ROWS.field });
  readonly onSendBet = new Observable<BetOrder>();
  readonly onOpenAmounts = new Observable<number>();
  private _amount = 0;
  private _isMyBet = false;

  constructor(readonly idBet: number) {
    super();
    this.isBetBig = idBet === Door.BIG;
    this.label = this.isBetBig ? 'miniTaiXiuBig' : 'miniTaiXiuSmall';
    const [fill, stroke] = this.isBetBig ? [0x000000, 0xffffff] : [0xffffff, 0x000000];
    const fontSize = MiniGameState.language === 'en' ? WORD_SIZE.usual : WORD_SIZE.hanging;
    const font = { fontFamily: miniFont('UTM-SWISS-721-BLACK-CONDENSED'), fontSize };
    this._word = label(doorName(idBet), { ...font, fill, stroke, strokeThickness: 5 });
    fitFontSize(this._word, WORD_WIDTH);
    this.addChild(this._word, this._total, this._stake);
    this._addUsers();
    this._addField();
    this.updateTextBet(0);
  }

  /** Setting it blocks the box that the player has not chosen. */
  get isMyBet(): boolean {
    return this._isMyBet;
  }
  set isMyBet(value: boolean) {
    this._isMyBet = value;
    // Also works the other way: setting true opens this box again if it was blocked.
    this.blockBet(!value);
  }

  updateInfoBet(record: Omit<BetUpdate, 'betId' | 'myBetCoin'> & Partial<BetUpdate>): void {
    this.updateTotalBet(this.isBetBig ? record.totalBetTai : record.totalBetXiu);
    this._users.text = Coin(this.isBetBig ? record.totalUserTai : record.totalUserXiu);
    // The stake changes only when the record names this door; a record without `betId` updates
    // just the totals and the number of users.
    if (record.betId === this.idBet) this.updateMyBet(record.myBetCoin ?? 0);
  }

  updateTotalBet(coin: number): void {
    this.totalBetCoin = coin;
    this._total.text = Coin(coin);
  }

  updateMyBet(coin: number | string): void {
    this.myBet = coin;
    this._stake.text = Coin(coin);
  }

  /** Takes off what the balancing has given back. */
  balanceMyBet(returnCoin: number): void {
    // A stake of 500 with 200 given back becomes 300. Zero, a loss or a text that is no number
    // stays as it is.
    if (Number(this.myBet) > 0) this.updateMyBet(Number(this.myBet) - returnCoin);
  }

  /** 0 shows the prompt. */
  updateTextBet(amount: number): void {
    const prompt = miniText(this.isBetBig ? 'big_small_key_click_bet_big' : 'big_small_key_click_bet_small');
    const text = this._amountText;
    // Kept as a number beside the formatted text, because the plus button sends this value, 0
    // included.
    this._amount = amount;
    setFitted(text, amount ? Coin(amount) : prompt, FIELD.fontSize, FIELD.width);
    // Reads the width after fitting: a text wider than 90 moves further left, to -15 instead of
    // -5.
    text.x = text.width > FIELD.shiftAbove ? -15 : -5;
  }

  blockBet(isBlocked: boolean): void {
    // Stops taps on the field and the plus button alike, while the dimming is applied to the field
    // alone.
    this.interactiveChildren = !isBlocked;
    this._field.alpha = isBlocked ? BLOCKED_ALPHA : 1;
  }

  showEffectWin(): void {
    this._total.tint = WINNER_GREEN;
    // Without a yoyo, the word fades out for a second and then jumps back to full.
    this.play('blink', { repeat: -1 }).fromTo(this._word, { alpha: 1 }, { alpha: 0, duration: 1, ease: 'power1.in' });
  }

  resetEffectWin(): void {
    this.stop('blink');
    // The blinking may have been stopped at any alpha.
    this._word.alpha = 1;
    this._total.tint = 0xffffff;
    // Set directly, because the setter would block the box on false. The box is opened at the end
    // instead.
    this._isMyBet = false;
    this.updateTextBet(0);
    this.updateTotalBet(0);
    this._users.text = Coin(0);
    this.updateMyBet(0);
    this.blockBet(false);
  }

  updateSkinOmbrel(): void {
    const { big, small } = WORD_GRADIENTS;
    const fill = this.isBetBig ? 0x000000 : 0xffffff;
    const stroke = { fill: toGradient(this.isBetBig ? big : small), width: 8, join: 'round' } as const;
    restyle(this._word, { fontStyle: 'italic', fill, stroke });
    // Fitted after the restyling, since the italic font and the wider stroke change the measured
    // width.
    setFitted(this._word, doorName(this.idBet).toUpperCase(), 48, WORD_WIDTH);
  }

  /** The small side is the mirror image of the big one. */
  private _addUsers(): void {
    // On the big side the icon is at -28 and the number grows to the right from 2. On the small
    // side the icon is at 28 and the number grows to the left from -2.
    const side = this.isBetBig ? 1 : -1;
    const icon = centred(taiXiuTexture('iconUser'), -28 * side, ROWS.users);
    this._users.anchor.x = this.isBetBig ? 0 : 1;
    this._users.x = icon.x + 30 * side;
    this.addChild(icon, this._users);
  }

  private _addField(): void {
    const background = centred(taiXiuTexture('bgBetCoin'));
    // Up to the side's name, which looks like a button, too.
    const area = new Container({ label: `${this.label}Field`, hitArea: new Rectangle(-75, -120, 150, 140) });
    area.interactButtonMode = true;
    area.addChild(this._amountText);
    area.pointerTap(() => this.onOpenAmounts.notifyObservers(this.idBet));
    const plus = new MiniSpriteButton(taiXiuTexture('btnPlus'), `${this.label}Plus`);
    plus.x = background.width / 2 - 8;
    plus.pointerTap(() => this.onSendBet.notifyObservers({ betCoin: this._amount, idBet: this.idBet }));
    // The plus button comes last, so it wins the taps wherever it overlaps the area.
    this.addChild(this._field).addChild(background, area, plus);
  }
}
