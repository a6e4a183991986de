import { Container, Sprite } from 'pixi.js';
import type { Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { wrapped } from '../../lineb/GuidePage.ts';
import { atlas } from '../atlases.ts';
import { titleStyle } from '../textStyles.ts';

const MARGIN = 32;

export interface FrameLook {
  /** The key and the size of the caption. */
  caption: string;
  captionSize?: number;
  /** The picture of the heroes. Without `x` its right edge follows the caption's width. */
  heroes: { frame: string; x?: number; y: number };
}

/** The border of a banner's board, and the panel with its caption. */
export class DedOzirWaitingFrame extends Container {
  private readonly _panel = new Container();
  private readonly _captions: Text[];
  private readonly _desItem: Sprite;

  /** `laterCaption` is the key of the caption that `changeText` switches to. */
  constructor({ caption, captionSize = 24, heroes }: FrameLook, laterCaption?: string) {
    super();
    const border = this.addChild(
      new Sprite({ texture: texture(atlas.background, 'borderContent'), scale: { x: 1.05, y: 1.1 }, x: 100 }),
    );
    border.y = border.height / 2 - 60;
    const { width, height } = this.addChild(this._panel).addChild(
      new Sprite(texture(atlas.background, 'BorderBGGuide')),
    );
    this._panel.position.set(border.x + border.width, border.y + (border.height - height) / 2);

    const addCaption = (key: string, size: number): Text =>
      this._panel.addChild(
        centredText(messageText(key), wrapped(titleStyle(size), width - 2 * MARGIN, 'center'), width / 2, height / 2),
      );
    this._captions = [addCaption(caption, captionSize), ...(laterCaption ? [addCaption(laterCaption, 24)] : [])];
    this._desItem = this._panel.addChild(new Sprite({ texture: texture(atlas.background, heroes.frame), y: heroes.y }));
    // A long caption must not push the picture out of the panel.
    const right = Math.min(2 * this._captions[0]!.width - 30, (width + this._desItem.width) / 2);
    this._desItem.x = heroes.x ?? right - this._desItem.width;
    this.changeText(false);
  }

  changeText(isLater: boolean): void {
    this._captions.forEach((caption, index) => (caption.visible = index === Number(isLater)));
    this._desItem.visible = !isLater;
  }
}
