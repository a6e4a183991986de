import type { Random } from '../Random.ts';

/** Codes that a person reads off a picture. Each is good for one try. */
export class Captchas {
  private readonly codes = new Map<string, string>();

  constructor(private readonly random: Random) {}

  /** A new code under the name that the form carries. */
  draw(name: string): string {
    const code = String(this.random.between(1000, 9999));
    this.codes.set(name, code);
    return code;
  }

  check(name: string, entered: string): boolean {
    const code = this.codes.get(name);
    this.codes.delete(name);
    return code !== undefined && code === entered.trim();
  }

  /** For tests, which can't read pictures. */
  peek(name: string): string | undefined {
    return this.codes.get(name);
  }
}
