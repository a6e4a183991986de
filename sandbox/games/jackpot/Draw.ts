import { JackpotWireKeys as Key } from '../../../src/net/protocol/jackpot.ts';
import type { DrawRecord, ItemRecord } from '../../../src/net/protocol/jackpot.ts';
import { digestOf, sealedKey } from '../../fairness.ts';
import type { Random } from '../../Random.ts';
import { COINS_PER_TIER, tiers } from './rules.ts';
import type { Script, Tier } from './rules.ts';

/** One ticket's board, from its shuffle to its end. */
export class Draw {
  readonly board: number[];
  readonly opened: number[] = [];
  /** The digest that the player is shown. */
  readonly digest: string;
  /** Discloses the board. It no longer fits `digest` once a script has moved coins. */
  key: string;
  tier?: Tier;
  script?: Script;

  constructor(
    readonly ticketId: number,
    random: Random,
  ) {
    this.board = random.shuffle(tiers.flatMap(({ id }) => Array<number>(COINS_PER_TIER).fill(id)));
    this.key = sealedKey(this.board.join(''));
    this.digest = digestOf(this.key);
  }

  get hits(): number {
    return this.opened.filter((index) => this.board[index] === this.tier?.id).length;
  }

  get isWon(): boolean {
    return this.hits === COINS_PER_TIER;
  }

  /** A draw ends as soon as the picks that are left can't win it. */
  get isLost(): boolean {
    return this.tier !== undefined && this.hits + this.tier.picks - this.opened.length < COINS_PER_TIER;
  }

  open(index: number): ItemRecord {
    if (this.script) this._place(index, this.hits < this.script.hits);
    this.opened.push(index);
    return this._item(index);
  }

  toRecord(tier: Tier): DrawRecord {
    return {
      [Key.JACKPOT_JACKPOT_TYPE]: tier.id,
      [Key.JACKPOT_NUM_ITEM_OPEN]: tier.picks,
      [Key.JACKPOT_ARR_MD5]: this.digest,
      [Key.JACKPOT_OPENED_ITEMS]: this.opened.map((index) => this._item(index)),
    };
  }

  private _item(index: number): ItemRecord {
    return { [Key.JACKPOT_INDEX_OPEN]: index, [Key.JACKPOT_ITEM_AT_INDEX]: this.board[index]! };
  }

  /** Swaps a closed coin that hits, or one that misses, to the index. */
  private _place(index: number, hits: boolean): void {
    const { board } = this;
    const fits = (at: number): boolean => !this.opened.includes(at) && (board[at] === this.tier?.id) === hits;
    if (fits(index)) return;
    const other = board.findIndex((_, at) => fits(at));
    [board[index], board[other]] = [board[other]!, board[index]!];
    this.key = sealedKey(board.join(''));
  }
}
