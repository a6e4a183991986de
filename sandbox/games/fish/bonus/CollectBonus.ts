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
  private count = 0;
  private games = 0;
  private running?: Running;

  constructor(
    private readonly table: FishTable,
    private readonly player: FishPlayer,
  ) {
    player.farewells.push(() => this.finish());
  }

  /** After each catch. */
  collect(): void {
    if (this.running) return;
    this.count++;
    const news = { userId: this.player.id, count: this.count, coins: this.point, needed: NEEDED };
    this.table.tellAll(SideGameReplies.collected, news);
    if (this.count >= NEEDED) this.start((this.games % kinds.length) + 1);
  }

  start(kindId: number): void {
    const kind = kinds.find((one) => one.kind === kindId);
    if (!kind || this.running || this.table.match) return;
    this.count = 0;
    this.games++;
    const { point } = this;
    this.running = { bonusId: this.games, point, kind, round: kind.start(this.table.random) };
    const { id: userId } = this.player;
    const ratios = COIN_RATIOS.join(',');
    this.player.tell(SideGameReplies.startCollect, { userId, kind: kindId, bonusId: this.games, point, ratios });
  }

  /** Only in the game that it names, and of its kind. */
  pick(kindId: number, bonusId: number, itemId: number): void {
    const { running, player } = this;
    if (running?.kind.kind !== kindId || running.bonusId !== bonusId) return;
    const answer = running.round.pick(itemId);
    if (!answer) return;
    const { value, state, factor, values } = answer;
    const won = factor * running.point;
    if (won) {
      player.pay(won);
      this.running = undefined;
    }
    const told = { userId: player.id, itemId, value, state, won, money: player.coins, values: values.join(',') };
    player.tell(running.kind.answer, told);
    if (won) this.table.tellOthers(player);
  }

  /** A match ends the game. */
  settle(): void {
    if (!this.running) return;
    this.finish();
    this.player.tell(CatchReplies.money, { userId: this.player.id, money: this.player.coins, message: '' });
    this.table.tellOthers(this.player);
  }

  /** A player who leaves in the middle is paid the next items' values. */
  private finish(): void {
    const { running } = this;
    this.running = undefined;
    if (!running) return;
    for (;;) {
      for (let item = 0; item < MOST_ITEMS; item++) {
        const factor = running.round.pick(item)?.factor;
        if (!factor) continue;
        this.player.pay(factor * running.point);
        return;
      }
    }
  }

  private get point(): number {
    return skillsOf(this.table, this.player).power * WORTH;
  }
}

const bonuses = new WeakMap<FishPlayer, CollectBonus>();

export function collectBonusOf(table: FishTable, player: FishPlayer): CollectBonus {
  const bonus = bonuses.get(player) ?? new CollectBonus(table, player);
  bonuses.set(player, bonus);
  return bonus;
}
