import { COIN_COUNT, JackpotWireKeys as Key, tierNames } from '../../../src/net/protocol/jackpot.ts';
import type { DrawRecord, EndRecord, ItemRecord, TicketRecord, TierRecord } from '../../../src/net/protocol/jackpot.ts';
import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { digestOf } from '../../fairness.ts';
import { Refused } from '../../gameServer/Game.ts';
import type { Player } from '../../Players.ts';
import type { Portal } from '../../Portal.ts';
import { inPlayersLanguage } from '../../site/Localized.ts';
import { countTopUps } from '../../site/topUp.ts';
import { Wheel } from '../luckyspin/Wheel.ts';
import { Draw } from './Draw.ts';
import { Pots } from './Pots.ts';
import { FIRST_TICKETS, scripts, tiers } from './rules.ts';
import type { Tier } from './rules.ts';
import { refusals } from './texts.ts';

interface Account {
  /** Tickets held, apart from those that payments brought. Negative when some of these are spent. */
  tickets: number;
  draw?: Draw;
  last?: DrawRecord & EndRecord;
}

const ORDERS = String(GameId.JACKPOT);
const offices = new WeakMap<Portal, TicketOffice>();

const accountOf = (player: Player): Account => (player.notes['jackpot'] ??= { tickets: FIRST_TICKETS }) as Account;

const refusal = (player: Player, key: keyof typeof refusals): Refused =>
  new Refused(inPlayersLanguage(refusals[key], player));

/** The tickets and draws of all players. The game socket and the web API both play here. */
export class TicketOffice {
  readonly pots: Pots;
  private _nextTicketId = 70_001;

  static of(portal: Portal): TicketOffice {
    const office = offices.get(portal) ?? new TicketOffice(portal);
    offices.set(portal, office);
    return office;
  }

  private constructor(private readonly _portal: Portal) {
    this.pots = new Pots();
    _portal.outcomes.allow(ORDERS, [...Object.keys(scripts), 'refuseTier', 'refuseCoin']);
  }

  /** Gives the player exactly this many tickets, and drops an unfinished draw. */
  setTickets(player: Player, count: number): void {
    Object.assign(accountOf(player), { tickets: count - countTopUps(player), draw: undefined });
  }

  /** The player's state. It shuffles a board for the next ticket when there is none. */
  ticket(player: Player): TicketRecord {
    const account = accountOf(player);
    const held = account.tickets + countTopUps(player);
    if (held > 0) account.draw ??= new Draw(this._nextTicketId++, this._portal.random);
    const { draw, last } = account;
    const locks = tiers.map(({ vip }, i) => [tierNames[i], { Enable: player.vip >= vip, Level: `VIP ${vip}` }]);
    return {
      [Key.JACKPOT_NUMBER_JACKPOT]: held + (draw?.opened.length ? 1 : 0),
      [Key.JACKPOT_TICKET_ID]: draw?.ticketId ?? 0,
      [Key.JACKPOT_ARR_MD5]: draw?.digest ?? '',
      [Key.JACKPOT_LOCKS]: Object.fromEntries(locks) as TicketRecord[typeof Key.JACKPOT_LOCKS],
      ...(draw?.tier && { [Key.JACKPOT_OPEN_DRAW]: draw.toRecord(draw.tier) }),
      ...(last && { [Key.JACKPOT_LAST_DRAW]: last }),
    };
  }

  /** A web call must name the open ticket and its digest; a pick also the chosen tier. */
  checkTicket(player: Player, ticketId: unknown, digest: unknown, tierId?: number): void {
    const draw = this._drawOf(player);
    const isOtherTier = tierId !== undefined && tierId !== draw.tier?.id;
    if (ticketId !== draw.ticketId || digest !== draw.digest || isOtherTier) throw refusal(player, 'wrongTicket');
  }

  chooseTier(player: Player, tierId: unknown): TierRecord {
    const draw = this._drawOf(player);
    const asked = tiers.find(({ id }) => id === tierId);
    if (draw.opened.length) throw refusal(player, 'tierFixed');
    if (!asked || player.vip < asked.vip || this._isOrdered('refuseTier')) throw refusal(player, 'tierLocked');
    const orderedId = this._takeScript(draw) ? draw.script?.tier : undefined;
    draw.tier = tiers.find(({ id }) => id === orderedId) ?? asked;
    return {
      [Key.JACKPOT_JACKPOT_TYPE]: draw.tier.id,
      [Key.JACKPOT_NUM_ITEM_OPEN]: draw.tier.picks,
      [Key.JACKPOT_ARR_MD5]: draw.digest,
    };
  }

  /** The first pick spends the ticket. */
  pick(player: Player, index: unknown): { item: ItemRecord; end?: EndRecord } {
    const draw = this._drawOf(player);
    if (!draw.tier) throw refusal(player, 'noTier');
    const isCoin = typeof index === 'number' && Number.isInteger(index) && index >= 0 && index < COIN_COUNT;
    if (!isCoin || draw.opened.includes(index) || this._isOrdered('refuseCoin')) throw refusal(player, 'wrongCoin');
    if (!draw.opened.length) accountOf(player).tickets--;
    this._takeScript(draw);
    const item = draw.open(index);
    return draw.isWon || draw.isLost ? { item, end: this._end(player, draw, draw.tier) } : { item };
  }

  private _end(player: Player, draw: Draw, tier: Tier): EndRecord {
    const coins = draw.isWon ? this.pots.win(tier, player.displayName) : 0;
    const turns = draw.isWon ? (draw.script?.wheelTurns ?? tier.wheelTurns) : 0;
    this._portal.wallet.pay(player.id, coins * this._portal.moneyRate);
    Wheel.of(this._portal, player).turns += turns;
    const end: EndRecord = {
      [Key.JACKPOT_MD5_TEXT]: digestOf(draw.key),
      [Key.JACKPOT_KEY_TEXT]: draw.key,
      [Key.JACKPOT_ARR_RESULT]: draw.board,
      [Key.JACKPOT_WIN_COIN]: coins,
      [Key.JACKPOT_IS_WIN]: draw.isWon,
      [Key.JACKPOT_JACKPOT_TYPE]: tier.id,
      [Key.JACKPOT_NUM_SPIN_WIN]: turns,
    };
    Object.assign(accountOf(player), { draw: undefined, last: { ...end, ...draw.toRecord(tier) } });
    return end;
  }

  private _drawOf(player: Player): Draw {
    const { draw } = accountOf(player);
    if (!draw) throw refusal(player, 'noTicket');
    return draw;
  }

  private _isOrdered(name: string): boolean {
    return this._portal.outcomes.takeIf(ORDERS, (order) => order === name) !== undefined;
  }

  /** Returns true when the draw got its script just now. */
  private _takeScript(draw: Draw): boolean {
    if (draw.script) return false;
    const name = this._portal.outcomes.takeIf(ORDERS, (order) => Object.hasOwn(scripts, String(order)));
    if (typeof name === 'string') draw.script = scripts[name];
    return draw.script !== undefined;
  }
}
