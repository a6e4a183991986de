import { onTestFinished, vi } from 'vitest';
import type { ConfigRecord } from '../../sandbox/config/ConfigPart.ts';
import { openTables } from '../../sandbox/games/fish/fishTables.ts';
import type { FishPlayer } from '../../sandbox/games/fish/FishPlayer.ts';
import { FishTable } from '../../sandbox/games/fish/FishTable.ts';
import type { SimulatedPlayer } from '../../sandbox/games/fish/SimulatedPlayer.ts';
import { AppInfo } from '../../src/core/AppInfo.ts';
import type { BanCa } from '../../src/games/fish/room/BanCa.ts';
import { FishEntry } from '../../src/lobby/fish/FishEntry.ts';
import type { Fields, Values } from '../../src/net/protocol/fields.ts';
import type { Message } from '../../src/net/protocol/Message.ts';
import { loadGame } from '../../src/net/resources/fishRooms.ts';
import { Spines } from '../../src/net/resources/skeletons.ts';
import { Recorder } from './Recorder.ts';

/** Lights, waves and arrows that never rest, questions into the silence of an empty sea, and the lobby after it. */
const NOISE =
  /Halo|WaveBG|btnBag\d|MyBaseArrow|Item\dEfect|mini(?:Games|TaiXiu|Slot|Poker)|\/Lobby\/|web [^D]|getSkillList|master (?:ping|coin)/i;

/** Milliseconds in which nobody has to leave the room. */
const PATIENT = { TimeOutWaitToKick: 600_000 };

const COINS = 5_000_000;

interface Entry {
  /** The room's key in the configuration. */
  room?: string;
  config?: ConfigRecord;
  seat?: number;
  coins?: number;
}

/** A visit to a fish room in which only that happens which a test orders. */
export class SeaVisit extends Recorder {
  override isLively = true;
  override isExact = true;
  override noise = NOISE;
  override shaken = 'fishRoom';

  static async open({ room = 'RoomThuong', config = PATIENT, seat = 0, coins = COINS }: Entry = {}): Promise<SeaVisit> {
    const visit = await SeaVisit.inLobby({ config });
    const { bench } = visit;
    bench.control({ do: 'scene', scene: 'empty' });
    // Skills need the flash of a skeleton, which the bench can't read.
    const has = vi.spyOn(Spines, 'has').mockReturnValue(true);
    onTestFinished(() => has.mockRestore());
    vi.spyOn(FishTable.prototype, 'freeSeat').mockReturnValueOnce(seat);
    bench.portal.wallet.set(bench.player, coins);
    // What is loaded for the first time takes longer.
    void loadGame(room);
    await visit.waitUntil(15);
    FishEntry.enter(room);
    await bench.passUntil(() => bench.screens.isGame());
    await visit.waitUntil(20);
    await visit.startHere();
    return visit;
  }

  get room(): BanCa {
    return AppInfo.gameMovie as BanCa;
  }
  get table(): FishTable {
    return openTables(this.bench.portal)[0]!;
  }
  get me(): FishPlayer {
    return this.table.players[0]!;
  }
  get other(): SimulatedPlayer {
    return this.table.simulated[0]!;
  }

  /** A fish that swims to the right at this height. */
  fish(type: number, y: number, x = 200, isRed = false): number {
    const [from, over, to] = [x, x + 700, x + 1400].map((at) => ({ x: at, y }));
    return this.table.addFish(type, [from!, over!, to!], isRed);
  }

  /** There is a fish, so that the bullet doesn't stay. */
  shootAt(x: number, y: number): void {
    this.fish(7, y, x - 100);
    this.bench.tapAt(x, y);
  }

  /** A message of the room's server. */
  async tell<F extends Fields>(message: Message<F>, values: Values<F>, seconds = 1, code = 0): Promise<void> {
    const what = JSON.stringify(values).replaceAll('"', '');
    await this.step(`the server: ${what}`, () => this.table.tellAll(message, values, undefined, code), seconds);
  }
}
