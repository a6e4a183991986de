import { Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';
import { jackpotSymbol, SlotCellBase } from '../../framework/reels/SlotCellBase.ts';
import { atlas } from '../atlases.ts';

const MOVIE_SPEED = 0.3;

export const symbolFrames = (id: number): Texture[] =>
  textures(atlas.item, id === jackpotSymbol ? 'item100Run' : `Vovarodu88Item${id}Run`);

export const symbolBackground = (id: number): Texture | undefined => textures(atlas.item, 'Vovarodu88ItemBG')[id];

/** A rolling column hands pictures from cell to cell without their symbol, so backgrounds are found by picture. */
const backgrounds = new WeakMap<Texture, Texture | undefined>();

/** A symbol on its background. The jackpot's symbol has none and keeps that of the symbol before it. */
export class ScrollItem extends SlotCellBase {
  protected readonly atlas = atlas.item;
  protected override readonly speed = 0.32;
  itemBG!: Sprite;

  protected override build(): void {
    this.itemBG = this.addChild(new Sprite({ anchor: 0.5 }));
    super.build();
  }

  protected override picturesOf(id: number): Texture[] {
    const pictures = symbolFrames(id);
    backgrounds.set(pictures[0]!, symbolBackground(id));
    return pictures;
  }

  override showPictures(pictures: Texture[]): void {
    super.showPictures(pictures);
    this.itemBG.texture = backgrounds.get(pictures[0]!) ?? this.itemBG.texture;
  }

  /** A trace of the icon stays, so that a winner can be told while it blinks. */
  hideItemWin(): void {
    this.itemIcon.alpha = 0.5;
  }

  showItemWin(): void {
    this.itemIcon.alpha = 1;
  }

  /** Loops until the next spin. */
  playMovie(): void {
    this.raise();
    this.itemIcon.loop = true;
    this.itemIcon.animationSpeed = MOVIE_SPEED;
    this.itemIcon.gotoAndPlay(0);
  }
}
