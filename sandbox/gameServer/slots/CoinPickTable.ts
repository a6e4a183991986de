import { SlotCommand } from '../../../src/net/protocol/slots.ts';
import type { BonusMeter, GameState, SpinRequest } from '../../../src/net/protocol/slots.ts';
import { Refused } from '../Game.ts';
import type { GamePlayer } from '../GamePlayer.ts';
import type { GameRoom } from '../GameRoom.ts';
import { CoinPick } from './CoinPick.ts';
import type { SlotRules } from './SlotRules.ts';
import { SlotTable } from './SlotTable.ts';

export interface CoinPickRules extends SlotRules {
  /** Points that fill the meter. */
  bonusPoints: number;
  /** What each kind of coin pays, for each coin that the player has collected. */
  bonusRates: readonly number[];
}

/** A slot whose full meter opens a game with hidden coins. */
export class CoinPickTable extends SlotTable {
  private game?: CoinPick | undefined;

  constructor(
    room: GameRoom,
    protected override readonly rules: CoinPickRules,
  ) {
    super(room, rules);
    this.commands[SlotCommand.START_MINI_GAME] = (player) => this.startBonusGame(player);
    this.commands[SlotCommand.CHOOSE_BONUS_ITEMS_INDEX] = (player, { itx }) => this.pick(player, Number(itx));
  }

  protected override get ownState(): Partial<GameState> {
    return { bonus: this.meter };
  }

  private get meter(): BonusMeter {
    return { migp: this.state.bonusPoints, migpmx: this.rules.bonusPoints, micoin: this.state.bonusCoins };
  }

  protected override spin(player: GamePlayer, sent: SpinRequest): void {
    // A test doesn't want to play until the meter is full.
    const meter = this.room.portal.outcomes.take(`${this.rules.gameId} meter`) as [number, number] | undefined;
    if (meter) [this.state.bonusPoints, this.state.bonusCoins] = meter;
    super.spin(player, sent);
    // A game that isn't over stays: nobody gets new coins by going back to the reels.
    if (this.game?.isOver) this.game = undefined;
  }

  /** Asked again after a lost connection, it tells where the game stands. */
  private startBonusGame(player: GamePlayer): void {
    const { state, rules, random } = this;
    if (!this.game) {
      if (state.bonusPoints < rules.bonusPoints) throw new Refused('The bonus game is not open yet');
      const kinds = this.room.portal.outcomes.take(`${rules.gameId} coins`) as number[] | undefined;
      this.game = new CoinPick(random, state.bonusCoins, rules.bonusRates, kinds);
    }
    player.send(SlotCommand.START_MINI_GAME, { ...this.game.round });
  }

  private pick(player: GamePlayer, index: number): void {
    const answer = this.game?.pick(index);
    if (!answer) return;
    if (answer.end) {
      player.pay(answer.end.wcoin);
      this.state.bonusPoints = this.state.bonusCoins = 0;
      player.send(SlotCommand.UPDATE_COIN, { c: player.balance });
    }
    player.send(SlotCommand.CHOOSE_BONUS_ITEMS_INDEX, { ...answer });
  }
}
