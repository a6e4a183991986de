import { EventEmitter } from 'node:events';
import { gsap } from 'gsap';
import { Texture, Ticker } from 'pixi.js';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { WebSocket } from 'ws';
import { mergeConfig } from '../../../../sandbox/config/ConfigPart.ts';
import { fishGameConfig } from '../../../../sandbox/games/fish/config/index.ts';
import { fishRooms } from '../../../../sandbox/games/fish/fishRooms.ts';
import { fishSocket } from '../../../../sandbox/games/fish/fishSocket.ts';
import { chooseScene } from '../../../../sandbox/games/fish/fishTables.ts';
import { bagOf } from '../../../../sandbox/games/fish/items/stock.ts';
import { digestOf } from '../../../../sandbox/master/masterSocket.ts';
import type { Player } from '../../../../sandbox/Players.ts';
import { Portal } from '../../../../sandbox/Portal.ts';
import { Random } from '../../../../sandbox/Random.ts';
import { AppInfo } from '../../../core/AppInfo.ts';
import { EnterFrameInfo } from '../../../core/frames.ts';
import { MasterRequests } from '../../../net/protocol/masterMessages.ts';
import { Atlas } from '../../../net/resources/Atlases.ts';
import { Spines } from '../../../net/resources/skeletons.ts';
import type { OutgoingMessage } from '../../../net/sockets/Connection.ts';
import { createTestRoom } from '../../../../test/fishRoom/createTestRoom.ts';
import type { BanCa } from './BanCa.ts';

vi.mock('../../../../sandbox/master/dizurera.ts', () => ({ dizurera: 0 }));

const FRAME = 50;
/** The latency of a message, in milliseconds. */
const WAY = 60;
const SKILLS = [1, 2, 3, 6, 7, 8, 9];
/** Guns, skills and seconds of something; the others are thrown. */
const ITEMS = [1, 2, 4, 5, 6, 7, 8, 9, 10, 11, 14, 15, 16, 17];

/** A connection to the fish server of the local portal. */
class Line extends EventEmitter {
  /** In the order in which they arrive. */
  private readonly _underWay: { at: number; arrive: () => void }[] = [];

  constructor(private readonly _room: BanCa) {
    super();
  }

  tell(message: OutgoingMessage): void {
    const bytes = Buffer.from((message as DataView).buffer as ArrayBuffer);
    this._post(() => this.emit('message', bytes));
  }

  send({ buffer }: Uint8Array): void {
    this._post(() => this._room.receiveController.handleMessage(new DataView(buffer)));
  }

  deliver(): void {
    while (this._underWay[0] && this._underWay[0].at <= Date.now()) this._underWay.shift()!.arrive();
  }

  /** What is still under way gets lost. */
  cut(): void {
    this._underWay.length = 0;
    this.emit('close');
  }

  private _post(arrive: () => void): void {
    this._underWay.push({ at: Date.now() + WAY, arrive });
  }
}

/** Spies would remember each of the many calls. */
const chance = Math.random;
/** Frames since the first visit. */
let frame = 0;
let portal: Portal;
let random: Random;
let me: Player;
let line: Line;

beforeEach(() => {
  const toFake = ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date', 'performance'] as const;
  vi.useFakeTimers({ toFake: [...toFake], now: 0 });
  // Only `pass` moves anything.
  gsap.ticker.remove(gsap.updateRoot);
  gsap.ticker.fps(1);
  random = new Random(7);
  Math.random = () => random.next();
  portal = new Portal(7);
  me = portal.players.create();
  portal.wallet.set(me.id, 1_000_000);
  const frames = Array.from({ length: 12 }, () => Texture.WHITE);
  const atlas = {
    frames: Object.assign(new Map<string, Texture>(), { get: () => Texture.WHITE }),
    lists: Object.assign(new Map<string, Texture[]>(), { get: () => frames }),
  };
  Object.assign(Atlas, { get: () => atlas, has: () => true });
  vi.spyOn(Spines, 'has').mockReturnValue(true);
});
afterEach(() => {
  vi.useRealTimers();
  gsap.ticker.add(gsap.updateRoot);
  gsap.ticker.fps(240);
  Math.random = chance;
});

function pass(seconds: number, onFrame?: () => void): void {
  for (const end = frame + (seconds * 1000) / FRAME; frame < end;) {
    const now = ++frame * FRAME;
    vi.advanceTimersByTime(FRAME);
    line.deliver();
    gsap.updateRoot(now / 1000);
    for (const run of EnterFrameInfo.listEnterFrameFunc.slice()) run();
    Ticker.shared.update(now);
    onFrame?.();
  }
}

function enter(scene: string): BanCa {
  const played = {
    IsEnableGunSkill: true,
    TimeOutWaitToKick: 1e9,
    TimeOutViewOut: 1e9,
    GameSettingConfig: { listSetting: {} },
    MessagesConfig: {},
    ListTextConfig: {},
  };
  const config = mergeConfig([{ ...fishRooms }, fishGameConfig, played], portal.addresses);
  AppInfo.MyInfo.myListItem = bagOf(me, 'en');
  const { room } = createTestRoom({ players: 0, config });
  AppInfo.MyInfo.userID = me.id;
  line = new Line(room);
  room.socketController.sendMessage = (message) => line.tell(message);
  chooseScene(portal, scene);
  fishSocket(line as unknown as WebSocket, portal);
  const login = { nameId: 1001, userId: me.id, unused1: 0, unused2: 0, digest: digestOf(me) };
  line.tell(MasterRequests.fishLogin.encode(login));
  pass(1);
  return room;
}

/** A finger that shoots at fish, and now and then does something else. */
function fidget(room: BanCa): void {
  const { displayController, gameBoard, requestController, inputGate, seats } = room;
  const seat = seats.myBaseStation!;
  const dice = random.next();
  const fish = gameBoard.listFish.filter(({ visible }) => visible);
  if (inputGate.isClosed || !fish.length) return;
  const target = random.pick(fish);
  if (dice < 0.08) {
    displayController.firing.onMouseUpToStopFire();
    const getLocalPosition = (_: unknown, point: { set(x: number, y: number): void }): void =>
      point.set(target.stageX, target.stageY);
    displayController.firing.onMouseDownLayerFish({ getLocalPosition } as never);
  } else if (dice < 0.09) displayController.firing.onMouseUpToStopFire();
  else if (dice < 0.095) seat.changeGun(random.between(0, 4));
  else if (dice < 0.1) requestController.userActiveSkill(random.pick(SKILLS));
  else if (dice < 0.103) requestController.userUseItem(random.pick(ITEMS));
  else if (dice < 0.106) displayController.lockChoice.onMousecClickToClock(target, true);
  else if (dice < 0.11) seat.onCancelLockFish();
}

/** The shown balance and the wallet; bullets still in flight are charged when they hit. */
function balances({ gameBoard, seats }: BanCa): number[] {
  const flying = gameBoard.listBullet.filter(({ isMe }) => isMe).reduce((sum, { stake }) => sum + stake, 0);
  return [seats.myBaseStation!.coin + flying, portal.wallet.balance(me.id)];
}

/** Seconds pass until the last coins have landed, or a match is over. */
function rest(room: BanCa): void {
  room.displayController.firing.onMouseUpToStopFire();
  for (let waited = 0; waited < 60; waited++) {
    pass(1);
    const [seen, real] = balances(room);
    if (seen === real && !room.seats.myBaseStation!.state.isInMatch) return;
  }
}

const SCENES = ['default', 'boss-33', 'catch-red', 'bonus-match', 'skills', 'catch-gifts'];

test('the shown balance matches the wallet whatever the player does, and a visit leaves nothing behind', () => {
  const listeners: string[] = [];
  vi.stubGlobal('addEventListener', (name: string) => listeners.push(name));
  vi.stubGlobal('removeEventListener', (name: string) => {
    if (listeners.includes(name)) listeners.splice(listeners.indexOf(name), 1);
  });
  for (const scene of SCENES) {
    const room = enter(scene);
    pass(random.between(15, 40), () => fidget(room));
    rest(room);
    const [seen, real] = balances(room);
    expect(seen, scene).toBe(real);
    // Then the connection breaks in the middle of it.
    pass(5, () => fidget(room));
    line.cut();
    room.dispose();
    const { listEnterFrameFunc } = EnterFrameInfo;
    expect([gsap.globalTimeline.getChildren(), listEnterFrameFunc, listeners], scene).toEqual([[], [], []]);
    // One clock for all movies stays.
    expect(Ticker.shared.count).toBeLessThanOrEqual(1);
  }
  expect(portal.unknown).toEqual([]);
});
