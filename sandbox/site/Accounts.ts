import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import type { Player } from '../Players.ts';

interface Account {
  player: Player;
  salt: Buffer;
  digest: Buffer;
}

const digest = (password: string, salt: Buffer): Buffer => scryptSync(password, salt, 32, { N: 1024 });

/** Players with a name and a password of their own. */
export class Accounts {
  private readonly _byName = new Map<string, Account>();

  isTaken(userName: string): boolean {
    return this._byName.has(userName.toLowerCase());
  }

  add(userName: string, password: string, player: Player): void {
    const salt = randomBytes(16);
    this._byName.set(userName.toLowerCase(), { player, salt, digest: digest(password, salt) });
  }

  signIn(userName: string, password: string): Player | undefined {
    const account = this._byName.get(userName.toLowerCase());
    return account && timingSafeEqual(account.digest, digest(password, account.salt)) ? account.player : undefined;
  }

  /** Undefined for guests, and for players whom a social network signs in. */
  nameOf(player: Player): string | undefined {
    return [...this._byName].find(([, account]) => account.player === player)?.[0];
  }

  /** False when the old password is wrong, or the player has none. */
  changePassword(player: Player, oldPassword: string, newPassword: string): boolean {
    const userName = this.nameOf(player);
    if (!userName) return false;
    // The answer to the same change was lost, and the form has sent it again.
    if (this.signIn(userName, newPassword)) return true;
    if (!this.signIn(userName, oldPassword)) return false;
    this.add(userName, newPassword, player);
    return true;
  }
}
