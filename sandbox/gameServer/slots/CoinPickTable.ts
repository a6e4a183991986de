import type { coinPickMessages, SentBy, SpinRequest } from '../../../src/net/protocol/slots.ts';
import { Refused } from '../Game.ts';
import type { GamePlayer } from '../GamePlayer.ts';
import type { GameRoom } from '../GameRoom.ts';
import { CoinPick } from './CoinPick.ts';
import type { SlotRules } from './SlotRules.ts';
import { SlotTable } from './SlotTable.ts';

type SentByCoinPick = SentBy<{ messages: typeof coinPickMessages }>;

export interface CoinPickRules<Answers extends SentByCoinPick = SentByCoinPick> extends SlotRules<Answers> {
  bonusPoints: number;
  /** The prize of each kind of coin, as a multiple of the collected coins. */
  bonusRates: readonly number[];
}

/** A slot whose full meter opens a bonus game with hidden coins. Tests order their kinds under "GAME_ID coins". */
export class CoinPickTable<Answers extends SentByCoinPick = SentByCoinPick> extends SlotTable<Answers> {
  /** A finished game stays until the next spin, in case its last answer was lost. */
  private _game?: CoinPick | undefined;

  constructor(
    room: GameRoom,
    protected override readonly rules: CoinPickRules<Answers>,
  ) {
    super(room, rules);
    const { commands, keys } = this.wire;
    this.commands[commands.START_MINI_GAME] = (player) => this._start(player);
    this.commands[commands.CHOOSE_BONUS_ITEMS_INDEX] = (player, body) =>
      this._pick(player, Number(body[keys.ITEM_INDEX]));
  }

  protected override spin(player: GamePlayer, sent: SpinRequest): void {
    if (this._game?.isOver) this._game = undefined;
    super.spin(player, sent);
  }

  /** Asked again after a lost connection, it answers with the game as it stands. */
  private _start(player: GamePlayer): void {
    if (!this._game) {
      this.startBonus();
      const kinds = this.takeOrder<number[]>('coins');
      this._game = new CoinPick(this.random, this.state.bonusCoins, this.rules.bonusRates, kinds);
    }
    this.send(player, 'START_MINI_GAME', this._game.round);
  }

  private _pick(player: GamePlayer, index: number): void {
    const answer = this._game?.pick(index);
    if (!answer) throw new Refused('This coin cannot be picked');
    if (answer.end) this.endBonus(player, answer.end.wcoin);
    this.send(player, 'CHOOSE_BONUS_ITEMS_INDEX', answer);
  }
}
