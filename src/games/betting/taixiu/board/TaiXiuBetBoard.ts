import type { Container, PointData } from 'pixi.js';
import type { Bet } from '../../../../net/protocol/betting.ts';
import { BETS } from '../../../../rules/betting/taixiu.ts';
import { isMe } from '../../framework/room.ts';
import { game } from '../game.ts';
import { BetViewBase } from './BetViewBase.ts';
import * as Blocks from './blockLooks.ts';
import type { TaiXiuBetGroup } from './TaiXiuBetGroup.ts';
import type { TaiXiuBetMorePanel } from './TaiXiuBetMorePanel.ts';

type CoinsById = Record<number, number>;

const LARGE_CELL_PITCH = 154;
const DOUBLES_Y = 420;

const noStakes = (): CoinsById => Object.fromEntries([...BETS.keys()].map((id) => [id, 0]));

/** Blocks overlap by a pixel, so that their borders join. */
const rightOf = ({ x, width }: Container): number => x + width - 1;

/** The main board. It keeps the stakes and results of the round for both views. Amounts are server coins. */
export class TaiXiuBetBoard extends BetViewBase {
  listCuocIdWithTotalGold = noStakes();
  listCuocIdWithUserGold = noStakes();
  /** The player's win on each id that won. */
  listCuocIdWinWithBetCoin: CoinsById = {};
  /** The ids that the dice hit; kept until the next result. */
  listCuocIdOfDice: readonly string[] = [];
  /** The ids on which somebody won, with repeats. */
  listCuocIdWinResult: number[] = [];

  groupXiu!: TaiXiuBetGroup;
  compoGroupChan!: TaiXiuBetGroup;
  groupTamNho!: TaiXiuBetGroup;
  groupBoTam!: TaiXiuBetGroup;
  groupTamLon!: TaiXiuBetGroup;
  compoGroupLe!: TaiXiuBetGroup;
  groupTai!: TaiXiuBetGroup;
  groupDiem!: TaiXiuBetGroup;
  groupDoi!: TaiXiuBetGroup;
  groupDon!: TaiXiuBetGroup;
  groupCapNho!: TaiXiuBetGroup;
  groupCapLon!: TaiXiuBetGroup;

  private readonly _holderOfId = new Map<number, TaiXiuBetGroup>();

  constructor(readonly mcBetMore: TaiXiuBetMorePanel) {
    super();
  }

  override set EnableBetGroup(isOn: boolean) {
    super.EnableBetGroup = isOn;
    for (const holder of this.holders) holder.enableBetCompo = isOn;
  }

  protected build(): void {
    this._addTopRow();
    this._addLowerRows();
    for (const holder of this._allHolders)
      for (const id of holder.mainBet.cells.keys()) this._holderOfId.set(id, holder);
  }

  private _addTopRow(): void {
    this.groupXiu = this.addHolder(Blocks.TaiXiuSmallBlock, 40);
    this.compoGroupChan = this.addHolder(Blocks.TaiXiuEvenBlock, this.groupXiu.x + LARGE_CELL_PITCH);
    this.groupTamNho = this.addHolder(Blocks.TaiXiuSmallTriplesBlock, this.compoGroupChan.x + LARGE_CELL_PITCH);
    this.groupBoTam = this.addHolder(Blocks.TaiXiuAnyTripleBlock, rightOf(this.groupTamNho));
    this.groupBoTam.y = this.groupTamNho.height - this.groupBoTam.height;
    this.groupTamLon = this.addHolder(Blocks.TaiXiuBigTriplesBlock, rightOf(this.groupBoTam));
    this.compoGroupLe = this.addHolder(Blocks.TaiXiuOddBlock, rightOf(this.groupTamLon));
    this.groupTai = this.addHolder(Blocks.TaiXiuBigBlock, rightOf(this.compoGroupLe));
  }

  private _addLowerRows(): void {
    const totals = (this.groupDiem = this.addHolder(Blocks.TaiXiuTotalsBlock, 0, this.groupXiu.height));
    const pairs = (this.groupDoi = this.addHolder(Blocks.TaiXiuTwoFaceBlock, 0, totals.y + totals.height - 10));
    const singles = (this.groupDon = this.addHolder(Blocks.TaiXiuSinglesBlock, 0, pairs.y + pairs.height - 2));
    singles.x = (pairs.width - singles.width) / 2 - 30;
    this.groupCapNho = this.addHolder(Blocks.TaiXiuSmallDoublesBlock, 17, DOUBLES_Y);
    this.groupCapLon = this.addHolder(Blocks.TaiXiuBigDoublesBlock, singles.x + singles.width + 11, DOUBLES_Y);
  }

  private get _allHolders(): TaiXiuBetGroup[] {
    return [...this.holders, ...this.mcBetMore.holders];
  }

  /** Nothing for an id without a cell. */
  getBetCompoByCuocId(id: number): TaiXiuBetGroup | undefined {
    return this._holderOfId.get(id);
  }

  // Stakes

  /** Counts a bet and marks the player's own. The cell shows the new amounts when the chip has landed. */
  addStake(bet: Bet): void {
    this._count(bet, bet.coin);
    if (isMe(bet.userId)) this.getBetCompoByCuocId(bet.betId)?.turnOnOver(bet.betId);
  }

  removeStake(bet: Bet): void {
    this._count(bet, -bet.coin);
    if (this.listCuocIdWithUserGold[bet.betId] === 0) this.getBetCompoByCuocId(bet.betId)?.turnOffOver(bet.betId);
    this.updateCoinInBoard(bet.betId);
  }

  private _count({ userId, betId }: Bet, change: number): void {
    if (!BETS.has(betId)) return;
    const { listCuocIdWithTotalGold: total, listCuocIdWithUserGold: own } = this;
    for (const stakes of isMe(userId) ? [total, own] : [total]) stakes[betId] = Math.max(0, stakes[betId]! + change);
  }

  updateCoinInBoard(id: number): void {
    const { listCuocIdWithTotalGold: total, listCuocIdWithUserGold: own } = this;
    this.getBetCompoByCuocId(id)?.getMCByCuocId(id)?.updateCoinInBoard(own[id]!, total[id]!);
  }

  // Marks

  turnOnHighLightDiceCuoc(): void {
    for (const id of this.listCuocIdOfDice.map(Number)) this.getBetCompoByCuocId(id)?.turnOnDiceHighLight(id);
  }

  // Chips

  /** A random point of the id's chip anchor, in the sliding layer; (0, 0) for an id without a cell. */
  getPhinhPositionByCuocId(id: number): PointData {
    const holder = this.getBetCompoByCuocId(id);
    const point = holder?.getPhinhPositionByCuocId(id);
    if (!holder || !point) return { x: 0, y: 0 };
    const view = holder.isBetMore ? this.mcBetMore : this;
    return { x: view.x + holder.x + point.x, y: view.y + holder.y + point.y };
  }

  /** True when some bet has won. */
  moveLosePhinh(): boolean {
    game().displayController.phinhAnimation.moveLosePhinh(this.listCuocIdWinResult);
    return this.listCuocIdWinResult.length > 0;
  }

  moveLosePhinhFromHost(): void {
    game().displayController.phinhAnimation.moveLosePhinhFromHost(this.listCuocIdWinResult);
  }

  moveWinPhinh(): void {
    game().displayController.phinhAnimation.moveWinPhinh(this.listCuocIdWinResult);
  }

  reset(): void {
    for (const holder of this._allHolders) holder.reset();
    this.listCuocIdWithTotalGold = noStakes();
    this.listCuocIdWithUserGold = noStakes();
    this.listCuocIdWinWithBetCoin = {};
    this.listCuocIdWinResult = [];
  }
}
