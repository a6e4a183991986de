import { gsap } from 'gsap';
import { formationSeconds } from '../../../rules/fish/formations/planFormation.ts';
import type { Swimmer } from '../../../rules/fish/formations/Swimmer.ts';
import { isSkeletonType } from '../fish/SkeletonMovie.ts';
import type { BanCa } from '../room/BanCa.ts';
import { EntityCaTran } from './EntityCaTran.ts';
import { EntityCaTranSpine } from './EntityCaTranSpine.ts';

/** Fish that swim as one pattern, all moved by one tween. */
export class CaTranBase {
  /** Seconds since the start. */
  clock = 0;
  private readonly _fish: EntityCaTran[];
  private readonly _run: gsap.core.Tween;

  constructor(
    private readonly _room: BanCa,
    swimmers: readonly Swimmer[],
  ) {
    this._fish = swimmers.map((swimmer) => {
      const fish = new (isSkeletonType(swimmer.type) ? EntityCaTranSpine : EntityCaTran)(_room, swimmer);
      fish.init();
      fish.enterWater();
      return fish;
    });
    _room.gameBoard.listFish.push(...this._fish);
    const seconds = formationSeconds(swimmers);
    this._run = gsap.to(this, {
      clock: seconds,
      duration: seconds,
      ease: 'none',
      onUpdate: () => this._move(),
      onComplete: () => this.dispose(),
    });
  }

  /** Leaves the fish where they are, for a boss that takes them. */
  stopForBossRun(): void {
    this._run.kill();
  }

  /** Fish that are dying end by themselves. */
  dispose(): void {
    this._run.kill();
    for (const fish of this._fish) if (!fish.hasDie) fish.dispose();
    this._fish.length = 0;
    const { gameBoard } = this._room;
    if (gameBoard.currentCaTran === this) gameBoard.currentCaTran = undefined;
  }

  private _move(): void {
    for (const fish of this._fish) fish.moveTo(this.clock);
  }
}
