import { AppInfo } from '../../../core/AppInfo.ts';
import type { LuckyBox } from '../../../net/protocol/fish/luckyBoxField.ts';
import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';
import { LuckyBoxGame } from '../sidegames/box/LuckyBoxGame.ts';
import { CollectChestGame } from '../sidegames/collect/CollectChestGame.ts';
import { CollectCoinGame } from '../sidegames/collect/CollectCoinGame.ts';
import { CollectGame } from '../sidegames/collect/CollectGame.ts';
import type { CollectAnswer, CollectStart } from '../sidegames/collect/CollectGame.ts';
import { CollectShellGame } from '../sidegames/collect/CollectShellGame.ts';
import { CompoCollectMiniGame, FLIGHT } from '../sidegames/collect/CompoCollectMiniGame.ts';
import { CompoLuckySpin } from '../sidegames/CompoLuckySpin.ts';
import type { LuckySpin } from '../sidegames/CompoLuckySpin.ts';
import { FishAreaMatch } from '../sidegames/match/FishAreaMatch.ts';
import type { MatchEnd, MatchStart } from '../sidegames/match/FishAreaMatch.ts';
import type { RoomGame } from '../sidegames/RoomGame.ts';
import type { BanCa } from './BanCa.ts';

/** What a player has collected for the next game. */
interface Collected {
  userId: number;
  count: number;
  coins: number;
  needed: number;
}

const BOX = 2;
/** By the server's numbers; all others are the tower of shells. */
const collectGames: Partial<Record<number, new (room: BanCa, start: CollectStart) => CollectGame>> = {
  1: CollectCoinGame,
  3: CollectChestGame,
};

/** Games that the server opens inside the room: at most one at a time, and a wheel beside it. */
export class SideGames {
  currentMiniGame?: RoomGame;
  private _wheel?: CompoLuckySpin;
  private readonly _gauges = new WeakMap<CompoBaseStation, CompoCollectMiniGame>();

  constructor(private readonly _room: BanCa) {}

  /** A new game ends the one before. */
  openSideGame(game: RoomGame, layer = this._room.layerEffect): void {
    this.currentMiniGame?.dispose();
    this.currentMiniGame = game;
    this._room.displayController.firing.onMouseUpToStopFire();
    this._room.seats.myBaseStation?.compoItem?.close();
    layer.addChild(game);
    game.init();
    game.showEffect();
  }

  /** Every game calls this at its end. */
  forget(game: RoomGame): void {
    if (this.currentMiniGame === game) this.currentMiniGame = undefined;
  }

  /** While one wheel is there, no other comes. */
  addCompoLuckySpin(spin: LuckySpin): void {
    if (this._wheel) return;
    this._wheel = new CompoLuckySpin(this._room, spin, () => (this._wheel = undefined));
    this._room.layerEffect.addChild(this._wheel);
    this._wheel.init();
    this._wheel.show();
  }

  addBonusGame(game: LuckyBox): void {
    if (game.kind === BOX) this.openSideGame(new LuckyBoxGame(this._room, game));
  }

  showResultMiniGame(choice: number, box: number): void {
    if (this.currentMiniGame instanceof LuckyBoxGame) this.currentMiniGame.showResult(choice, box);
  }

  updateCollectMiniGame({ userId, count, coins, needed }: Collected): void {
    const seat = this._room.seats.getUserSeatByUserID(userId);
    if (seat) this._gaugeOf(seat).updateValueCollect(count, coins, needed);
  }

  /** The game opens when its player's gauge has burst. */
  addCollectGame(userId: number, kind: number, start: CollectStart): void {
    this._room.displayController.firing.onMouseUpToStopFire();
    const seat = this._room.seats.getUserSeatByUserID(userId);
    if (!seat) return;
    const gauge = this._gaugeOf(seat);
    gauge.updateValueCollect(1, start.point, 1);
    gauge.showEffect();
    this._room.after(FLIGHT, () => this.startBonusGame(seat, kind, start), seat);
  }

  startBonusGame(seat: CompoBaseStation, kind: number, start: CollectStart): void {
    const gauge = this._gaugeOf(seat);
    gauge.goHome();
    gauge.updateValueCollect(0, 0, 1);
    const Game = collectGames[kind] ?? CollectShellGame;
    this.openSideGame(new Game(this._room, start), AppInfo.preLoader.layerComponent);
  }

  onChoiceItemBonusGame(answer: CollectAnswer): void {
    if (this.currentMiniGame instanceof CollectGame) this.currentMiniGame.openItemChoice(answer);
  }

  /** The server may leave out what is as usual. */
  startTransferScreenForFishArea({ award, startScore, timeReady, timePlay, players }: MatchStart): void {
    const match = {
      award: award || 40_000,
      startScore: startScore || 100_000,
      timeReady: timeReady || 15_000,
      timePlay: timePlay || 10_000,
      players,
    };
    this.openSideGame(new FishAreaMatch(this._room, match));
  }

  endMatch(result: MatchEnd): void {
    if (this.currentMiniGame instanceof FishAreaMatch) this.currentMiniGame.showResult(result);
  }

  dispose(): void {
    this.currentMiniGame?.dispose();
    this._wheel?.dispose();
  }

  /** It goes with its seat. */
  private _gaugeOf(seat: CompoBaseStation): CompoCollectMiniGame {
    const known = this._gauges.get(seat);
    if (known) return known;
    const gauge = this._room.layerEffect.addChildAt(new CompoCollectMiniGame(), 0);
    seat.once('destroyed', () => gauge.destroy({ children: true }));
    this._gauges.set(seat, gauge);
    return gauge;
  }
}
