import type { Fields, Values } from '../../../src/net/protocol/fields.ts';
import { CatchReplies } from '../../../src/net/protocol/fish/catchReplies.ts';
import { FormationReplies } from '../../../src/net/protocol/fish/formationReplies.ts';
import { RoomReplies } from '../../../src/net/protocol/fish/roomReplies.ts';
import { SideGameReplies } from '../../../src/net/protocol/fish/sideGameReplies.ts';
import { SkillReplies } from '../../../src/net/protocol/fish/skillReplies.ts';
import type { Message } from '../../../src/net/protocol/Message.ts';
import { BanCaConstants } from '../../../src/rules/fish/BanCaConstants.ts';
import { hasNote, isBoss, isBossFish } from '../../../src/rules/fish/fishTypes.ts';
import { serverSeat } from '../../../src/net/protocol/fish/seats.ts';
import type { Portal } from '../../Portal.ts';
import type { Random } from '../../Random.ts';
import type { Match } from './bonus/Match.ts';
import { bossFishWay } from './bosses/bossFishWay.ts';
import { greatBossOf } from './bosses/GreatBoss.ts';
import { stayOf } from './bosses/stays.ts';
import type { FishPlayer, Seated } from './FishPlayer.ts';
import { scenes } from './scenes/index.ts';
import type { ThreePoints } from './scenes/paths.ts';
import type { RunningScene } from './scenes/Scene.ts';
import { alongPath, isThrown, Sea } from './Sea.ts';
import { SimulatedPlayer } from './SimulatedPlayer.ts';

type Shot = Omit<Values<(typeof RoomReplies)['bulletTrace']['fields']>, 'seat' | 'flag' | 'money'>;

const SEATS = [0, 1, 2, 3];
const NAMES = ['Sokha', 'Dara', 'Malis', 'Bopha', 'Vicheka', 'Rith', 'Chan', 'Lina'];
/** Seconds between two notes. */
const NOTE = 0.7;

/** A room's table with up to four players. It is paused while nobody is there. */
export class FishTable {
  readonly players: FishPlayer[] = [];
  readonly simulated: SimulatedPlayer[] = [];
  readonly random: Random;
  sea: Sea;
  sceneName = 'quiet';
  /** While it is played, everything is paid in points. */
  match?: Match;
  /** The last formation that was sent. */
  formation?: { news: Values<(typeof FormationReplies)['start']['fields']>; until: number };
  private _scene?: RunningScene;
  private _bossUntil = 0;
  private readonly _lastShots = new WeakMap<Seated, Shot>();

  constructor(
    readonly portal: Portal,
    readonly desk: number,
    /** What a shot of each gun costs. */
    readonly guns: readonly number[],
    readonly isTournament = false,
  ) {
    this.random = portal.random;
    this.sea = new Sea(this.random);
  }

  get seated(): Seated[] {
    return [...this.players, ...this.simulated];
  }

  /** A free seat, the bottom left one first; a simulated player makes room when there is none. */
  freeSeat(): number | undefined {
    if (this.isTournament && this.match?.isOver) return undefined;
    const isFree = (among: readonly Seated[]) => (place: number) => among.every(({ seat }) => seat !== place);
    return SEATS.find(isFree(this.seated)) ?? SEATS.find(isFree(this.players));
  }

  /** The player's seat number in messages. */
  seatOf({ seat }: Seated): number {
    return serverSeat(seat, this.isTournament);
  }

  enter(player: FishPlayer): void {
    const { id, name, coins, level, seat } = player;
    if (!this._scene) this._open();
    this._clearSeat(seat);
    player.tell(RoomReplies.login, {
      userId: id,
      nickName: name,
      balance: coins,
      level,
      deskNo: this.desk,
      deskStation: this.seatOf(player),
    });
    player.tell(RoomReplies.players, { players: this._others(player).map((one) => this._recordOf(one)) });
    player.tell(RoomReplies.userSit, this._placeOf(player));
    this.tellAll(RoomReplies.userComeMin, this._recordOf(player));
    this._showGuns(player);
    this.players.push(player);
    if (this._scene) this._showSea(player);
    else this.play(this.sceneName);
    if (this.isTournament) this.match?.admit(player);
  }

  /** Removes a player, or confirms a request to leave. */
  dismiss(player: FishPlayer): void {
    player.tell(RoomReplies.userUp, this._placeOf(player));
    this.leave(player);
  }

  leave(player: FishPlayer): void {
    const index = this.players.indexOf(player);
    if (index < 0) return;
    this.players.splice(index, 1);
    for (const settle of player.farewells) settle();
    this.tellAll(RoomReplies.userLeft, { userID: player.id });
    this.closeIfEmpty();
  }

  /** A tournament goes on, so that somebody whose connection is lost can come back to it. */
  closeIfEmpty(): void {
    if (!this.players.length && !(this.isTournament && this.match)) this._close();
  }

  /** Starts another scene, now or when somebody comes. */
  play(name: string): void {
    this.sceneName = name;
    this._scene?.stop();
    this.formation = undefined;
    this._scene = this.players.length ? scenes[name]?.(this) : undefined;
  }

  /** The apps show it to its end, also when the scene that sent it is over, and take no formation meanwhile. */
  get hasBoss(): boolean {
    return Date.now() < this._bossUntil;
  }

  admitBoss(type: number): void {
    this._bossUntil = Date.now() + stayOf(type) * 1000;
  }

  /** Gives its id, or 0 while the apps wouldn't show it. */
  addFish(type: number, path: ThreePoints, isRed = false): number {
    const isForMermaid = greatBossOf(this)?.type === BanCaConstants.BOSS.MERMAID && !isBoss(type);
    if (this.sea.isClosed || (isForMermaid && !hasNote(type))) return 0;
    // She turns one after the other into a note.
    if (isForMermaid) this.sea.close(NOTE);
    const fish = this.sea.add(type, isBossFish(type) ? bossFishWay(type) : alongPath(type, path));
    fish.path = path;
    fish.isRed = isRed;
    fish.isDisguised = isForMermaid || (isThrown(type) && greatBossOf(this)?.throwsFish === true);
    if (isBossFish(type)) this.admitBoss(type);
    const trace = toTrace({ id: fish.id, type, path });
    if (isRed) this.tellAll(CatchReplies.redFish, trace);
    else this.tellAll(RoomReplies.fishTrace, { fish: [trace] });
    return fish.id;
  }

  showShot(from: Seated, shot: Shot): void {
    this._lastShots.set(from, shot);
    const values = { ...shot, seat: this.seatOf(from), flag: 0 };
    for (const player of this.players) {
      if (player === from) continue;
      const isMatch = this.areInMatch(from, player);
      const money = this.balanceFor(player, from);
      player.tell(isMatch ? SideGameReplies.matchShot : RoomReplies.bulletTrace, { ...values, money });
    }
  }

  /** Pays in points during a match, and tells all. `news` gets the new balance, and whether the win is seen. */
  payWin<F extends Fields>(
    winner: Seated,
    coins: number,
    [usual, inMatch]: readonly [Message<F>, Message<F>],
    news: (money: number, isSeen: boolean) => Values<F>,
  ): void {
    const isMatch = this.areInMatch(winner);
    if (isMatch) this.match!.earn(winner, coins);
    else winner.pay(coins);
    for (const player of this.players) {
      const plays = this.areInMatch(winner, player);
      // Whoever came in the middle of the match hears of no points.
      player.tell(plays ? inMatch : usual, news(this.balanceFor(player, winner), plays || !isMatch));
    }
  }

  /** The others hear of a balance that no shot or catch tells. */
  tellOthers(player: Seated): void {
    this.tellAll(CatchReplies.money, { userId: player.id, money: this.coinsInHand(player), message: '' }, player);
  }

  tellAll<F extends Fields>(message: Message<F>, values: Values<F>, except?: Seated, code = 0): void {
    for (const player of this.players) if (player !== except) player.tell(message, values, code);
  }

  /** A player who joins during a match plays for coins. */
  areInMatch(...players: Seated[]): boolean {
    const { match } = this;
    return match !== undefined && match.isPlaying && players.every((player) => match.has(player));
  }

  /** The points, if both play for them. Only a player's own app knows that the shots under way aren't paid yet. */
  balanceFor(viewer: FishPlayer, player: Seated): number {
    const points = this.areInMatch(viewer, player) ? this.match!.scoreOf(player) : undefined;
    if (viewer === player) return points ?? player.coins;
    return points === undefined ? this.coinsInHand(player) : points - player.staked;
  }

  /** The coins that others see. In a match the shots under way cost points. */
  coinsInHand(player: Seated): number {
    return this.areInMatch(player) ? player.coins : player.coins - player.staked;
  }

  /** A boss or a formation starts again for a player who joins in the middle. */
  private _showSea(newcomer: FishPlayer): void {
    newcomer.tell(RoomReplies.fishTrace, { fish: this.sea.underWay().map(toTrace) });
    greatBossOf(this)?.showTo(newcomer);
    const { news, until = 0 } = this.formation ?? {};
    if (!news || Date.now() > until) return;
    const isLeft = (_: unknown, i: number): boolean => this.sea.get(news.fishId[i]!) !== undefined;
    const [fishId, types] = [news.fishId.filter(isLeft), news.types.filter(isLeft)];
    newcomer.tell(FormationReplies.start, { ...news, count: types.length, fishId, types });
  }

  /** What the others shoot with, and where they aim. */
  private _showGuns(newcomer: FishPlayer): void {
    for (const one of this.seated) {
      const { gunType, angle } = this._lastShots.get(one) ?? {};
      if (gunType === undefined || angle === undefined) continue;
      newcomer.tell(SkillReplies.gunTrace, { seat: this.seatOf(one), gunType, angle, x: 0, y: 0 });
    }
  }

  private _recordOf(one: Seated) {
    const { id: userID, name: nickName, level: levelUserInfo } = one;
    return { userID, nickName, money: this.coinsInHand(one), levelUserInfo, deskStation: this.seatOf(one) };
  }

  private _placeOf(player: FishPlayer) {
    const deskStation = this.seatOf(player);
    return { userID: player.id, lock: 0, deskNO: this.desk, deskStation, userState: 0, isDeskOwner: 0 };
  }

  private _others(player: FishPlayer): Seated[] {
    return this.seated.filter((one) => one !== player);
  }

  private _clearSeat(place: number): void {
    const index = this.simulated.findIndex(({ seat }) => seat === place);
    for (const { id } of index < 0 ? [] : this.simulated.splice(index, 1)) {
      this.tellAll(RoomReplies.userLeft, { userID: id });
    }
  }

  private _open(): void {
    this.sea = new Sea(this.random);
    this._bossUntil = 0;
    const names = this.random.shuffle(NAMES);
    const seats = [1, 2, 3].slice(0, this.random.between(2, 3));
    this.simulated.push(...seats.map((seat, i) => new SimulatedPlayer(this, 100 + seat, names[i]!, seat)));
  }

  private _close(): void {
    this._scene?.stop();
    this._scene = undefined;
    greatBossOf(this)?.leave();
    this.simulated.length = 0;
  }
}

function toTrace({ id, type, path: [a, b, c] }: { id: number; type: number; path: ThreePoints }) {
  return { x0: a.x, y0: a.y, x1: b.x, y1: b.y, x2: c.x, y2: c.y, type, id };
}
