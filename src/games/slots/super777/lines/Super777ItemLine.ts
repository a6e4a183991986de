import { Container, Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';
import { atlas } from '../atlases.ts';

/** The y of each line's picture, from its button. */
const PICTURE_Y = [10, 20, 10, 10, -200];

/** A line's button and picture. The picture shows while the pointer is over the button or the game asks for it. */
export class Super777ItemLine extends Container {
  private readonly _btnItemWin: Sprite;
  private readonly _itemLineWin: Sprite;
  private _isHovered = false;
  private _isAsked = false;

  /** `idLine` counts from 0. */
  constructor(
    readonly idLine: number,
    onTap: () => void,
  ) {
    super();
    const own = (list: Texture[]): Texture => list[idLine] ?? list[0]!;
    const picture = { texture: own(textures(atlas.line, 'itemLine')), x: 5, y: PICTURE_Y[idLine]!, visible: false };
    this._itemLineWin = this.addChild(new Sprite({ ...picture, label: `itemLine${idLine + 1}`, eventMode: 'none' }));
    this._btnItemWin = new Sprite({ texture: own(textures(atlas.button, 'BtnLine')), label: `btnLine${idLine + 1}` });
    this.addChild(this._btnItemWin);
    this._btnItemWin.mouseclick = onTap;
    this._btnItemWin.pointerOver(({ pointerType }) => this._show(pointerType !== 'touch', this._isAsked));
    this._btnItemWin.pointerOut(() => this._show(false, this._isAsked));
    this.enableItem(true);
  }

  enableItem(enabled: boolean): void {
    this._btnItemWin.interactButtonMode = enabled;
    // A disabled button gets no pointer-out event.
    if (!enabled) this._show(false, this._isAsked);
  }

  showItemWin(): void {
    this._show(this._isHovered, true);
  }

  hideItemWin(): void {
    this._show(this._isHovered, false);
  }

  private _show(isHovered: boolean, isAsked: boolean): void {
    [this._isHovered, this._isAsked] = [isHovered, isAsked];
    this._itemLineWin.visible = isHovered || isAsked;
  }
}
