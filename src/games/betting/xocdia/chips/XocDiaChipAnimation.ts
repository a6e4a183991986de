import type { PointData } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import { DEFAULT_PAY_RATE, netResult } from '../../../../rules/betting/xocdia.ts';
import { SpriteLayer } from '../../../../ui/particles/SpriteLayer.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { NO_OWNER } from '../../framework/chips/BetChip.ts';
import { besideWords } from '../../framework/chips/besideWords.ts';
import { CHIPS_OF_A_BET, flyChips } from '../../framework/chips/flyChips.ts';
import { isMe } from '../../framework/room.ts';
import { DOOR_LOOKS } from '../board/doorLooks.ts';
import type { XocDiaDoorBox } from '../board/XocDiaDoorBox.ts';
import { game } from '../game.ts';
import { XocDiaConstants as C } from '../XocDiaConstants.ts';
import { ChipSettlement, MAX_CHIPS_SHOWN } from './ChipSettlement.ts';
import { chipsOn, homeOf, offset, seatPoint, stagePointOf } from './places.ts';
import { showAmounts } from './showAmounts.ts';
import { XocDiaChipPool } from './XocDiaChipPool.ts';
import type { XocDiaChip } from './XocDiaChipPool.ts';

const OWN_LIVE_START = { x: 10, y: 670 };
const OWN_SNAPSHOT_START = { x: -30, y: 630 };
/** A live bet sounds large from this many base bets on, a snapshot's from this many coins. */
const LARGE_BET = { baseBets: 100, snapshotCoins: 100_000 };

interface Stake {
  door: XocDiaDoorBox;
  amount: number;
  ownerId: number;
  bettorId: number;
}

/** The layer of flying chips: bets, refunds and the settlement of a round. */
export class XocDiaChipAnimation extends GameCompo {
  static readonly MAX_PHINH_SHOW = MAX_CHIPS_SHOWN;
  static readonly NUM_PHINH_MOVE = CHIPS_OF_A_BET;

  static get PAY_BET(): number {
    return PreLoaderConfig.PayBetMoney || DEFAULT_PAY_RATE;
  }

  readonly poolPhinhManager = new XocDiaChipPool();
  readonly flying = this.addChild(new SpriteLayer<XocDiaChip>('flying')).members;
  /** The player's bets of this round. */
  listMyCoinBetId: { betID: number; betCoin: number }[] = [];
  /** Everybody's result of this round, from the end string. */
  listResult: [userId: number, amount: number][] = [];
  /** The flights have ended before the end string came, so the amounts are still to be shown. */
  isPlayEffectCoinFy = false;

  protected build(): void {
    this.eventMode = 'none';
  }

  get myCoinBet(): number {
    return this.listMyCoinBetId.reduce((sum, { betCoin }) => sum + betCoin, 0);
  }

  /** The users who have chips on a door or on their way to one. */
  get bettors(): Set<number> {
    return new Set([...this.poolPhinhManager.used].map(({ bettorId }) => bettorId).filter((id) => id !== NO_OWNER));
  }

  /** A bet that the server has just confirmed. */
  movePhinhDatCuoc(userId: number, doorId: number, amount: number, isMine: boolean): void {
    const door = game().displayController.containerBoard.getBetBoxById(doorId);
    if (!door) return;
    const from = isMine ? OWN_LIVE_START : offset(seatPoint(userId), 27, 23);
    this._stake({ door, amount, ownerId: userId, bettorId: userId }, from);
    this._playBetSound(amount, LARGE_BET.baseBets * (PreLoaderConfig.BetRateMoney ?? 0));
  }

  /** A bet that a snapshot lists. */
  movePhinh(doorId: number, amount: number, isMine: boolean, userId = NO_OWNER): void {
    const door = game().displayController.containerBoard.getBetBoxById(doorId);
    if (!door) return;
    const ownerId = isMine ? AppInfo.MyInfo.userID : NO_OWNER;
    const from = isMine ? OWN_SNAPSHOT_START : seatPoint(NO_OWNER);
    this._stake({ door, amount, ownerId, bettorId: isMine ? ownerId : userId }, from);
    this._playBetSound(amount, LARGE_BET.snapshotCoins);
  }

  /** From the door's top-left corner, and beside the words if there is room. */
  randomPositionPhinhBet(doorId: number): PointData {
    const { landing } = DOOR_LOOKS[doorId]!;
    const door = game().displayController.containerBoard.getBetBoxById(doorId)!;
    const origin = { x: door.frame.width / 2, y: door.frame.height / 2 };
    return besideWords(door, door.words, origin, () => ({
      x: NumberUtils.randRange(...landing.x),
      y: NumberUtils.randRange(...landing.y),
    }));
  }

  /** A chip lands on its door. Only the first of a bet counts and stays visible. */
  onCompleteMovePhinh(chip: XocDiaChip, amount: number, door: XocDiaDoorBox): void {
    const { x, y } = stagePointOf(door);
    chip.position.set(chip.x - x, chip.y - y);
    chip.visible = !chip.isFakeHieuUng;
    door.addPhinh(chip, chip.isFakeHieuUng ? 0 : amount);
  }

  /** Takes one user's chips off the doors, and turns back those that are still on their way. */
  returnBetPhinhToUser(userId: number, _unused: unknown, isAnimated: boolean): void {
    const { displayController, gameBoard } = game();
    for (const door of displayController.containerBoard.doors) {
      for (const chip of chipsOn(door).filter(({ bettorId }) => bettorId === userId)) {
        if (!chip.isFakeHieuUng) door.removePhinh(chip.value, isMe(userId));
        this.lift(chip, door);
      }
      if (isMe(userId)) door.selected = false;
    }
    for (const chip of this.poolPhinhManager.used) if (chip.bettorId === userId) this._sendBack(chip, isAnimated);
    if (!isMe(userId)) return;
    this.listMyCoinBetId = [];
    gameBoard.tienDaDat = 0;
  }

  /** Moves a chip from a door into this layer, where it keeps its place on the stage. */
  lift(chip: XocDiaChip, door: XocDiaDoorBox): void {
    chip.position.copyFrom(offset(stagePointOf(door), chip.x, chip.y));
    this.flying.addChild(chip);
  }

  /** Collects the losing doors, pays the winning ones, and ends with the round's amounts. */
  handleResultEffect(result: number): void {
    game().displayController.showHieuUngChu(C.HU_TEXT_TRACUOC);
    new ChipSettlement(this, result, () => this.onCompleteEffectFlyCoin()).start();
  }

  onCompleteEffectFlyCoin(): void {
    const scene = game();
    const hasRecords = scene.isReceiveMoreInfo;
    if (hasRecords) this.onCompleteEffectUserWinGold();
    scene.isReceiveMoreInfo = false;
    this.reset();
    this.isPlayEffectCoinFy = !hasRecords;
  }

  onCompleteEffectUserWinGold(): void {
    showAmounts(this.listResult);
  }

  /** The player's net result for the board's current result, by the room's own rule. */
  returnMyCoinWinLose(): number {
    const bets = this.listMyCoinBetId.map(({ betID, betCoin }) => ({ betId: betID, coin: betCoin }));
    return netResult(bets, game().gameBoard.currentResult ?? C.TWO_TWO, XocDiaChipAnimation.PAY_BET);
  }

  /** Takes every chip back. The winning doors stay lit. */
  reset(): void {
    this.poolPhinhManager.releaseAll();
    this.resetAllBetBox();
  }

  resetAllBetBox(): void {
    for (const door of game().displayController.containerBoard.doors) door.reset(true);
    this.listMyCoinBetId = [];
    this.listResult = [];
    this.isPlayEffectCoinFy = false;
  }

  override destroy(): void {
    this.poolPhinhManager.dispose();
    super.destroy();
  }

  private _stake({ door, amount, ownerId, bettorId }: Stake, from: PointData): void {
    const { x, y } = this.randomPositionPhinhBet(door.cuocID);
    const to = offset(stagePointOf(door), x - door.frame.width / 2, y - door.frame.height / 2);
    if (isMe(ownerId)) {
      this.listMyCoinBetId.push({ betID: door.cuocID, betCoin: amount });
      door.selected = true;
    }
    const take = (): XocDiaChip => this.poolPhinhManager.getPhinhFree(amount, ownerId, bettorId);
    flyChips({
      layer: this.flying,
      take,
      from,
      to,
      seconds: C.TIME_MOVE_PHINH,
      onLanding: (chip) => this.onCompleteMovePhinh(chip, amount, door),
    });
  }

  private _sendBack(chip: XocDiaChip, isAnimated: boolean): void {
    const release = (): void => this.poolPhinhManager.release(chip);
    const to = homeOf(chip.bettorId);
    chip.bettorId = NO_OWNER;
    chip.visible = true;
    if (isAnimated) chip.fly({ to, seconds: C.TIME_MOVE_PHINH }, release);
    else release();
  }

  private _playBetSound(amount: number, largeFrom: number): void {
    game().soundController.cue(amount < largeFrom ? C.SOUND_BET_LITTLE : C.SOUND_BET_MUCH);
  }
}
