import { Container, Sprite, Texture } from 'pixi.js';
import { centredText } from '../../../shared/sceneParts.ts';
import type { JackpotItem } from '../../framework/jackpots/JackpotItem.ts';
import type { JackpotTooltip } from '../../framework/jackpots/JackpotTooltip.ts';
import { getStringJackpotById } from '../../framework/jackpots/ItemJackpotType.ts';

const STYLE = { fontFamily: 'Arial', fontWeight: 'bold', fontSize: 14, fill: '#ffffff', stroke: '#000000' } as const;
const PADDING = 10;
const GAP = 20;

/** A dark box of the text's size, centred over the jackpot. */
export class BoxTooltip extends Container implements JackpotTooltip {
  private readonly _box = this.addChild(
    new Sprite({ texture: Texture.WHITE, tint: 0x00000a, alpha: 0.7, anchor: 0.5 }),
  );
  private readonly _text = this.addChild(centredText('', { ...STYLE, strokeThickness: 4 }, 0, 0));

  constructor() {
    super({ label: 'tooltip', visible: false, eventMode: 'none' });
    this._text.label = 'contentTooltip';
  }

  show(item: JackpotItem): void {
    this._text.text = getStringJackpotById(item.tier);
    this._box.setSize(this._text.width + 2 * PADDING, this._text.height + 2 * PADDING);
    // A tall jackpot would push it off the stage.
    const top = Math.max(0, item.y - item.height - GAP);
    this.position.set(item.x, top + this._box.height / 2);
    this.visible = true;
  }

  hide(): void {
    this.visible = false;
  }
}
