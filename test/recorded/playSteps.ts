/*
 * Turns a list of steps into taps, waits and other happenings at one game's table, strictly in
 * order. Strings and numbers go to the recorder, and an object names one entry of `acts`. Several
 * acts need a second player, who sits down at the first of them and is kept in `friend` for the
 * next ones. Those acts hand their requests to the game room as if they had come from that player.
 */
import type { WebSocket } from 'ws';
import { answer } from '../../sandbox/gameServer/answer.ts';
import { ALL_ROOMS } from '../../sandbox/gameServer/chatLine.ts';
import type { Body } from '../../sandbox/gameServer/Game.ts';
import { GamePlayer } from '../../sandbox/gameServer/GamePlayer.ts';
import type { GameRoom } from '../../sandbox/gameServer/GameRoom.ts';
import { GameRooms } from '../../sandbox/gameServer/GameRooms.ts';
import { games } from '../../sandbox/games/index.ts';
import { AppInfo } from '../../src/core/AppInfo.ts';
import { BettingCommand, BettingWireKeys as Key } from '../../src/net/protocol/betting.ts';
import { JSONKeys } from '../../src/net/protocol/JSONKeys.ts';
import { RequestKeys } from '../../src/net/protocol/RequestKeys.ts';
import { silent } from '../benchParts.ts';
import type { Recorder } from './Recorder.ts';

/** What happens besides taps. */
interface Acts {
  /** To the table, where necessary with values. */
  order: string | readonly [name: string, values: Body];
  /** To the portal. */
  control: { do: string } & Body;
  /**
   * Ordered from the portal for this game, so it must come before the moment that decides the
   * outcome. What may stand here depends on the game, such as `threeFaces` or 6.
   */
  result: unknown;
  /** Another player's stake, and where it lies. */
  friend: readonly [coin: number, place: number];
  /** The same player's words to everybody, and an emotion at their seat. */
  says: string;
  shows: string;
  /** The same player goes. */
  friendLeaves: true;
  /** I have chosen another picture of mine. */
  picture: string;
  drag: readonly [name: string, dx: number, dy: number];
  /** Seconds without a network. */
  offline: number;
  enter: true;
}

/** Seconds in which all that a tap changes can be seen. */
const LOOK = 2;
/**
 * Where the pointer goes when `aim` finds no such node or no point on it.
 */
const NOWHERE = { x: 1279, y: 1 };

/** Taps, seconds that pass, or anything else that happens. The mouse goes to `over:NAME`, a finger rests on `hold:NAME`. */
export type Step = string | number | { [Name in keyof Acts]: Pick<Acts, Name> }[keyof Acts];

/** Plays a visit to a game with a table that others can sit at too. */
export async function playSteps(visit: Recorder, game: number, steps: readonly Step[]): Promise<void> {
  const { bench } = visit;
  const { portal } = bench;
  let friend: [GamePlayer, GameRoom] | undefined;

  const sitDown = (): [GamePlayer, GameRoom] => {
    const account = portal.players.create({ notes: { language: 'en' } });
    portal.wallet.set(account.id, 700_000_000);
    const player = new GamePlayer(account, silent<WebSocket>(), portal);
    const room = GameRooms.of(portal).find(games.find(({ server }) => server?.id === game)!.server!, player.id);
    room.enter(player);
    return [player, room];
  };

  // `p` is a function because the player and the room may not exist until sitDown has run, and
  // because the match is looked up when the bet is placed.
  const askAsFriend = (c: string, p: (player: GamePlayer, room: GameRoom) => Body): void => {
    const [player, room] = (friend ??= sitDown());
    answer(room, player, { c, p: p(player, room) });
  };

  const acts: { [Name in keyof Acts]: (value: Acts[Name]) => unknown } = {
    order(value) {
      const [order, values] = typeof value === 'string' ? [value] : value;
      // The values are spread first, so they cannot change the command, the game or the order.
      bench.control({ ...values, do: 'betting', game, order });
    },
    control: (order) => bench.control(order),
    result: (result) => portal.outcomes.order(String(game), result),
    friend: ([coin, place]) =>
      askAsFriend(RequestKeys.GAME, (_, { matchId }) => ({
        cmd: BettingCommand.USER_BET,
        [Key.CUOC_ID]: place,
        [Key.BET_COIN]: coin,
        [Key.MATCH_ID]: matchId,
      })),
    says: (text) =>
      askAsFriend(RequestKeys.CHAT, () => ({
        [JSONKeys.USER_ID]: ALL_ROOMS,
        [JSONKeys.NICK_NAME]: '',
        [JSONKeys.MESSAGE]: Buffer.from(text).toString('base64'),
      })),
    shows: (emotion) =>
      askAsFriend(RequestKeys.PLAY_EMOTION, ({ id }) => ({
        [JSONKeys.EMOTION_NAME]: emotion,
        [JSONKeys.USER_ID]: id,
      })),
    picture: (address) => AppInfo.updateAvatar(address),
    friendLeaves() {
      // Needs an earlier act that made the friend sit down. Clearing `friend` lets the next such
      // act bring a new player.
      const [player, room] = friend!;
      room.leave(player);
      friend = undefined;
    },
    async drag([name, dx, dy]) {
      const { x, y } = bench.pointOn(bench.find(name)!)!;
      bench.touch('pointerdown', x, y);
      await bench.pass(0.2);
      // A drag of 100 goes to 30, 60 and then 100 from where it began, with a short pause after
      // each, so the game sees a movement and not a jump.
      for (const part of [0.3, 0.6, 1]) {
        bench.touch('pointermove', x + dx * part, y + dy * part);
        await bench.pass(0.05);
      }
      bench.touch('pointerup', x + dx, y + dy);
    },
    async offline(seconds) {
      bench.goOffline();
      await bench.pass(seconds);
      bench.goOnline();
    },
    enter: () => bench.openGame(game),
  };

  const aim = (name: string, ...types: ('pointerdown' | 'pointermove' | 'pointerup')[]): void => {
    // Looked up on each call, so a finger is lifted where the node is by then, and not where it
    // was pressed.
    const node = bench.find(name);
    const { x, y } = (node && bench.pointOn(node)) ?? NOWHERE;
    for (const type of types) bench.touch(type, x, y, types.includes('pointermove') ? 'mouse' : 'touch');
  };
  const touchOrPoint = async (way: string, name: string): Promise<void> => {
    if (way === 'over') return visit.step(`the mouse is on ${name}`, () => aim(name, 'pointermove'), LOOK);
    await visit.step(`a finger rests on ${name}`, () => aim(name, 'pointerdown'), LOOK);
    await visit.step('and is lifted', () => aim(name, 'pointerup'), LOOK);
  };

  for (const step of steps) {
    if (typeof step === 'number') await visit.watch(step);
    else if (typeof step === 'string') {
      for (const name of step.split(' ')) {
        // What is closed has been read.
        if (name.startsWith('btnClose')) await visit.watch(1);
        // `over:boxId2` gives the way `over` and the target `boxId2`. A plain name has no target
        // and is tapped.
        const [way, target] = name.split(':') as [string, string?];
        if (target) await touchOrPoint(way, target);
        else await visit.tap(name, LOOK);
      }
    } else {
      // A step names one act, so only the first entry is taken. The cast is there because the type
      // of the value cannot be tied to the name.
      const [[name, value]] = Object.entries(step) as [[keyof Acts, never]];
      await visit.step(JSON.stringify(step), () => acts[name](value));
    }
  }
}
