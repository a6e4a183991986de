import { CompoBase } from '../widgets/CompoBase.ts';

export type Orientation = 'horizontal' | 'vertical';

/** Keeps its children in a row or a column, whatever their sizes become. */
export class LayoutGroup extends CompoBase {
  constructor(
    public orientation: Orientation = 'vertical',
    public gap = 0,
    public padding = 0,
  ) {
    super();
    this.onRender = () => {
      if (this.visible) this.updateLayout();
    };
  }

  override get width(): number {
    this.updateLayout();
    return super.width;
  }
  override set width(value: number) {
    super.width = value;
  }
  override get height(): number {
    this.updateLayout();
    return super.height;
  }
  override set height(value: number) {
    super.height = value;
  }

  updateLayout(): void {
    const lies = this.orientation === 'horizontal';
    let place = this.padding;
    for (const child of this.children) {
      if (lies) child.x = place;
      else child.y = place;
      place += (lies ? child.width : child.height) + this.gap;
    }
  }
}
