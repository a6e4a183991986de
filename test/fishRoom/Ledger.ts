import { vi } from 'vitest';
import { CoinWinEffect } from '../../src/games/fish/effects/CoinWinEffect.ts';
import type { Fields, Values } from '../../src/net/protocol/fields.ts';
import { BossReplies } from '../../src/net/protocol/fish/bossReplies.ts';
import { CatchReplies } from '../../src/net/protocol/fish/catchReplies.ts';
import { RoomReplies } from '../../src/net/protocol/fish/roomReplies.ts';
import { SideGameReplies } from '../../src/net/protocol/fish/sideGameReplies.ts';
import { readHeader } from '../../src/net/protocol/Message.ts';
import type { Message } from '../../src/net/protocol/Message.ts';
import { BanCaConstants } from '../../src/rules/fish/BanCaConstants.ts';
import { readGift } from '../../src/rules/fish/gifts.ts';
import { clientSeat } from '../../src/net/protocol/fish/seats.ts';
import { CoinParticleEffect } from '../../src/ui/particles/CoinParticleEffect.ts';
import type { FishPhone } from './FishPhone.ts';

/** Milliseconds until a win is shown. The winners of a match wait for each other. */
const PATIENCE = 15_000;
const PATIENCE_IN_MATCH = 30_000;

/** Pairs all that the server pays at a table with the amounts that fly to the seats of a phone: "2: 500". */
export class Ledger {
  private readonly _paid: { win: string; due: number }[] = [];
  private readonly _coins = vi.spyOn(CoinWinEffect.prototype, 'showEffect').mockClear();
  private readonly _bursts = vi.spyOn(CoinParticleEffect.prototype, 'playParticle').mockClear();
  private _box = { userId: 0, prize: 0 };

  constructor(private readonly _phone: FishPhone) {
    const readers = this._readers();
    _phone.onMessage = (view) => {
      const { main, sub } = readHeader(view);
      readers.find(({ message }) => message.group.Main === main && message.sub === sub)?.read(view);
    };
  }

  /** Wins that nobody has seen, and amounts that nobody has paid. */
  get differences(): { unseen: string[]; unpaid: string[] } {
    const unpaid = this._shown;
    const unseen = this._paid.filter(({ win, due }) => {
      const index = unpaid.indexOf(win);
      if (index >= 0) unpaid.splice(index, 1);
      return index < 0 && due < Date.now();
    });
    return { unseen: unseen.map(({ win }) => win), unpaid };
  }

  private get _shown(): string[] {
    const wins = [
      ...this._coins.mock.calls.map(([{ to, coins }]) => ({ ...to, coins })),
      ...this._bursts.mock.calls.map(([, , text = 0, x = 0, y = 0]) => ({
        x,
        y,
        coins: Number(String(text).replaceAll('.', '')),
      })),
    ];
    const { listBaseStation } = this._phone.room.seats;
    return wins
      .filter(({ coins }) => coins > 0)
      .map(({ x, y, coins }) => {
        const seat = listBaseStation.find(({ coinPlace }) => coinPlace.x === x && coinPlace.y === y);
        return `${seat?.basePosition}: ${coins}`;
      });
  }

  private _pay(seat: number | undefined, coins: number, patience = PATIENCE): void {
    if (coins > 0) this._paid.push({ win: `${seat}: ${coins}`, due: Date.now() + patience });
  }

  /** For every message that pays. */
  private _readers() {
    const on = <F extends Fields>(message: Message<F>, take: (values: Values<F>) => void) => ({
      message,
      read: (view: DataView): void => take(message.decode(view)),
    });
    const payUser = (userId: number, coins: number, patience?: number): void =>
      this._pay(this._phone.room.seats.getUserSeatByUserID(userId)?.basePosition, coins, patience);
    const payGift = (seat: number, text?: string): void => {
      const { type, value = 0 } = readGift(text) ?? {};
      if (type === BanCaConstants.GIFT_BOX_REWARD_TYPE.COIN) this._pay(clientSeat(seat), value);
    };
    const payCatch = ({ seat, won, extra }: Values<(typeof RoomReplies)['catchFish']['fields']>): void => {
      this._pay(clientSeat(seat), won);
      payGift(seat, extra?.gift);
    };
    const payAnswer = ({ userId, won }: { userId: number; won: number }): void => payUser(userId, won);
    return [
      on(RoomReplies.catchFish, payCatch),
      on(SideGameReplies.matchCatch, payCatch),
      on(CatchReplies.gift, ({ seat, extra }) => payGift(seat, extra?.gift)),
      on(CatchReplies.blast, ({ userId, fish }) => fish.forEach(({ score }) => payUser(userId, score))),
      on(SideGameReplies.matchBlast, ({ userId, fish }) => fish.forEach(({ score }) => payUser(userId, score))),
      on(CatchReplies.chained, ({ userId, score }) => payUser(userId, score)),
      on(BossReplies.die, ({ killer, won }) => payUser(killer, won)),
      on(SideGameReplies.luckySpin, ({ winner, prize }) => payUser(winner, prize)),
      on(SideGameReplies.luckyBox, ({ game }) => void (this._box = game)),
      on(SideGameReplies.luckyBoxResult, ({ choice, box }) => {
        if (choice === box) payUser(this._box.userId, this._box.prize);
      }),
      on(SideGameReplies.coinAnswer, payAnswer),
      on(SideGameReplies.shellAnswer, payAnswer),
      on(SideGameReplies.chestAnswer, payAnswer),
      on(SideGameReplies.endMatch, ({ award, players }) =>
        players.forEach(({ userId, isWin }) => payUser(userId, isWin * award, PATIENCE_IN_MATCH)),
      ),
    ];
  }
}
