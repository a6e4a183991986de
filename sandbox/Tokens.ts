import { randomBytes } from 'node:crypto';

interface Grant {
  userId: number;
  /** What the token opens: "web", "master", or a game's id. */
  purpose: string;
}

/** Sign-in tokens: one server hands them out, the next one checks them. */
export class Tokens {
  private readonly _grants = new Map<string, Grant>();

  issue(userId: number, purpose: string): string {
    const token = randomBytes(24).toString('hex');
    this._grants.set(token, { userId, purpose });
    return token;
  }

  /** The player whom this token lets in there, if any. */
  check(token: string, purpose: string): number | undefined {
    const grant = this._grants.get(token);
    return grant?.purpose === purpose ? grant.userId : undefined;
  }

  /** Ends the player's sign-ins. What was ordered at the phone's store may be reported much later. */
  revokeAll(userId: number): void {
    for (const [token, grant] of this._grants) {
      if (grant.userId === userId && grant.purpose !== 'store') this._grants.delete(token);
    }
  }
}
