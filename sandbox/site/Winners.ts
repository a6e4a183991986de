const NAMES = ['Sokha', 'Dara', 'Bopha', 'Somchai', 'SreyleakTheLucky', 'Malee', 'Vichea', 'Rith', 'Nary'];
const HOUR = 3_600_000;
const MONTH = 30 * 24 * HOUR;
/** Between two wins of simulated players. */
const SPACING = 17.3 * HOUR;
const LIST_LENGTH = 20;

type Win<Prize> = Prize & { name: string; date: Date };

/** A game's top lists. They start with wins of simulated players, so that they are never empty. */
export class Winners<Prize extends { coins: number }> {
  /** The latest first. */
  private readonly _wins: Win<Prize>[];

  constructor(earlier: Prize[]) {
    this._wins = earlier.map((prize, i) => ({
      ...prize,
      name: NAMES[i % NAMES.length]!,
      date: new Date(Date.now() - HOUR - i * SPACING),
    }));
  }

  get recent(): Win<Prize>[] {
    return this._wins.slice(0, LIST_LENGTH);
  }

  /** The largest wins of the last thirty days. */
  get ofMonth(): Win<Prize>[] {
    const wins = this._wins.filter(({ date }) => Date.now() - date.getTime() < MONTH);
    return wins.toSorted((a, b) => b.coins - a.coins).slice(0, LIST_LENGTH);
  }

  add(name: string, prize: Prize): void {
    this._wins.unshift({ ...prize, name, date: new Date() });
  }
}
