import type { Random } from '../Random.ts';

/** Codes that a person reads off a picture. Each is good for one try. */
export class Captchas {
  private readonly _codes = new Map<string, string>();

  constructor(private readonly _random: Random) {}

  /** A new code under the name that the form carries. */
  draw(name: string): string {
    const code = String(this._random.between(1000, 9999));
    this._codes.set(name, code);
    return code;
  }

  check(name: string, entered: string): boolean {
    const code = this._codes.get(name);
    this._codes.delete(name);
    return code !== undefined && code === entered.trim();
  }

  /** For tests, which can't read pictures. */
  peek(name: string): string | undefined {
    return this._codes.get(name);
  }
}
