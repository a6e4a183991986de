import { SlotCommand } from '../../../src/net/protocol/slots.ts';
import { Company } from '../Company.ts';
import type { SentBySlot } from './SlotRules.ts';

const stakes = [200, 500, 1000, 2500, 5000, 25_000];

/** The wins worth telling, and how many stakes they bring: big ones, bonus games and free spins. */
const wins = [
  { kind: 5, often: 80, from: 15, to: 90 },
  { kind: 1, often: 10, from: 10, to: 60 },
  { kind: 2, often: 10, from: 10, to: 120 },
];
const kinds = wins.flatMap((win) => Array<typeof win>(win.often).fill(win));

/** What a newcomer finds: enough to fill both lists. */
const winsBefore = [...wins, ...wins, ...Array<(typeof wins)[number]>(15).fill(wins[0]!)];

/** The other players of a slot also win. */
export class SlotCompany extends Company {
  override start(): void {
    super.start();
    for (const win of winsBefore) this._tellWin(win);
    this.every(4, 11, () => this._tellWin(this.random.pick(kinds)));
  }

  private _tellWin(win: (typeof wins)[number]): void {
    this.room.broadcast(SlotCommand.UPDATE_NOTIFY, { ...this._notice(win) });
  }

  private _notice({ kind, from, to }: (typeof wins)[number]): SentBySlot['UPDATE_NOTIFY'] {
    const rate = this.random.between(from, to);
    const notice = { typ: kind, un: this.somebody, wcoin: rate * this.random.pick(stakes), rate };
    return kind === 2 ? { ...notice, fs: 10 + this.random.between(0, 4) } : notice;
  }
}
