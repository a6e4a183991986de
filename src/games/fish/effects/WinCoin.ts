import { gsap } from 'gsap';
import { textures } from '../../../net/resources/Atlases.ts';
import type { PathPlace, Track } from '../../../rules/fish/paths.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';

const SPREAD = 50;
const HOP = { seconds: 0.5, height: 50 };
const BOUNCE = { seconds: 0.1, height: 20 };
const BOSS_BOUNCE = { seconds: 0.2, height: 40 };
const BOUNCE_LEGS = 3;
/** `back` is the share of it that leads back to the fish. */
const FLIGHT = { seconds: 1, back: 0.1 };
const place: PathPlace = { x: 0, y: 0, rotation: 0 };

const bounceEase = gsap.parseEase('expo.out');
const hopScale = gsap.utils.interpolate([0.1, 0.1, 0.5, 0.7]);
const flightScale = gsap.utils.interpolate([0.8, 0.8, 0.8, 0.8, 0.3]);

/** One of the coins that hop out of a fish, bounce a little and fly home. */
export class WinCoin extends MovieClip {
  /** Where it comes down beside the fish. */
  private readonly _aside: number;
  private _bounce = BOUNCE;
  private _spin = 0;
  private _age = 0;

  constructor(
    index: number,
    /** The path to the balance, shared by all coins of a win. */
    private readonly _way: Track,
  ) {
    super(textures('AtlasBanCaGeneral', 'CoinWin'));
    this._aside = (index % 2 ? 1 : -1) * Math.random() * SPREAD;
    this.anchor.set(0.5);
    this.animationSpeed = 1 / 6;
    this.visible = false;
  }

  /** The coins of a boss bounce higher. */
  appear(frame: number, isHigh = false): void {
    this._bounce = isHigh ? BOSS_BOUNCE : BOUNCE;
    this._spin = Math.PI * Math.round(Math.random() * 10 - 5);
    this.visible = true;
    this.position.set(0, 0);
    this.scale.set(0.1);
    this.rotation = 0;
    this.gotoAndPlay(frame % this.totalFrames);
  }

  /** How long it is on its way, from the fish to the balance. */
  get seconds(): number {
    return HOP.seconds + BOUNCE_LEGS * this._bounce.seconds + FLIGHT.seconds;
  }

  /** Seconds since it left the fish. All motion is computed from this, which is much cheaper than separate tweens. */
  get age(): number {
    return this._age;
  }
  set age(age: number) {
    this._age = age;
    this.visible = true;
    const bouncing = age - HOP.seconds;
    const flying = bouncing - BOUNCE_LEGS * this._bounce.seconds;
    if (bouncing < 0) this._hop(age / HOP.seconds);
    else if (flying < 0) this._rebound(bouncing / this._bounce.seconds);
    else this._fly(Math.min(flying / FLIGHT.seconds, 1));
  }

  rest(): void {
    this.visible = false;
    this.stop();
  }

  /** In thirds: aside, up and down again. */
  private _hop(part: number): void {
    const jump = Math.max(1.5 * part - 0.5, 0);
    this.position.set(this._aside * Math.min(3 * part, 1), -HOP.height * 4 * jump * (1 - jump));
    this.scale.set(hopScale(part));
  }

  /** Up on the even legs, back on the odd ones. */
  private _rebound(legs: number): void {
    const part = legs % 2;
    this.position.set(this._aside, -this._bounce.height * bounceEase(part < 1 ? part : 2 - part));
    this.scale.set(hopScale(1));
  }

  /** From the top of its bounce back over the fish, and from there along the way of all coins. */
  private _fly(part: number): void {
    this.rotation = this._spin * part;
    if (part < FLIGHT.back) {
      const left = 1 - part / FLIGHT.back;
      this.position.set(this._aside * left, -this._bounce.height * left);
    } else {
      this._way.at((part - FLIGHT.back) / (1 - FLIGHT.back), place);
      this.position.set(place.x, place.y);
    }
    this.scale.set(flightScale(part));
  }
}
