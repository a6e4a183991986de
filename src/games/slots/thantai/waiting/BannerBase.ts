import { Container, Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { addCompo } from '../../../shared/sceneParts.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Banner } from '../../parts/waiting/BannerCarousel.ts';
import { atlas } from '../atlases.ts';
import { symbolFrames } from '../symbols.ts';
import { GOLD, outlined } from '../textStyles.ts';
import { MovieBannerItem } from './MovieBannerItem.ts';

const TEXT_WIDTH = 480;
const ROWS = 3;

export const reelPicture = (): Texture => texture(atlas.waitingRoom, 'bgScroll');
export const columnX = (column: number): number => 60 + 117 * column;

/** Puts a symbol on the reel picture. `index` counts down the rows of one column after another. */
export function addBannerItem(parent: Container, id: number, index: number): MovieBannerItem {
  const place = { x: columnX(Math.floor(index / ROWS)), y: 60 + 110 * (index % ROWS) };
  const item = addCompo(parent, new MovieBannerItem(), place);
  item.changeIcon(id);
  return item;
}

/** A banner that explains a symbol: its picture and a text on the left, a picture of the reels on the right. */
export abstract class BannerBase extends SlotCompo implements Banner {
  protected readonly reels = new Container({ x: TEXT_WIDTH });
  protected abstract readonly topic: { symbol: number; iconY: number; textKey: string };

  abstract play(): void;
  abstract rest(): void;

  protected build(): void {
    const { symbol, iconY, textKey } = this.topic;
    const wrap = { align: 'center', wordWrap: true, breakWords: true, wordWrapWidth: TEXT_WIDTH } as const;
    const text = new Text({ text: messageText(textKey), style: toTextStyle({ ...outlined(36, GOLD), ...wrap }) });
    text.y = (reelPicture().height - text.height) / 2 + 60;
    const icon = new Sprite({
      texture: symbolFrames(symbol)[0]!,
      anchor: { x: 0.5, y: 0 },
      x: text.width / 2,
      y: iconY,
    });
    this.reels.addChild(new Sprite(reelPicture()));
    this.addChild(text, icon, this.reels);
  }
}
