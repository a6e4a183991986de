/*
 * Draws what surrounds the reels of the slot and switches it from the default look to the second
 * skin. The order of the children decides what covers what: the picture lies at the bottom, then
 * `content`, which the panel fills, then the title, the jackpot box and the match number. Bets and
 * amounts are only passed on to the jackpot box.
 */
import { Container } from 'pixi.js';
import { miniFont, miniText, ownTexture } from '../MiniGameResources.ts';
import { GOLD, label, mirroredHalves, restyle } from '../shared/looks.ts';
import { MiniCompo } from '../shared/MiniCompo.ts';
import { MiniJackpotBox } from '../shared/MiniJackpotBox.ts';
import { slotTexture } from './MiniSlotTables.ts';

const TITLE_OUTLINE = { fill: 0x7b0458, stroke: 0x7b0458, strokeThickness: 8 };
const TITLE_GLOW = { dropShadow: true, dropShadowColor: 0xff5fd2, dropShadowBlur: 10, dropShadowDistance: 0 };

/** The panel's frame with its title, the match number and the jackpot box. */
export class MiniSlotBackground extends MiniCompo {
  /** For the reels: above the picture, and under the jackpot box and the match number, which overlap their frame. */
  readonly content = new Container();

  private _picture = mirroredHalves(ownTexture('bgSlot'));
  /**
   * The title is two equal texts at one place: a thick outline below and the gradient letters
   * above it. Whatever moves or restyles one must do the same to the other, or the outline shows
   * beside the letters.
   */
  private readonly _titleOutline = label(miniText('key_mini_slot'), { fontSize: 30, ...TITLE_OUTLINE });
  private readonly _title = label(miniText('key_mini_slot'), { fontSize: 30, fill: GOLD });
  private readonly _jackpot = new MiniJackpotBox(ownTexture('bgSlotJackpot'), 28);
  private readonly _match = label('', { fontSize: 17, fill: 0xd9c2ff }, 178, -5);
  private _isSkinOmbrel = false;

  constructor() {
    super();
    this.addChild(this._picture, this.content, this._titleOutline, this._title, this._jackpot, this._match);
    this._placeTitle(0);
    this._jackpot.position.set(-70, -168);
    // Gives the two ends of the sweep, each lying one `light` beyond the box's edge. For x 0,
    // width 200 and light 30 they are -130 and 130.
    this._jackpot.startSweep(({ x, width }, light) => [x - width / 2 - light, x + width / 2 + light]);
  }

  get size(): { width: number; height: number } {
    return this._picture.getSize();
  }

  /** The default skin writes the number downwards. Without an id the label is empty. */
  updateMatch(id?: number): void {
    // In the default skin id 42 becomes `#`, `4` and `2` on three lines, where each digit has a
    // space before it. The other skin keeps `#42` on one line.
    const text = id === undefined ? '' : `#${id}`;
    this._match.text = this._isSkinOmbrel ? text : text.split('').join('\n ');
  }

  updateCoinTypeJackpot(thresholds: number[]): void {
    this._jackpot.updateTierBets(thresholds);
  }

  updateCoinJackpot(amounts: number[], bet: number): void {
    this._jackpot.updateAmounts(amounts, bet);
  }

  updateCoinJackpotChange(bet: number): void {
    this._jackpot.showAmountFor(bet);
  }

  updateSkinOmbrel(): void {
    this._isSkinOmbrel = true;
    // The two halves are children of the picture and go with it, while their texture is kept. The
    // new picture has to enter at index 0, otherwise it would cover the reels and the title.
    this._picture.destroy({ children: true });
    this._picture = this.addChildAt(mirroredHalves(slotTexture('bgMiniSlot')), 0);
    const font = { fontSize: 35, fontFamily: miniFont('UTM-Androgyne') };
    restyle(this._titleOutline, { ...font, ...TITLE_OUTLINE, ...TITLE_GLOW });
    restyle(this._title, { ...font, fill: GOLD });
    this._placeTitle(10);
    this._jackpot.updateSkinOmbrel(slotTexture('bgJackpot'));
    this._jackpot.position.set(15, -104);
    this._match.style.fontSize = 18;
    this._match.position.set(0, 150);
  }

  private _placeTitle(belowTop: number): void {
    // The picture is centred on the origin, so its top edge is at minus half its height: with a
    // height of 400 and `belowTop` 10 the title's middle is at -190. After a change of picture
    // this has to run again.
    this._title.y = this._titleOutline.y = belowTop - this._picture.height / 2;
  }
}
