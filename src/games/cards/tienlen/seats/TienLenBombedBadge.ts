import { gsap } from 'gsap';
import { Sprite, Texture } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';
import { FIRST_TWO } from '../../../../rules/cards/tienlen/shapes.ts';
import type { Cards } from '../../../../rules/cards/tienlen/shapes.ts';
import { BADGES } from '../atlases.ts';
import { TienLenBombedKind } from '../table/bombs.ts';
import { centredRow } from '../widgets/pieces.ts';
import { Rows } from '../widgets/Pool.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';
import { localPicture } from './localPicture.ts';

const WORDS: Record<number, string | undefined> = {
  [TienLenBombedKind.THREE_PAIR]: 'ba_doi_thong',
  [TienLenBombedKind.FOUR_PAIR]: 'bon_doi_thong',
  [TienLenBombedKind.FOUR_KIND]: 'tu_quy',
};

function picturesOf(kind: number, cards: Cards): Texture[] {
  const words = WORDS[kind];
  if (words) return [localPicture(words)];
  return cards.map((two) => textures(BADGES, 'hai_')[two - FIRST_TWO] ?? Texture.EMPTY);
}

/** Shows on a seat which of that player's cards a bomb has chopped. */
export class TienLenBombedBadge extends TienLenCompo {
  private readonly _pictures = new Rows(this.addChild(centredRow()), () => new Sprite());

  constructor() {
    super({ label: 'bombedBadge', eventMode: 'none' });
  }

  override show(kind: number, cards: Cards): void {
    // Pictures of another size take other places only when they are added.
    this._pictures.clear();
    this._pictures.fill(picturesOf(kind, cards), (sprite, picture) => (sprite.texture = picture));
    this.visible = true;
    gsap.fromTo(this, { alpha: 0 }, { alpha: 1, duration: 0.5, overwrite: true });
  }

  override hide(): void {
    gsap.to(this, { alpha: 0, duration: 0.5, overwrite: true, onComplete: () => this.clear() });
  }

  clear(): void {
    gsap.killTweensOf(this);
    this.visible = false;
    this._pictures.clear();
  }
}
