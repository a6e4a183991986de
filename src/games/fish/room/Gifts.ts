import type { PointData } from 'pixi.js';
import { BanCaConstants } from '../../../rules/fish/BanCaConstants.ts';
import { readGift } from '../../../rules/fish/gifts.ts';
import type { Gift } from '../../../rules/fish/gifts.ts';
import type { EntityFish } from '../fish/EntityFish.ts';
import type { Balance } from '../seats/Balance.ts';
import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';
import { BonusGiftReward } from '../sidegames/gift/BonusGiftReward.ts';
import type { BanCa } from './BanCa.ts';
import type { Catch } from './Catches.ts';

const { COIN, CARD, FREE_BULLET, SPEED_BULLET, DOUBLE_BULLET, JACKPOT, LUCKY_SPIN } =
  BanCaConstants.GIFT_BOX_REWARD_TYPE;
/** Where gifts appear. */
const GIFT_PLACE: PointData = { x: 640, y: 390 };
/** Where a gift flies whose winner has no seat. */
const NO_SEAT: PointData = { x: 640, y: 50 };
const SUSPENSE = 2;

/** Gifts that fish leave. */
export class Gifts {
  /** At most one popup waits for each seat number: a newer one takes its place. */
  private readonly _waiting = new Map<number, gsap.core.Tween>();

  constructor(private readonly _room: BanCa) {}

  /** A caught box opens in the middle, and its coins burst out. */
  effectGiftBoxDie(box: EntityFish, { gift: text, seat: position }: Catch): void {
    const gift = readGift(text);
    if (!gift) return;
    const { wins } = this._room.displayController;
    if (gift.type === COIN) {
      const burst = (): void => wins.effectFishDie(box.type, { x: box.stageX, y: box.stageY }, gift.value, position);
      this._room.after(SUSPENSE, burst, box);
    }
    this._tell(gift);
  }

  payBox(seat: CompoBaseStation, balance: Balance, text?: string): void {
    const gift = readGift(text);
    if (gift?.type === COIN) this._room.displayController.catches.pay(seat, balance, gift.value);
  }

  bonusGif(fishType: number, position: number, text?: string): void {
    const gift = readGift(text);
    if (!gift) return;
    const seat = this._room.seats.getUserSeatByPosition(position);
    if (gift.type === COIN) {
      const { wins, catches } = this._room.displayController;
      // The rain has the amount.
      wins.effectFishDie(fishType, GIFT_PLACE, 0, position);
      wins.groupCoinwin(gift.value, fishType, GIFT_PLACE, seat?.coinPlace ?? NO_SEAT);
      if (seat) catches.pay(seat, seat.coinBalance, gift.value);
    } else {
      if (seat?.isMe) this._keep(gift);
      this.effectWinBossMini(gift, position);
    }
    this._tell(gift);
  }

  /** Shows a gift other than coins, and starts the seconds of one that lasts. */
  effectWinBossMini(gift: Gift, position: number): void {
    const seat = this._room.seats.getUserSeatByPosition(position);
    this._waiting.get(position)?.kill();
    const show = (): void => this._showReward(gift, seat?.destroyed ? undefined : seat);
    this._waiting.set(position, this._room.after(SUSPENSE, show, this));
  }

  /** For whatever lasts longer than the gift itself. */
  private _keep({ type, value, extra }: Gift): void {
    const { gameBoard } = this._room;
    if (type === CARD) gameBoard.valueCardReward = value;
    else if (type === FREE_BULLET) gameBoard.timeFreeGun = value;
    else if (type === JACKPOT) gameBoard.valueJactpotReward = value;
    else if (type === LUCKY_SPIN) gameBoard.valueLuckySpinReward = value;
    else if (type === SPEED_BULLET) {
      gameBoard.valueFastBulletReward = value;
      gameBoard.fastBulletValue = extra ?? gameBoard.fastBulletValue;
    } else if (type === DOUBLE_BULLET) {
      gameBoard.valueX2BulletReward = value;
      gameBoard.x2BulletValue = extra ?? gameBoard.x2BulletValue;
    }
  }

  private _showReward(gift: Gift, seat?: CompoBaseStation): void {
    const { layerEffect, gameBoard } = this._room;
    seat?.mine?.gift.StartCountDown(gift.type);
    const reward = layerEffect.addChild(new BonusGiftReward(this._room, gift, seat));
    reward.position.copyFrom(GIFT_PLACE);
    gameBoard.listEffects.add(reward);
    reward.init();
    reward.effectShowReward(seat?.coinPlace ?? NO_SEAT);
  }

  private _tell({ message }: Gift): void {
    if (message) this._room.componentController.compoToast.addMessage(message);
  }
}
