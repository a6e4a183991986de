import { VariableKeys } from '../../../src/net/protocol/rooms.ts';
import type { UserArray, Variable } from '../../../src/net/protocol/rooms.ts';
import { Random } from '../../Random.ts';
import type { GameRoom } from '../GameRoom.ts';
import type { Bettor } from './RoundRules.ts';
import { words } from '../../words.ts';

/** Far above the ids of real accounts. */
const FIRST_ID = 800_001;
const AVATARS = 24;
const LEVELS = 40;

const names = words(`Sokha Bopha Dara Sreyleak Vannak Chanthou Somchai Malee Pisey Anong Rithy Kosal Niran Sophea Kanya
  Veasna Thida Arun Mealea Chai Samnang Ploy Visal Lalita Piseth Sunan Leakena Narong`);

/** The experience with which each level begins, as the command "ult" tells it. */
export const levelTable = Array.from({ length: LEVELS }, (_, index) => ({ level: index + 1, exp: 100 * index ** 2 }));

/** A room user without a connection, whose coins are outside the portal's wallet. */
export class SimulatedPlayer implements Bettor {
  readonly player: { displayName: string };
  private readonly _level: number;

  constructor(
    readonly id: number,
    readonly seat: number,
    public balance: number,
  ) {
    this.player = { displayName: names[id % names.length]! };
    this._level = 1 + ((id * 7) % (LEVELS - 1));
  }

  take(amount: number): boolean {
    if (amount > this.balance) return false;
    this.balance -= amount;
    return true;
  }

  pay(amount: number): void {
    this.balance += amount;
  }

  toArray(): UserArray {
    const variables: Variable[] = [
      [VariableKeys.USER_ID, 0, this.id],
      [VariableKeys.NICK_NAME, 0, this.player.displayName],
      [VariableKeys.COIN, 0, this.balance],
      [VariableKeys.LEVEL, 0, this._level],
      [VariableKeys.EXP_SCORE, 0, 100 * (this._level - 0.5) ** 2],
      [VariableKeys.VIP_LEVEL, 0, 0],
      [VariableKeys.USER_TYPE, 0, 0],
      [VariableKeys.EMOTION_PATH, 0, `${1 + (this.id % AVATARS)}.png`],
    ];
    return [this.id, `player${this.id}`, 0, this.seat, variables];
  }
}

/** The simulated players of a room. */
export class Crowd {
  /** Separate from the portal's, so that what they do never changes what is dealt. */
  readonly random: Random;
  readonly members: SimulatedPlayer[] = [];
  private _nextId = FIRST_ID;

  constructor(
    private readonly _room: GameRoom,
    /** The smallest bet of the room, which their balances are measured by. */
    private readonly _minBet: number,
  ) {
    this.random = new Random(_room.id);
  }

  /** The newest leave first. */
  resize(size: number): void {
    while (this.members.length < size) this.add();
    while (this.members.length > size) this.remove(this.members.at(-1)!);
  }

  add(balance = this._minBet * this.random.between(2000, 30_000)): SimulatedPlayer {
    const member = new SimulatedPlayer(this._nextId++, this._room.freeSeat(), balance);
    this.members.push(member);
    this._room.addSimulated(member);
    return member;
  }

  remove(member: SimulatedPlayer): void {
    this.members.splice(this.members.indexOf(member), 1);
    this._room.removeSimulated(member.id);
  }
}
