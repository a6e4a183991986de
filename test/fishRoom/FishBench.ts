import { Ticker } from 'pixi.js';
import { onTestFinished, vi } from 'vitest';
import { fishSocket } from '../../sandbox/games/fish/fishSocket.ts';
import { FishTable } from '../../sandbox/games/fish/FishTable.ts';
import { chooseScene, openTables } from '../../sandbox/games/fish/fishTables.ts';
import { bagOf } from '../../sandbox/games/fish/items/stock.ts';
import { digestOf } from '../../sandbox/master/masterSocket.ts';
import type { Player } from '../../sandbox/Players.ts';
import { Portal } from '../../sandbox/Portal.ts';
import type { Random } from '../../sandbox/Random.ts';
import { playerOf } from '../seeds.ts';
import { FishPhone } from './FishPhone.ts';

const FRAME = 0.1;
const COINS = 1_000_000;

export interface Visit {
  seat?: number;
  account?: Player;
  /** Each phone beside the first needs modules of its own. */
  Phone?: typeof FishPhone;
}

/** A fish table of the local portal and the phones of its players, on a simulated clock. */
export class FishBench {
  readonly portal: Portal;
  /** The players' chance. */
  readonly random: Random;
  readonly phones: FishPhone[] = [];

  constructor(scene: string, seed = 1) {
    vi.useFakeTimers();
    this.random = playerOf(seed);
    this.portal = new Portal(seed);
    this.play(scene);
    onTestFinished(() => {
      for (const phone of this.phones.slice()) this.leave(phone);
      vi.useRealTimers();
    });
  }

  get table(): FishTable {
    return openTables(this.portal)[0]!;
  }

  play(scene: string): void {
    chooseScene(this.portal, scene);
  }

  /** A player comes, to this seat or to a free one. */
  enter({ seat, account = this.newPlayer(), Phone = FishPhone }: Visit = {}): FishPhone {
    if (seat !== undefined) vi.spyOn(FishTable.prototype, 'freeSeat').mockReturnValueOnce(seat);
    const { id } = account;
    const balance = (): number => this.portal.wallet.balance(id);
    const owner = { id, digest: digestOf(account), bag: bagOf(account, 'en'), balance };
    const phone = new Phone(owner, (line) => fishSocket(line, this.portal));
    this.phones.push(phone);
    this.pass(1);
    return phone;
  }

  newPlayer(): Player {
    const account = this.portal.players.create();
    this.portal.wallet.set(account.id, COINS);
    return account;
  }

  /** The connection ends, and with it the room. */
  leave(phone: FishPhone): void {
    this.phones.splice(this.phones.indexOf(phone), 1);
    phone.cut();
    phone.room.dispose();
  }

  pass(seconds: number, onFrame?: () => void): void {
    for (let frame = Math.round(seconds / FRAME); frame > 0; frame--) {
      vi.advanceTimersByTime(FRAME * 1000);
      for (const phone of this.phones) phone.frame(FRAME);
      Ticker.shared.update(Ticker.shared.lastTime + FRAME * 1000);
      onFrame?.();
    }
  }
}
