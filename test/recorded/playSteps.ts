import type { WebSocket } from 'ws';
import { answer } from '../../sandbox/gameServer/answer.ts';
import type { Body } from '../../sandbox/gameServer/Game.ts';
import { GamePlayer } from '../../sandbox/gameServer/GamePlayer.ts';
import type { GameRoom } from '../../sandbox/gameServer/GameRoom.ts';
import { GameRooms } from '../../sandbox/gameServer/GameRooms.ts';
import { games } from '../../sandbox/games/index.ts';
import type { SocketName } from '../../sandbox/sockets/index.ts';
import { BettingCommand, BettingWireKeys as Key } from '../../src/net/protocol/betting.ts';
import { RequestKeys } from '../../src/net/protocol/RequestKeys.ts';
import type { Recorder } from './Recorder.ts';

type Place = readonly [name: string, dx: number, dy: number];

/** What happens besides taps, by the name of the step's only or first key. */
interface Acts {
  /** To the table, where necessary with values. */
  order: string | readonly [name: string, values: Body];
  /** To the portal. */
  control: { do: string } & Body;
  result: unknown;
  /** Another player's stake, and where it lies. */
  friend: readonly [coin: number, place: number, more?: Body];
  /** A message from the game's server. */
  push: Body;
  cut: SocketName;
  drag: Place;
  /** Seconds for which a finger lies on an object. */
  hold: readonly [name: string, seconds: number];
  /** Seconds without a network, or in another app. */
  offline: number;
  asleep: number;
  enter: true;
}
type Act = { [Name in keyof Acts]: Pick<Acts, Name> }[keyof Acts];

/** Taps, seconds that pass, or anything else that happens. */
export type Step = string | number | Act;

/** Plays a visit to a game with a table that others can sit at too. */
export async function playSteps(visit: Recorder, game: number, steps: readonly Step[]): Promise<void> {
  const { bench } = visit;
  const room = (userId: number): GameRoom =>
    GameRooms.of(bench.portal).find(games.find((one) => one.server?.id === game)!.server!, userId);
  let friend: GamePlayer | undefined;

  const sitDown = (): GamePlayer => {
    const { portal } = bench;
    const account = portal.players.create({ notes: { language: 'en' } });
    portal.wallet.set(account.id, 700_000_000);
    const player = new GamePlayer(account, { send() {} } as unknown as WebSocket, portal);
    room(player.id).enter(player);
    return player;
  };
  const act = async (step: Act): Promise<void> => {
    if ('order' in step) {
      const [order, values] = typeof step.order === 'string' ? [step.order] : step.order;
      bench.control({ ...values, do: 'betting', game, order });
    }
    if ('control' in step) bench.control(step.control);
    if ('result' in step) bench.portal.outcomes.order(String(game), step.result);
    if ('push' in step) room(bench.player).broadcast(Number(step.push['cmd']), step.push);
    if ('friend' in step) {
      const [coin, place, more] = step.friend;
      friend ??= sitDown();
      const { matchId } = room(friend.id);
      const bet = { [Key.CUOC_ID]: place, [Key.BET_COIN]: coin, [Key.MATCH_ID]: matchId };
      answer(room(friend.id), friend, { c: RequestKeys.GAME, p: { cmd: BettingCommand.USER_BET, ...bet, ...more } });
    }
    if ('cut' in step) bench.control({ do: 'cut', server: step.cut });
    if ('offline' in step) {
      bench.goOffline();
      await bench.pass(step.offline);
      bench.goOnline();
    }
    if ('asleep' in step) await bench.sleep(step.asleep);
    if ('drag' in step || 'hold' in step) {
      const [name, dx = 0, dy = 0] = 'drag' in step ? step.drag : [step.hold[0]];
      const node = bench.find(name)!;
      const { x, y } = bench.pointOn(node)!;
      bench.touch('pointerdown', x, y);
      await bench.pass('hold' in step ? step.hold[1] : 0.2);
      for (const part of dx || dy ? [0.3, 0.6, 1] : []) {
        bench.touch('pointermove', x + dx * part, y + dy * part);
        await bench.pass(0.05);
      }
      bench.touch('pointerup', x + dx, y + dy);
    }
    if ('enter' in step) await bench.openGame(game);
  };

  for (const step of steps) {
    if (typeof step === 'number') await visit.watch(step);
    else if (typeof step === 'string') for (const name of step.split(' ')) await visit.tap(name);
    else await visit.step(JSON.stringify(step), () => act(step));
  }
}
