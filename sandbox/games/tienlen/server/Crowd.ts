import { TienLenRules } from '../../../../src/rules/cards/tienlen/TienLenRules.ts';
import type { Cards } from '../../../../src/rules/cards/tienlen/shapes.ts';
import type { Player } from '../../../Players.ts';
import { Random } from '../../../Random.ts';
import type { Wallet } from '../../../Wallet.ts';
import { words } from '../../../words.ts';

/** A player of the card game, real or simulated. */
export type Member = Pick<Player, 'id' | 'displayName' | 'avatar' | 'level' | 'vip' | 'notes'> & { isBot?: boolean };

const FIRST_ID = 4_440_001;
const IDLE_PLAYERS = 12;
const AVATARS = 24;

const NAMES =
  words(`Sophea Kosal Leakena Veasna Sreymom Piseth Chenda Makara Davy Samnang Kanha Ratana Niran Ploy Arthit Mali
  Sovann Bunthoeun Thida Visal Rachana Kiet Nary Panha Sarun Dalin Chai Kunthea Mony Rotha Suda`);

/** The simulated players. They have a generator of their own, so that nothing they do changes what is dealt. */
export class Crowd {
  readonly random = new Random(444);
  /** Those who wait in the lobby for an invitation. */
  readonly idle: Member[];

  private _count = 0;

  constructor(private readonly _wallet: Wallet) {
    this.idle = Array.from({ length: IDLE_PLAYERS }, () => this.newBot(20_000));
  }

  /** The one who declines every invitation. */
  get refuser(): Member {
    return this.idle.at(-8)!;
  }

  newBot(bet: number): Member {
    const index = this._count++;
    const lap = Math.floor(index / NAMES.length);
    const bot: Member = {
      id: FIRST_ID + index,
      displayName: NAMES[index % NAMES.length]! + (lap > 0 ? lap * 11 + 66 : ''),
      avatar: `${((index * 7) % AVATARS) + 1}.png`,
      level: this.random.between(1, 60),
      vip: this.random.between(0, 6),
      notes: {},
      isBot: true,
    };
    this.topUp(bot, bet);
    return bot;
  }

  topUp({ id }: Member, bet: number): void {
    const stake = Math.max(bet, 1000);
    if (this._wallet.balance(id) < 12 * stake)
      this._wallet.set(id, stake * this.random.between(20, 90) + 50 * (id % 19));
  }
}

/** A simulated player's move; empty for a pass. It sees only its own cards and the table. */
export function chooseMove(hand: Cards, previous: Cards, mustContain = hand[0]!): Cards {
  const rules = new TienLenRules();
  rules.setMyCards(hand);
  if (previous.length === 0) {
    const guess = rules.getGuess([mustContain]);
    return guess.length > 0 ? guess : [mustContain];
  }
  rules.setCardsPrevious(previous);
  rules.getAvailability();
  return rules.getCardsAvailable();
}
