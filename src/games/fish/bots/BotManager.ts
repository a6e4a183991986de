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

const ListBot = ['Sokha', 'Dara', 'Malis', 'Bopha', 'Vicheka', 'Rith', 'Chan', 'Lina', 'Sophea', 'Visal', 'Kanha'];
/** The first seat is always a real player's. */
const ListPosition = [1, 2, 3];
/** Simulated players sit nearer to the sides than real ones. */
const PLACE_X: Record<number, number> = { 1: 1050, 2: 1050, 3: 230 };
const LEVEL = 10;
const CHANGE_EVERY = 40;
/** Milliseconds for which simulated players avoid a fish that I have hit. */
const MINE = 5000;

/** Simulated players that exist only in this app and fill empty seats. The server knows nothing of them. */
export class BotManager {
  /** The longest seated first. */
  private _listBot: BotBaseStation[] = [];
  private _listBotName: string[] = [];

  constructor(private readonly _room: BanCa) {}

  /** With these names, or with its own. */
  updateBotInfo(names: readonly string[]): void {
    // A tournament's seats are reserved for registered players.
    if (!PreLoaderConfig.UseBotConfig?.enable || AppInfo.GameInfo.tournamentRoom) return;
    this.dispose();
    this._listBotName = shuffleArray([...(names.length ? names : ListBot)]);
    for (let count = randRange(1, ListPosition.length); count > 0; count--) this._addBot();
    this._room.after(CHANGE_EVERY, this._change, this);
  }

  /** The server doesn't know its bullets, so kills are decided here. */
  botHitFish(fish: EntityFish, { basePosition, power }: Bullet): void {
    // Others at the table would still see the fish, and catch it.
    if (this._hasCompany) return;
    const isProtected = fish.hasItem || fish.isRedFish || fish.isBossMap || performance.now() - fish.isMeShot < MINE;
    const won = power * (FISH_POINT_RATIO[fish.type] ?? 0);
    if (fish.hasDie || isProtected || !won || Math.random() >= (FISH_DIE_RATIO[fish.type] ?? 0)) return;
    const { seats, displayController } = this._room;
    const seat = seats.getUserSeatByPosition(basePosition);
    seat?.earn(won);
    displayController.catches.take(fish, { seat: basePosition, fishId: fish.id, won, money: 0 });
  }

  dispose(): void {
    this._room.stopDelays(this);
    for (const bot of this._seated) this._botLeave(bot);
  }

  private get _hasCompany(): boolean {
    return this._room.seats.listBaseStation.some(({ isMe, userID }) => !isMe && userID > 0);
  }

  /** A real player who joins takes its seat. */
  private get _seated(): BotBaseStation[] {
    this._listBot = this._listBot.filter(({ seat }) => !seat.destroyed);
    return this._listBot;
  }

  private readonly _change = (): void => {
    const seated = this._seated;
    if (Math.random() < 0.5) for (const bot of seated.slice(0, randRange(0, seated.length))) this._botLeave(bot);
    else this._addBot();
    this._room.after(CHANGE_EVERY, this._change, this);
  };

  private _addBot(): void {
    const { seats } = this._room;
    const deskStation = ListPosition.find((position) => !seats.getUserSeatByPosition(position));
    if (deskStation === undefined || !this._listBotName.length) return;
    const nickName = this._listBotName.splice(randRange(0, this._listBotName.length - 1), 1)[0]!;
    const isPoor = AppInfo.GameInfo.kindID === 1;
    const money = isPoor ? randRange(10_000, 300_000) : randRange(100_000, 600_000);
    // No real player has such an id.
    const user = { userID: -deskStation, deskStation, nickName, money, levelUserInfo: LEVEL };
    const seat = seats.addUserSeat(user);
    seat.position.x = PLACE_X[deskStation]!;
    this._listBot.push(new BotBaseStation(seat, (bot) => this._botLeave(bot)));
  }

  private _botLeave({ seat }: BotBaseStation): void {
    this._listBotName.push(seat.nickName);
    this._room.seats.removeUserSeatByUserID(seat.userID);
  }
}
