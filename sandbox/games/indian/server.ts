import type { IndianSpin } from '../../../src/net/protocol/indian.ts';
import type { FreeSpinRecord, SpinRequest } from '../../../src/net/protocol/slots.ts';
import { CARD_COUNT } from '../../../src/rules/slots/boardWalk.ts';
import { Refused } from '../../gameServer/Game.ts';
import type { Game } from '../../gameServer/Game.ts';
import type { GamePlayer } from '../../gameServer/GamePlayer.ts';
import type { GameRoom } from '../../gameServer/GameRoom.ts';
import { ScriptedSlotTable } from '../../gameServer/slots/ScriptedSlotTable.ts';
import { METER_POINTS, rules } from './rules.ts';
import type { IndianOutcome, SentByIndian } from './rules.ts';
import { Walk } from './Walk.ts';

/** Orders that fill the meter, and the spin that each one deals for it. */
const FILLING_SPINS: Record<string, string> = { bonus: 'collect', 'bonus and free spins': 'collect and free spins' };

/** Beside spins, tests can order "refused pick", and under "419 walk" a list of arrows for the picked cards. */
class IndianTable extends ScriptedSlotTable<SentByIndian, IndianOutcome> {
  protected readonly scripts = {};

  /** Kept until the next spin, so that a player who missed its end can still ask for it. */
  private _walk?: Walk | undefined;
  /** The run of the last spin. Free spins from the board continue it, even if that spin was its last. */
  private _run?: FreeSpinRecord | undefined;

  constructor(room: GameRoom) {
    super(room, rules);
    const { commands, keys } = this.wire;
    this.commands[commands.START_MINI_GAME] = (player) => this._start(player);
    this.commands[commands.CHOOSE_BONUS_ITEMS_INDEX] = (player, body) => this._pick(player, body[keys.ITEM_INDEX]);
  }

  protected override get isPickOpen(): boolean {
    return this.state.bonusPoints >= METER_POINTS;
  }

  protected override takeSpinOrder(sent: SpinRequest): unknown {
    const order = super.takeSpinOrder(sent);
    const filling = typeof order === 'string' ? FILLING_SPINS[order] : undefined;
    if (filling) Object.assign(this.state, { bonusPoints: METER_POINTS - 1, bonusCoins: sent.bm });
    return filling ?? order;
  }

  protected override send<Name extends keyof SentByIndian>(player: GamePlayer, name: Name, body: SentByIndian[Name]) {
    if (name === 'TURNING_RESULT') [this._run, this._walk] = [(body as IndianSpin).ifs, undefined];
    super.send(player, name, body);
  }

  private _start(player: GamePlayer): void {
    if (!this._walk) {
      this.startBonus();
      this._walk = new Walk(this.random, this.state.bonusCoins, this.takeOrder<number[]>('walk')?.slice());
    }
    this.send(player, 'START_MINI_GAME', this._walk.state);
  }

  private _pick(player: GamePlayer, card: unknown): void {
    const walk = this._walk;
    if (!walk || walk.totals.ied) throw new Refused('No bonus game is running');
    if (typeof card !== 'number' || !Number.isInteger(card) || card < 0 || card >= CARD_COUNT) {
      throw new Refused('There is no such card');
    }
    if (this.room.portal.outcomes.takeIf(String(rules.gameId), (order) => order === 'refused pick')) {
      throw new Refused('The cards are being shuffled. Please pick again.');
    }
    const picked = walk.pick(card);
    if (walk.totals.ied) this._pay(player, walk);
    this.send(player, 'CHOOSE_BONUS_ITEMS_INDEX', { itx: card, ...picked, ...walk.totals });
  }

  private _pay(player: GamePlayer, { totals }: Walk): void {
    const { state } = this;
    if (totals.fs > 0 && this._run && state.bet) state.series ??= { ...this._run, ...state.bet };
    totals.ifs = this.addFreeSpins(totals.fs);
    this.endBonus(player, totals.wcoin);
  }
}

export const indian: Game = { id: rules.gameId, open: (room) => new IndianTable(room) };
