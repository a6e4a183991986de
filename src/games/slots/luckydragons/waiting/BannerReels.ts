import { Container, Sprite, Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Banner } from '../../parts/waiting/BannerCarousel.ts';
import { atlas } from '../atlases.ts';
import { symbols } from '../symbols.ts';
import { numberStyle } from '../textStyles.ts';
import { MovieBannerItem } from './MovieBannerItem.ts';

export const FRAME_X = 470;
const ROWS = 4;

/** A banner with a text on the left, and small reels on the right that show what the text means. */
export abstract class BannerReels extends SlotCompo implements Banner {
  protected abstract readonly description: { key: string; width: number };

  protected cells: MovieBannerItem[] = [];
  protected frame!: Sprite;
  /** The reels' background and their cells. */
  protected window!: Container;

  abstract play(): void;
  abstract rest(): void;

  protected build(): void {
    this.frame = this.addChild(new Sprite({ texture: texture(atlas.waitingRoom, 'bgScroll'), x: FRAME_X }));
    this.window = this.addChild(new Container({ x: FRAME_X + 22, y: 18, scale: { x: 0.885, y: 0.91 } }));
    this.window.addChild(new Sprite(texture(atlas.waitingRoom, 'scrollWaiting')));

    const { key, width } = this.description;
    const style = toTextStyle({ ...numberStyle(41), align: 'center', wordWrap: true, wordWrapWidth: width });
    const text = this.addChild(new Text({ text: messageText(key), style, anchor: 0.5 }));
    text.position.set(Math.max(text.width, FRAME_X - 22) / 2, this.frame.height / 2);
  }

  /** Replaces the cells with these symbols, given column by column. */
  protected showSymbols(ids: readonly number[]): void {
    for (const cell of this.cells) cell.destroy({ children: true });
    this.cells = ids.map((id, index) => {
      const [column, row] = [Math.floor(index / ROWS), index % ROWS];
      const cell = this.window.addChild(new MovieBannerItem(id));
      if (id === symbols.dragon || cell.isFree) {
        cell.position.set(92 + 101 * column, 50 + 70 * row);
        cell.scale.set(cell.isFree ? 2 : 1);
      } else {
        cell.position.set(91 + 101.5 * column, 55 + 70 * row);
        cell.scale.set(0.9);
      }
      return cell;
    });
  }
}
