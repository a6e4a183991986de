import { Container } from 'pixi.js';
import { Graphics } from '../../ui/extensions/Graphics.ts';

const GAP = 18;

/** One dot for each page; the present one is gold. */
export class PageDots extends Container {
  constructor(private readonly _total: number) {
    super({ label: 'pageDots', eventMode: 'none' });
    for (let i = 0; i < _total; i++) {
      const dot = Graphics.Circle(0, 0, 5, 0xffffff);
      dot.x = (i - (_total - 1) / 2) * GAP;
      this.addChild(dot);
    }
    this.updateIndex(0);
  }

  updateIndex(index: number): void {
    this.children.forEach((dot, i) => {
      const isShown = i === index % this._total;
      dot.tint = isShown ? 0xffd34d : 0xffffff;
      dot.alpha = isShown ? 1 : 0.55;
      dot.scale.set(isShown ? 1.25 : 1);
    });
  }
}
