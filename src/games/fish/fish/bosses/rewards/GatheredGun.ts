import { gsap } from 'gsap';
import type { PointData } from 'pixi.js';
import { textures } from '../../../../../net/resources/Atlases.ts';
import { BanCaConstants } from '../../../../../rules/fish/BanCaConstants.ts';
import { MovieClip } from '../../../../../ui/extensions/MovieClip.ts';
import { RoomEffect } from '../../../effects/RoomEffect.ts';
import type { BanCa } from '../../../room/BanCa.ts';

export interface GunOfPieces {
  /** The boss that leaves it. */
  gun: number;
  /** Frame lists of that boss's atlas; each piece shows any of them. */
  pieces: readonly string[];
}

export const BossGunRewardPoseidon: GunOfPieces = { gun: BanCaConstants.BOSS.POSEIDON, pieces: ['EffectIceBeam'] };

export const BossGunRewardMermaid: GunOfPieces = {
  gun: BanCaConstants.BOSS.MERMAID,
  pieces: [1, 2, 3, 4, 5, 6, 7, 8].map((note) => `Note${note}Play`),
};

interface Gathering extends GunOfPieces {
  to: PointData;
  /** The winner's seat. */
  position?: number;
}

const PIECES = 50;
const GAP = 0.2;
const RADIUS = 200;

/** Pieces fly together and grow into a boss's gun, which then flies to the winner. */
export class GatheredGun extends RoomEffect {
  private _gun!: MovieClip;

  constructor(
    room: BanCa,
    private readonly _gathering: Gathering,
  ) {
    super(room);
    this.name = 'gatheredGun';
  }

  protected override build(): void {
    const { gun } = this._gathering;
    const look = { anchor: 0.5, scale: 0, animationSpeed: 0.5, autoPlay: true };
    this._gun = this.addChild(new MovieClip(textures(`AtlasGun${gun}`, `gun${gun}idle`), look));
  }

  showEffect(): void {
    this.timeline = gsap.timeline({ onComplete: () => this.dispose() });
    for (let k = 0; k < PIECES; k++) this.timeline.add(this._gather(k), GAP * k);
    const { x, y } = this._target;
    this.timeline.to(this.position, { x, y, duration: 0.8 }, '+=1');
  }

  /** Somewhere around, into the middle, and the gun is a little larger. */
  private _gather(k: number): gsap.core.Timeline {
    const { gun, pieces } = this._gathering;
    const angle = (2 * Math.PI * Math.floor(Math.random() * (PIECES + 1))) / PIECES;
    const list = pieces[Math.floor(Math.random() * pieces.length)]!;
    const look = { anchor: 0.5, scale: 0, animationSpeed: 0.5 };
    const piece = new MovieClip(textures(`AtlasBossSevenSeaFish${gun}`, list), look);
    piece.position.set(RADIUS * Math.cos(angle), RADIUS * Math.sin(angle));
    const size = k / PIECES;
    return gsap
      .timeline()
      .call(() => {
        this.addChild(piece);
        piece.play();
      })
      .to(piece.scale, { x: 1, y: 1, duration: 0.5 })
      .to(piece.position, { x: 0, y: 30, duration: 0.5 })
      .to(piece.scale, { x: 0.3, y: 0.3, duration: 0.5 }, '<')
      .call(() => piece.destroy())
      .to(this._gun.scale, { x: size, y: size, duration: 0.1, ease: 'back.out(3)' });
  }

  /** Beside the winner's gun. */
  private get _target(): PointData {
    const { to, position } = this._gathering;
    const { width, height } = this._gun.texture;
    const shifts: PointData[] = [
      { x: width / 2 + 50, y: -height / 2 },
      { x: -width / 2, y: -150 },
      { x: -width / 2, y: 0 },
      { x: 250, y: 0 },
    ];
    const shift = shifts[position ?? -1] ?? { x: 0, y: 0 };
    return { x: to.x + shift.x, y: to.y + shift.y };
  }
}
