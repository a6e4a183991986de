import type { GoldHourState, GoldRank } from '../../../src/net/protocol/v88.ts';
import { companions } from '../../gameServer/Company.ts';
import type { Random } from '../../Random.ts';

const LIST_LENGTH = 10;
const RIVALS = 8;
/** Seconds for which the event runs, and for which it rests. They are short, so that a visitor sees both. */
const SECONDS = { active: 600, resting: 300 };
const SECONDS_BETWEEN_RIVAL_WINS = 6;

/** The gold hour of one player among simulated ones. Gold is what was won while it runs. */
export class GoldHour {
  isActive = true;

  private _seconds = 0;
  private _ownGold = 0;
  /** The first hour is already under way when the player comes. */
  private readonly _rivals = companions.slice(0, RIVALS).map(({ name }, index) => ({ name, gold: 450 * (index + 1) }));

  /** Starting or ending it clears all gold. */
  switchTo(isActive: boolean): void {
    this.isActive = isActive;
    this._seconds = this._ownGold = 0;
    for (const rival of this._rivals) rival.gold = 0;
  }

  /** Lets one second pass. True when the state has changed. */
  tick(random: Random): boolean {
    if (++this._seconds >= SECONDS[this.isActive ? 'active' : 'resting']) {
      this.switchTo(!this.isActive);
      return true;
    }
    if (!this.isActive || this._seconds % SECONDS_BETWEEN_RIVAL_WINS !== 0) return false;
    random.pick(this._rivals).gold += 100 * random.between(4, 120);
    return true;
  }

  addWin(coins: number): void {
    this._ownGold += coins;
  }

  get state(): GoldHourState {
    const rank = 1 + this._rivals.filter(({ gold }) => gold > this._ownGold).length;
    const tot = this._rivals.reduce((sum, { gold }) => sum + gold, this._ownGold);
    return { act: this.isActive, rnk: String(rank), wcoin: this._ownGold, tot };
  }

  topList(nickName: string): GoldRank[] {
    return [{ name: nickName, gold: this._ownGold }, ...this._rivals]
      .toSorted((a, b) => b.gold - a.gold)
      .slice(0, LIST_LENGTH)
      .map(({ name, gold }, index) => ({ nina: name, rnk: String(index + 1), wcoin: gold }));
  }
}
