import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { NumberUtils } from '../../../core/utilities/NumberUtils.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { keepClear } from '../../../ui/widgets/keepClear.ts';
import { SlotCompo } from '../framework/SlotCompo.ts';
import { atlas } from './atlases.ts';
import { game } from './game.ts';

/** A plate of a number reel. Its look is a record that is handed from plate to plate. */
export interface ReelPlate<Look> extends Container {
  look: Look;
}

const PLATE_COUNT = 12;
/** The plate that ends at the marker. */
const WIN_ROW = 3;
const SHOWN_X = 485;
const HIDDEN_X = 1280;
/** In seconds. */
const TIMES = { slide: 0.5, pause: 1, fastPass: 0.12, slowPass: 0.18, landing: 2.4 };

/** A strip of twelve plates that slides in from the right, turns to the server's result and slides out again. */
export abstract class NumberReel<Look> extends SlotCompo {
  private _plates: ReelPlate<Look>[] = [];
  private _containerItem!: Container;

  /** The height of a plate's picture. */
  protected abstract get pitch(): number;
  /** The plate comes with its x in the strip. */
  protected abstract makePlate(index: number): ReelPlate<Look>;
  protected abstract makeMarker(): Sprite;
  /** The look of a plate that enters at the top, after so many passes. */
  protected abstract fillerFor(index: number, numberRepeat: number): Look;

  protected build(): void {
    this.visible = false;
    this.addChild(keepClear(new Sprite(texture(atlas.background, 'bgScrollFreeExtra'))));
    const main = this.addChild(new Container({ eventMode: 'none' }));
    this._containerItem = main.addChild(new Container());
    this._plates = Array.from({ length: PLATE_COUNT }, (_, index) =>
      this._containerItem.addChild(this.makePlate(index)),
    );
    this._plates.forEach((plate, index) => (plate.y = index * this.pitch));
    main.addChild(this.makeMarker()).y = WIN_ROW * this.pitch;
    game().reelFilter.addFilterExtraFreeSpin(main, SHOWN_X);
  }

  /** The look of the plate at the marker. */
  get result(): Look {
    return this._plates[WIN_ROW]!.look;
  }

  /** `onReady` comes a moment after it has arrived. */
  protected slideIn(onReady: () => void): void {
    this._containerItem.y = -4 * this.pitch;
    this._plates.forEach((plate, index) => (plate.look = this.firstLookOf(index)));
    this.visible = true;
    const onComplete = (): void => void this.after(TIMES.pause, onReady);
    gsap.fromTo(this, { x: HIDDEN_X }, { x: SHOWN_X, duration: TIMES.slide, onComplete });
  }

  protected firstLookOf(index: number): Look {
    return this.fillerFor(index, 0);
  }

  /** Stops with `result` at the marker, `offset` pixels off its middle, and leaves after `restSeconds`. */
  protected turnTo(result: Look, { offset = 0, restSeconds = 1 }, onGone: () => void): void {
    const { _containerItem: strip, pitch } = this;
    const drawn = NumberUtils.randRange(20, 40);
    const repeats = drawn + (drawn % 2);
    let numberRepeat = 0;
    const onRepeat = (): void => this._shift(1, 2, ++numberRepeat);
    const pass = { ease: 'none', immediateRender: false, onRepeat };
    const slowRepeats = repeats > 30 ? 4 : 2;
    const land = (): void => {
      this._shift(WIN_ROW, WIN_ROW, 0);
      this._plates[WIN_ROW]!.look = result;
    };
    const leave = (): void => {
      this.visible = false;
      onGone();
    };
    this.keep(gsap.timeline({ onComplete: leave }))
      .to(strip, { y: -3 * pitch, duration: repeats / 100, ease: 'back.in(2)' })
      .fromTo(strip, { y: -3 * pitch }, { ...pass, y: -2 * pitch, duration: TIMES.fastPass, repeat: repeats })
      .fromTo(strip, { y: -2 * pitch }, { ...pass, y: -pitch, duration: TIMES.slowPass, repeat: slowRepeats })
      .call(land)
      .fromTo(
        strip,
        { y: -4 * pitch },
        { y: offset, duration: TIMES.landing, ease: 'power2.out', immediateRender: false },
      )
      .to(this, { x: HIDDEN_X, duration: TIMES.slide }, `+=${restSeconds}`);
  }

  /** Hands the looks `distance` plates down, and gives the first `fresh` plates new ones. */
  private _shift(distance: number, fresh: number, numberRepeat: number): void {
    for (let index = PLATE_COUNT - 1; index >= 0; index--) {
      this._plates[index]!.look =
        index < fresh ? this.fillerFor(index, numberRepeat) : this._plates[index - distance]!.look;
    }
  }
}
