import { gsap } from 'gsap';
import { messageText } from '../../../../core/texts.ts';
import { MovieNumberScatter } from '../../framework/freespins/MovieNumberScatter.ts';
import { MoviePlusFree } from '../../framework/freespins/MoviePlusFree.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { extraSpinsLook } from '../scatters/ExtraSpins.ts';
import { ItemEffectScatter } from '../scatters/ItemEffectScatter.ts';
import { symbols } from '../symbols.ts';
import { BannerReels } from './BannerReels.ts';

const wildReels = [9, 10, 11, 12, 1, 1, 1, 1, 6, 9, 7, 1, 1, 1, 1, 1, 8, 9, 4, 5];
const scatterReels = [9, 10, 11, 12, 2, 4, 5, 6, 7, 8, 2, 3, 2, 4, 5, 6, 7, 8, 9, 10];
const litReels = [1, 2, 3];
const freeSpins = 3;

/** Scatters bring free spins. */
export class BannerSecond extends BannerReels {
  protected readonly description = messageText('txtDescBanner2');
  private readonly _lights: ItemEffectScatter[] = [];
  private readonly _plusses: MoviePlusFree[] = [];
  private _counter!: MovieNumberScatter;
  private _steps: Delay[] = [];

  protected override build(): void {
    super.build();
    const { plus: plusFrames, counter } = extraSpinsLook();
    for (const reel of litReels) {
      const light = this.reels.addChild(new ItemEffectScatter());
      light.scale.set(0.68);
      light.position.set(92 + 101 * reel, 155);
      this._lights.push(light);
    }
    scatterReels.forEach((symbol, index) => {
      if (symbol !== symbols.scatter) return;
      const plus = this.reels.addChild(new MoviePlusFree(plusFrames));
      plus.position.copyFrom(this.cells[index]!);
      this._plusses.push(plus);
    });
    this._counter = this.reels.addChild(new MovieNumberScatter(counter));
    this._counter.position.set(294, 150);
    this._counter.init();
    this.rest();
  }

  play(): void {
    this.rest();
    this._lights.forEach((light, index) => this.in(0.1 * index, () => light.flash()));
    this.in(2.4, () => void gsap.to(this.reels, { alpha: 0, duration: 0.2, ease: 'none' }));
    this.in(2.6, () => {
      this.showSymbols(scatterReels);
      gsap.to(this.reels, { alpha: 1, duration: 0.2, ease: 'none' });
    });
    this.in(3.2, () => {
      this.cells.forEach((cell, index) => {
        if (scatterReels[index] === symbols.scatter) cell.gotoAndPlay(0);
      });
      for (const plus of this._plusses) plus.playMovie();
    });
    this.in(4.4, () => this._counter.show(freeSpins));
  }

  private in(seconds: number, step: () => void): void {
    this._steps.push(this.after(seconds, step));
  }

  rest(): void {
    for (const step of this._steps.splice(0)) step.kill();
    gsap.killTweensOf(this.reels);
    this.reels.alpha = 1;
    for (const node of [...this._lights, ...this._plusses, this._counter]) node.visible = false;
    this.showSymbols(wildReels);
  }
}
