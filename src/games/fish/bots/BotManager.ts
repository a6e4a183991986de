import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { shuffleArray } from '../../../core/utilities/lists.ts';
import { NumberUtils } from '../../../core/utilities/NumberUtils.ts';
import { FISH_DIE_RATIO, FISH_POINT_RATIO } from '../../../rules/fish/odds.ts';
import type { EntityFish } from '../fish/EntityFish.ts';
import type { Bullet } from '../guns/Bullet.ts';
import type { BanCa } from '../room/BanCa.ts';
import { BotBaseStation } from './BotBaseStation.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    UseBotConfig?: { enable: boolean };
  }
}

const { randRange } = NumberUtils;

const NAMES = ['Sokha', 'Dara', 'Malis', 'Bopha', 'Vicheka', 'Rith', 'Chan', 'Lina', 'Sophea', 'Visal', 'Kanha'];
/** The first seat is always a person's. */
const SEATS = [1, 2, 3];
const LEVEL = 10;
const CHANGE_EVERY = 40;
/** Milliseconds in which a fish is mine after my last hit. */
const MINE = 5000;

/** Players that only this app knows, so that nobody fishes alone. The server hears nothing of them. */
export class BotManager {
  /** The longest seated first. */
  private _bots: BotBaseStation[] = [];
  private _names: string[] = [];

  constructor(private readonly _room: BanCa) {}

  /** With these names, or with its own. */
  updateBotInfo(names: readonly string[]): void {
    if (!PreLoaderConfig.UseBotConfig?.enable) return;
    this.dispose();
    this._names = shuffleArray([...(names.length ? names : NAMES)]);
    for (let count = randRange(1, SEATS.length); count > 0; count--) this._sitDown();
    this._room.after(CHANGE_EVERY, this._change, this);
  }

  /** Nobody else decides what its bullets kill. */
  botHitFish(fish: EntityFish, { basePosition, power }: Bullet): void {
    // Others at the table would still see the fish, and catch it.
    if (this._hasCompany) return;
    const isProtected = fish.hasItem || fish.isRedFish || fish.isBossMap || performance.now() - fish.isMeShot < MINE;
    const won = power * (FISH_POINT_RATIO[fish.type] ?? 0);
    if (fish.hasDie || isProtected || !won || Math.random() >= (FISH_DIE_RATIO[fish.type] ?? 0)) return;
    const { seats, displayController } = this._room;
    const seat = seats.getUserSeatByPosition(basePosition);
    seat?.setCoin(seat.coin + won);
    displayController.catches.take(fish, { seat: basePosition, fishId: fish.id, won, money: 0 });
  }

  dispose(): void {
    this._room.stopDelays(this);
    for (const bot of this._seated) this._leave(bot);
  }

  private get _hasCompany(): boolean {
    return this._room.seats.listBaseStation.some(({ isMe, userID }) => !isMe && userID > 0);
  }

  /** A person who comes takes the seat away from it. */
  private get _seated(): BotBaseStation[] {
    this._bots = this._bots.filter(({ seat }) => !seat.destroyed);
    return this._bots;
  }

  private readonly _change = (): void => {
    const seated = this._seated;
    if (Math.random() < 0.5) for (const bot of seated.slice(0, randRange(0, seated.length))) this._leave(bot);
    else this._sitDown();
    this._room.after(CHANGE_EVERY, this._change, this);
  };

  private _sitDown(): void {
    const { seats } = this._room;
    const deskStation = SEATS.find((position) => !seats.getUserSeatByPosition(position));
    const nickName = this._names.shift();
    if (deskStation === undefined || !nickName) return;
    const isPoor = AppInfo.GameInfo.kindID === 1;
    const money = isPoor ? randRange(10_000, 300_000) : randRange(100_000, 600_000);
    // No person has such an id.
    const user = { userID: -deskStation, deskStation, nickName, money, levelUserInfo: LEVEL };
    this._bots.push(new BotBaseStation(seats.addUserSeat(user), (bot) => this._leave(bot)));
  }

  private _leave({ seat }: BotBaseStation): void {
    this._names.push(seat.nickName);
    this._room.seats.removeUserSeatByUserID(seat.userID);
  }
}
