import type { BonusPickAnswer, SpinRequest } from '../../../src/net/protocol/slots.ts';
import { Super777Keys } from '../../../src/net/protocol/super777.ts';
import type { GemPick, Super777State } from '../../../src/net/protocol/super777.ts';
import { Refused } from '../../gameServer/Game.ts';
import type { Game } from '../../gameServer/Game.ts';
import type { GamePlayer } from '../../gameServer/GamePlayer.ts';
import type { GameRoom } from '../../gameServer/GameRoom.ts';
import { CoinPick } from '../../gameServer/slots/CoinPick.ts';
import { SlotTable } from '../../gameServer/slots/SlotTable.ts';
import { rules } from './rules.ts';
import { gemRates } from './tuning.ts';
import type { SentBySuper777 } from './rules.ts';

/** On the wire a gem is named by its multiplier, not by its kind from 1. */
const gemOf = (kind: number): number => gemRates[kind - 1]!;

const toWire = ({ itx, iid, end }: BonusPickAnswer): GemPick => ({
  itx,
  iid: gemOf(iid),
  wcoin: end?.wcoin ?? 0,
  rd: end?.rd.map(gemOf) ?? [],
});

/** Tests order the twelve gems, by their multipliers, under "GAME_ID gems". */
class Super777Table extends SlotTable<SentBySuper777> {
  /** A finished game stays until the next spin, in case its last answer was lost. */
  private _treasure?: { game: CoinPick; picks: GemPick[] } | undefined;

  constructor(room: GameRoom) {
    super(room, rules);
    const { commands } = this.wire;
    this.commands[commands.START_MINI_GAME] = (player) => this._start(player);
    this.commands[commands.CHOOSE_BONUS_ITEMS_INDEX] = (player, body) =>
      this._pick(player, Number(body[Super777Keys.ITEM_INDEX]));
  }

  protected override get ownState(): Partial<Super777State> {
    const { due, bet } = this.state;
    return { rtw: gemRates, ...(due && bet && { bet }) };
  }

  protected override spin(player: GamePlayer, sent: SpinRequest): void {
    const { series } = this.state;
    if (this._treasure?.game.isOver) this._treasure = undefined;
    if (series && this._takeCase('last free spin')) series.left = 1;
    super.spin(player, sent);
  }

  /** Asked again after a lost connection, it answers with the game as it stands. */
  private _start(player: GamePlayer): void {
    if (!this._treasure) {
      this.startBonus();
      const kinds = this.takeOrder<number[]>('gems')?.map((rate) => gemRates.indexOf(rate) + 1);
      this._treasure = { game: new CoinPick(this.random, this.state.bet!.bm, gemRates, kinds), picks: [] };
    }
    const { game, picks } = this._treasure;
    this.send(player, 'START_MINI_GAME', { micoin: game.round.micoin, rtw: gemRates, picks });
  }

  private _pick(player: GamePlayer, spot: number): void {
    if (this._takeCase('refused pick')) throw new Refused('The shovel has broken. Please try again.');
    const answer = this._treasure?.game.pick(spot);
    if (!answer) throw new Refused('This spot cannot be opened');
    const pick = toWire(answer);
    this._treasure?.picks.push(pick);
    if (answer.end) this.endBonus(player, answer.end.wcoin);
    this.send(player, 'CHOOSE_BONUS_ITEMS_INDEX', pick);
  }

  /** Takes the next ordered result if it is this one. */
  private _takeCase(name: string): boolean {
    return this.room.portal.outcomes.takeIf(String(rules.gameId), (order) => order === name) !== undefined;
  }
}

export const super777: Game = { id: rules.gameId, open: (room) => new Super777Table(room) };
