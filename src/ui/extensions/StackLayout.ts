import './display.ts';
import { Container } from 'pixi.js';

/** A row or a column whose steps are those of the child before, or of a fixed size. */
export class StackLayout extends Container {
  spaceChild = 0;
  widthChild = 0;
  heightChild = 0;
  useReverse = false;

  constructor(public isHorizontal = false) {
    super();
  }

  drawChild(): void {
    const [axis, size, fixed] = this.isHorizontal
      ? (['x', 'width', this.widthChild] as const)
      : (['y', 'height', this.heightChild] as const);
    let place = 0;
    this.children.forEach((child, index) => {
      const before = this.useReverse ? child : this.children[index - 1];
      const step = (fixed || (before?.[size] ?? 0)) + this.spaceChild;
      place += this.useReverse ? -step : index > 0 || fixed ? step : this.spaceChild;
      child.position.set(this.isHorizontal ? place : 0, this.isHorizontal ? 0 : place);
      place = child[axis];
    });
  }
}
