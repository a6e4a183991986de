import { gsap } from 'gsap';
import { Sprite, Text } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { texture, textures } from '../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import { CoinParticleEffect } from '../../../ui/particles/CoinParticleEffect.ts';
import type { CoinParticleConfig } from '../../../ui/particles/CoinParticleEffect.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import type { EntityFish } from '../fish/EntityFish.ts';
import type { BanCa } from '../room/BanCa.ts';
import { LatePay } from '../room/LatePay.ts';
import { NO_SEAT_TARGET } from '../room/places.ts';
import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';
import { RoomEffect } from './RoomEffect.ts';
import { ThunderBeam } from './ThunderBeam.ts';

const ATLAS = 'AtlasEffectsInGame';
/** Pixels a second. */
const PULL = 1200;
const STRIKE = 0.5;
const TOURNAMENT_BANNER_X = 150;

/** Light that is drawn in. */
const PARTICLE: CoinParticleConfig = {
  art: [{ framerate: 8, loop: true, textures: ['soniclight.png'] }],
  scale: { start: 0.1, end: 0.01 },
  speed: { start: -200, end: -200 },
  rotationSpeed: { min: 0, max: 360 },
  lifetime: { min: 0.5, max: 1 },
  blendMode: 'screen',
  frequency: 0.01,
  addAtBack: true,
  spawnType: 'ring',
  spawnCircle: { x: 0, y: 0, r: 100, minR: 100 },
};

interface Chained {
  fish: EntityFish;
  score: number;
}

/** Lightning that goes from a seat to one fish after another and ties them together. In the end all of them pay. */
export class EffectLightningChain extends RoomEffect {
  private readonly _chained: Chained[] = [];
  private readonly _pay: LatePay;
  private _count!: Sprite;
  private _number!: Text;
  private _light!: CoinParticleEffect;
  private _isBusy = false;
  /** So many of them are on the chain, or on their way to it. */
  private _tied = 0;

  constructor(
    room: BanCa,
    private readonly _seat: CompoBaseStation | undefined,
  ) {
    super(room);
    this.name = 'lightningChain';
    this._pay = new LatePay(_seat);
  }

  protected override build(): void {
    if (this._seat) this._showBanner(this._seat);
    if (this._seat?.compoItem) this._seat.compoItem.callBackCompleteTimer = this._end;
    // Its countdown would never end.
    this._seat?.once('destroyed', () => this.dispose());
    this._light = this.addChild(new CoinParticleEffect(PARTICLE));
    this._light.init();
    this._count = this.addChild(new Sprite({ texture: texture(ATLAS, 'BGNumFish'), anchor: 0.5, visible: false }));
    this._number = this._count.addChild(
      new Text({
        anchor: 0.5,
        style: toTextStyle({
          fontFamily: fontName('AgudaBlack'),
          fontWeight: 'bold',
          fontSize: 25,
          fill: ['#ffffff', '#ffe14a'],
          stroke: '#5a1a00',
          strokeThickness: 4,
        }),
      }),
    );
  }

  /** The fish is caught; the player's new balance is shown when the chain ends. */
  playEffect(fish: EntityFish, score: number, money: number): void {
    fish.hold();
    this._pay.add(score, money);
    this._chained.push({ fish, score });
    this.addChild(fish);
    if (!this._isBusy) this._strikeNext();
  }

  /** Every fish of the chain pays and dies. */
  onCompleteCatchAllFish(): void {
    const { displayController, layerEffect } = this.room;
    const position = this._seat?.basePosition;
    const chained = this._chained.splice(0);
    // Below what they pay.
    for (const { fish } of chained) layerEffect.addChild(fish);
    for (const { fish, score } of chained) {
      const from = { x: fish.position.x, y: fish.position.y };
      displayController.wins.effectFishDie(fish.type, from, score, position);
      if (position !== undefined) displayController.wins.effectWinCoinCatchFish(fish.type, from, score, position);
      fish.die();
    }
    this._pay.land();
    if (this._seat?.compoItem) this._seat.compoItem.callBackCompleteTimer = undefined;
    this.dispose();
  }

  override dispose(): void {
    if (this.destroyed) return;
    for (const { fish } of this._chained) fish.dispose();
    super.dispose();
  }

  /** Its time is over: it pays as soon as nothing moves any more. */
  private readonly _end = (): void => {
    // Its seat may have taken it along.
    if (!this._isBusy && !this.destroyed) this.room.after(1, () => this.onCompleteCatchAllFish(), this);
  };

  /** Beside the seat's gun. */
  private get _start(): PointData {
    if (!this._seat) return NO_SEAT_TARGET;
    const { x, y } = this._seat.position;
    return { x: x + 100, y: y + (this._seat.isAtTop ? 200 : -200) };
  }

  /** One after another: each is struck from the one before it and pulled to it. */
  private _strikeNext(): void {
    this.room.stopDelays(this);
    this._isBusy = true;
    const { fish } = this._chained[this._tied]!;
    const before = this._chained[this._tied - 1]?.fish;
    this._tied++;
    const beam = this._strike(before ? beside(before, fish, [before]) : this._start, fish, before ? STRIKE : 0);
    if (before) this.room.after(2 * STRIKE, () => this._pull(fish, before, beam), fish);
    else this.room.after(STRIKE, () => this._close(fish), fish);
  }

  private _strike(from: PointData, fish: EntityFish, seconds: number): ThunderBeam {
    const { soundController } = this.room;
    const beam = this.addChildAt(new ThunderBeam(textures(ATLAS, 'lightning'), from, fish.position, 0.25), 0);
    gsap.to(beam, { share: 1, duration: seconds, ease: 'none' });
    gsap.to(fish, { rotation: '+=6.2832', duration: 2, repeat: -1, ease: 'none' });
    fish.dress.initLightningChain();
    soundController.playChonCa();
    if (seconds) soundController.playXoetDien();
    this._count.visible = true;
    this._number.text = this._tied;
    this._count.position.copyFrom(fish.position);
    this.addChild(this._count);
    return beam;
  }

  /** Until it touches the fish before it. */
  private _pull(fish: EntityFish, before: EntityFish, beam: ThunderBeam): void {
    this.room.soundController.playKeoCa();
    const duration = Math.hypot(fish.x - before.x, fish.y - before.y) / PULL;
    gsap.to(beam, { share: 0, duration, ease: 'none' });
    gsap.to(fish.position, {
      ...beside(before, fish, [before, fish]),
      duration,
      ease: 'none',
      onUpdate: () => {
        fish.refreshInView();
        this._count.position.copyFrom(fish.position);
      },
      onComplete: () => {
        beam.destroy();
        this._close(fish);
      },
    });
  }

  private _close(fish: EntityFish): void {
    this._isBusy = false;
    fish.dress.closeLightningChain();
    this._light.playParticle(fish.position.x, fish.position.y);
    if (this._tied < this._chained.length) this._strikeNext();
    else if (!this._seat?.compoItem?.usingItem) this._end();
  }

  private _showBanner({ position, isAtTop }: CompoBaseStation): void {
    const banner = this.addChild(new Sprite({ texture: texture(ATLAS, 'lightningChainBG'), anchor: 0.5 }));
    banner.name = 'lightningChainBG';
    if (AppInfo.GameInfo.tournamentRoom) {
      // Seats at the upper and lower edge would put half of it off the stage.
      const half = banner.width / 2;
      banner.position.set(TOURNAMENT_BANNER_X, gsap.utils.clamp(half, AppInfo.appRealHeight - half, position.y));
      banner.rotation = Math.PI / 2;
      return;
    }
    const up = isAtTop ? -1 : 1;
    banner.position.set(position.x, position.y - (up * banner.height) / 1.5);
    banner.scale.y = up;
  }
}

/** The point that lies from one fish towards another by half the size of the fish in `between`. */
function beside(from: EntityFish, to: EntityFish, between: readonly EntityFish[]): PointData {
  const angle = Math.atan2(to.y - from.y, to.x - from.x);
  const reach = (side: 'width' | 'height'): number => between.reduce((sum, { movie }) => sum + movie[side] / 2, 0);
  return { x: from.x + reach('width') * Math.cos(angle), y: from.y + reach('height') * Math.sin(angle) };
}
