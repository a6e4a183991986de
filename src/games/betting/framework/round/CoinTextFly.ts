import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { coinText } from '../amounts.ts';

export interface CoinTextLook {
  /** Holds the lists `NumberPlus` and `NumberMinus`: the ten digits, the separator and the sign. */
  atlas: string;
  /** Of the player's own amount. */
  ownScale: number;
  /** Whether an amount of 0 is drawn. */
  drawsZero: boolean;
  /** The middle of an amount that is given no x. */
  defaultX(): number;
}

const OTHERS_SCALE = 0.7;
/** Over a seat: a longer amount would touch its neighbour's and read like one with it, or run off the screen. */
const SEAT_ROOM = 165;
const [SEPARATOR, SIGN] = [10, 11];
/** What the pictures have between thousands, whatever separates them in texts. */
export const DOT = '.';
const PLUS_X = -15;
/** Pixels by which the next glyph overlaps this one. */
const OVERLAP: Record<string, number | undefined> = { '-': 5, [DOT]: 8, '1': 14 };
const DIGIT_OVERLAP = { win: 8, loss: 10 };

export function glyphOf(character: string, glyphs: Texture[]): Texture | undefined {
  if (character === '-') return glyphs[SIGN];
  if (character === DOT) return glyphs[SEPARATOR];
  return /\d/.test(character) ? glyphs[Number(character)] : undefined;
}

/** Amounts won and lost, drawn with number pictures, that rise over the table. */
export class CoinTextFly extends GameCompo {
  constructor(private readonly _look: CoinTextLook) {
    super();
  }

  protected build(): void {
    this.eventMode = 'none';
    this.visible = false;
  }

  /** `amount` is in server coins. The first amount that ends takes all others with it. */
  Run(x: number | null | undefined, y: number, amount: number, seconds = 3, isOwn = false, toY = 0, plus = true): void {
    const isLoss = amount < 0;
    const text = coinText(amount, DOT);
    if (text === '0' && !this._look.drawsZero) return;
    const glyphs = textures(this._look.atlas, isLoss ? 'NumberMinus' : 'NumberPlus');
    const holder = this.addChild(new Container({ label: isOwn ? 'ownAmount' : 'seatAmount', y }));
    if (!isLoss && plus) holder.addChild(new Sprite({ texture: glyphs[SIGN], x: PLUS_X }));
    const advance = this._write(holder, text, glyphs, DIGIT_OVERLAP[isLoss ? 'loss' : 'win']);
    const scale = isOwn ? this._look.ownScale : Math.min(OTHERS_SCALE, SEAT_ROOM / advance);
    holder.scale.set(scale);
    const signWidth = isOwn && isLoss ? (glyphs[SIGN]?.width ?? 0) : 0;
    holder.x = (x ?? this._look.defaultX()) - (scale * (advance + signWidth)) / 2;
    this.visible = true;
    gsap.to(holder, { y: toY, duration: seconds, ease: 'power1.out', onComplete: () => this.hide() });
  }

  override hide(): void {
    for (const holder of this.removeChildren()) holder.destroy({ children: true });
    this.visible = false;
  }

  /** Returns how far the pen has moved. */
  private _write(holder: Container, text: string, glyphs: Texture[], digitOverlap: number): number {
    let pen = 0;
    for (const character of text) {
      const glyph = glyphOf(character, glyphs);
      if (!glyph) continue;
      holder.addChild(new Sprite({ texture: glyph, x: pen }));
      pen += glyph.width - (OVERLAP[character] ?? digitOverlap);
    }
    return pen;
  }
}
