import { gsap } from 'gsap';
import { textures } from '../../../net/resources/Atlases.ts';
import type { PathPlace, Track } from '../../../rules/fish/paths.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';

const SPREAD = 50;
const HOP = { seconds: 0.5, height: 50 };
const FLIGHT = 1;
const place: PathPlace = { x: 0, y: 0, rotation: 0 };

const rise = gsap.parseEase('power2.out');
const bounce = gsap.parseEase('expo.out');
const grow = gsap.parseEase('power1.out');
const speedUp = gsap.parseEase('power1.in');

/** One of the coins that hop out of a fish, bounce a little and fly home. */
export class WinCoin extends MovieClip {
  /** Where it comes down beside the fish. */
  private readonly _aside: number;
  private _isHigh = false;
  private _spin = 0;
  private _age = 0;

  constructor(
    index: number,
    /** The way to the balance, the same for all coins of a win. */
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
    this._isHigh = isHigh;
    this._spin = Math.PI * Math.round(Math.random() * 10 - 5);
    this.visible = true;
    this.position.set(0, 0);
    this.scale.set(0.1);
    this.rotation = 0;
    this.gotoAndPlay(frame % this.totalFrames);
  }

  /** How long it is on its way, from the fish to the balance. */
  get seconds(): number {
    return HOP.seconds + 2 * this._bounceSeconds + FLIGHT;
  }

  /** Seconds since it left the fish. One number for all that moves: a tween for each would cost much more. */
  get age(): number {
    return this._age;
  }
  set age(age: number) {
    this._age = age;
    this.visible = true;
    const flight = age - HOP.seconds - 2 * this._bounceSeconds;
    if (flight < 0) this._hop(age);
    else this._fly(Math.min(flight / FLIGHT, 1));
  }

  rest(): void {
    this.visible = false;
    this.stop();
  }

  private get _bounceSeconds(): number {
    return this._isHigh ? 0.2 : 0.1;
  }

  private _hop(age: number): void {
    const part = Math.min(age / HOP.seconds, 1);
    const height =
      part < 1
        ? HOP.height * upAndDown(part, rise)
        : (this._isHigh ? 40 : 20) * upAndDown((age - HOP.seconds) / (2 * this._bounceSeconds), bounce);
    this.position.set(this._aside * part, -height);
    this.scale.set(0.1 + 0.7 * grow(part));
  }

  private _fly(part: number): void {
    const share = speedUp(part);
    this._way.at(share, place);
    this.position.set(place.x + this._aside * (1 - share), place.y);
    this.rotation = this._spin * part;
    this.scale.set(0.8 - 0.5 * speedUp(Math.max(2 * part - 1, 0)));
  }
}

const upAndDown = (part: number, ease: (part: number) => number): number => ease(part < 0.5 ? 2 * part : 2 - 2 * part);
