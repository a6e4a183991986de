import { randomBytes } from 'node:crypto';

interface Grant {
  userId: number;
  /** What the token opens: "web", "master", or a game's id. */
  purpose: string;
  /** The web token of the sign-in that it belongs to. */
  session: string | undefined;
}

/** Sign-in tokens: one server hands them out, the next one checks them. */
export class Tokens {
  private readonly _grants = new Map<string, Grant>();

  /** The new token ends with the session, which may also be given by another token of it. */
  issue(userId: number, purpose: string, owner?: string): string {
    const token = randomBytes(24).toString('hex');
    const session = owner && (this._grants.get(owner)?.session ?? owner);
    this._grants.set(token, { userId, purpose, session });
    return token;
  }

  /** The player whom this token lets in there, if any. */
  check(token: string, purpose: string): number | undefined {
    const grant = this._grants.get(token);
    return grant?.purpose === purpose ? grant.userId : undefined;
  }

  /** Ends one sign-in. The player may have another one, on a new phone that has just taken over the account. */
  endSession(session: string): void {
    this._grants.delete(session);
    for (const [token, grant] of this._grants) if (grant.session === session) this._grants.delete(token);
  }
}
