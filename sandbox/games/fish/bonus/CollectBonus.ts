import { CatchReplies } from '../../../../src/net/protocol/fish/catchReplies.ts';
import { SideGameReplies } from '../../../../src/net/protocol/fish/sideGameReplies.ts';
import { skillsOf } from '../arsenal/SkillMeter.ts';
import type { FishPlayer } from '../FishPlayer.ts';
import type { FishTable } from '../FishTable.ts';
import { chestRound, COIN_RATIOS, coinRound, shellRound } from './collectRounds.ts';
import type { CollectRound } from './collectRounds.ts';

/** So many catches open a game. */
const NEEDED = 100;
/** What they are worth, in shots. */
const WORTH = 20;
const MOST_ITEMS = 15;

const kinds = [
  { kind: 1, start: coinRound, answer: SideGameReplies.coinAnswer },
  { kind: 2, start: shellRound, answer: SideGameReplies.shellAnswer },
  { kind: 3, start: chestRound, answer: SideGameReplies.chestAnswer },
] as const;

interface Running {
  bonusId: number;
  point: number;
  kind: (typeof kinds)[number];
  round: CollectRound;
}

/** A player's collected catches, and the side games that they open, one kind after the other. */
export class CollectBonus {
  private _count = 0;
  private _games = 0;
  private _running?: Running;

  constructor(
    private readonly _table: FishTable,
    private readonly _player: FishPlayer,
  ) {
    _player.farewells.push(() => this._finish());
  }

  /** After each catch. */
  collect(): void {
    if (this._running) return;
    this._count++;
    const news = { userId: this._player.id, count: this._count, coins: this._point, needed: NEEDED };
    this._table.tellAll(SideGameReplies.collected, news);
    if (this._count >= NEEDED) this.start((this._games % kinds.length) + 1);
  }

  start(kindId: number): void {
    const kind = kinds.find((one) => one.kind === kindId);
    if (!kind || this._running || this._table.match) return;
    this._count = 0;
    this._games++;
    const { _point: point } = this;
    this._running = { bonusId: this._games, point, kind, round: kind.start(this._table.random) };
    const { id: userId } = this._player;
    const ratios = COIN_RATIOS.join(',');
    this._player.tell(SideGameReplies.startCollect, { userId, kind: kindId, bonusId: this._games, point, ratios });
  }

  /** Only in the game that it names, and of its kind. */
  pick(kindId: number, bonusId: number, itemId: number): void {
    const { _running: running, _player: player } = this;
    if (running?.kind.kind !== kindId || running.bonusId !== bonusId) return;
    const answer = running.round.pick(itemId);
    if (!answer) return;
    const { value, state, factor, values } = answer;
    const won = factor * running.point;
    if (won) {
      player.pay(won);
      this._running = undefined;
    }
    const told = { userId: player.id, itemId, value, state, won, money: player.coins, values: values.join(',') };
    player.tell(running.kind.answer, told);
    if (won) this._table.tellOthers(player);
  }

  /** A match ends the game. */
  settle(): void {
    if (!this._running) return;
    this._finish();
    this._player.tell(CatchReplies.money, { userId: this._player.id, money: this._player.coins, message: '' });
    this._table.tellOthers(this._player);
  }

  /** A player who leaves in the middle is paid the next items' values. */
  private _finish(): void {
    const { _running: running } = this;
    this._running = undefined;
    if (!running) return;
    for (;;) {
      for (let item = 0; item < MOST_ITEMS; item++) {
        const factor = running.round.pick(item)?.factor;
        if (!factor) continue;
        this._player.pay(factor * running.point);
        return;
      }
    }
  }

  private get _point(): number {
    return skillsOf(this._table, this._player).power * WORTH;
  }
}

const bonuses = new WeakMap<FishPlayer, CollectBonus>();

export function collectBonusOf(table: FishTable, player: FishPlayer): CollectBonus {
  const bonus = bonuses.get(player) ?? new CollectBonus(table, player);
  bonuses.set(player, bonus);
  return bonus;
}
