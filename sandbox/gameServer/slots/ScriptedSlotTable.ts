import type { SpinRequest } from '../../../src/net/protocol/slots.ts';
import type { GamePlayer } from '../GamePlayer.ts';
import type { Outcome, SentBySlot, SlotPlayer } from './SlotRules.ts';
import { SlotTable } from './SlotTable.ts';

/** An order that makes the spin ordered after it the last of its series. */
export const LAST_FREE_SPIN = 'last free spin';

/** A slot whose tests can cut a series short, and order several spins under one name. */
export abstract class ScriptedSlotTable<
  Answers extends SentBySlot,
  Result extends Outcome = Outcome,
  Player extends SlotPlayer = SlotPlayer,
> extends SlotTable<Answers, Result, Player> {
  /** Each name stands for these orders. */
  protected abstract readonly scripts: Record<string, string[]>;

  protected override spin(player: GamePlayer, sent: SpinRequest): void {
    const { outcomes } = this.room.portal;
    const key = String(this.rules.gameId);
    const script = outcomes.takeIf(key, (order) => typeof order === 'string' && order in this.scripts) as
      | string
      | undefined;
    if (script) outcomes.orderFirst(key, this.scripts[script]!);
    const { series } = this.state;
    if (outcomes.takeIf(key, (order) => order === LAST_FREE_SPIN) && series && series.left > 1) series.left = 1;
    super.spin(player, sent);
  }
}
