import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { stopTweensOf } from '../../../../core/tweens.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { atlas } from '../atlases.ts';

const CARD_XS = [533, 636, 737];
const Y = { parked: -100, shown: 669 };
const DROP = { seconds: 1, stagger: 0.25 };
/** Seconds in which a card's width shrinks to 0, and in which it grows back. */
const FLIP = { out: 0.2, in: 0.3 };
export const FLIP_SECONDS = FLIP.out + FLIP.in;

const cardBack = (): Texture => texture(atlas.bonusGame, 'itemBonusHide');

/** The three cards below the board. */
export class BonusCards extends SlotCompo {
  private _cards: Sprite[] = [];
  private _border!: Sprite;

  constructor(private readonly _onTap: (index: number) => void) {
    super();
  }

  protected build(): void {
    this._cards = CARD_XS.map((x, index) => {
      const card = this.addChild(new Sprite({ anchor: 0.5, x, label: `card${index}` }));
      card.mouseclick = () => this._onTap(index);
      return card;
    });
    const border = { texture: texture(atlas.bonusGame, 'borderCard'), anchor: 0.5, y: Y.shown };
    this._border = this.addChild(new Sprite({ ...border, eventMode: 'none' }));
    this.resetPositionCard();
  }

  enableAllCard(isEnabled: boolean): void {
    for (const card of this._cards) card.interactButtonMode = isEnabled;
  }

  /** Parks the cards above the screen, face down. */
  resetPositionCard(): void {
    this.stopPulse();
    this.enableAllCard(false);
    this._border.visible = false;
    for (const card of this._cards) Object.assign(card, { y: Y.parked, texture: cardBack(), visible: false });
  }

  /** The cards drop one after another, and then pulse until the first pick. */
  effectShowCardHideStartBonus(onLanded: () => void): void {
    this._cards.forEach((card, index) => {
      card.visible = true;
      gsap.to(card, { y: Y.shown, duration: DROP.seconds, delay: index * DROP.stagger });
    });
    this.after(DROP.seconds + (CARD_XS.length - 1) * DROP.stagger, () => {
      for (const card of this._cards) gsap.to(card, { scaleX: 0.9, scaleY: 0.9, duration: 1, yoyo: true, repeat: -1 });
      onLanded();
    });
  }

  stopPulse(): void {
    for (const card of this._cards) {
      stopTweensOf(card, 'scaleX,scaleY');
      card.scale.set(1);
    }
  }

  /** Turns a card face up; the chosen one gets the frame. An unknown arrow leaves the face blank. */
  effectShowCard(index: number, arrow: number, isChosen: boolean): void {
    const card = this._cards[index];
    if (!card) return;
    this._flip(card, textures(atlas.bonusGame, 'arrowMove')[arrow - 1] ?? cardBack());
    if (!isChosen) return;
    this._border.x = card.x;
    this._border.visible = true;
    this._flip(this._border, this._border.texture);
  }

  resetAllCardHasOpened(): void {
    this._border.visible = false;
    for (const card of this._cards) this._flip(card, cardBack());
  }

  private _flip(sprite: Sprite, face: Texture): void {
    const onComplete = (): void => {
      sprite.texture = face;
      gsap.to(sprite, { scaleX: 1, duration: FLIP.in, ease: 'none' });
    };
    gsap.to(sprite, { scaleX: 0, duration: FLIP.out, ease: 'none', overwrite: 'auto', onComplete });
  }
}
