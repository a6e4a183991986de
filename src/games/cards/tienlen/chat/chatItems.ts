import { Container, Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { TienLenChatKinds } from '../../../../net/protocol/tienlen/constants.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { fitBox } from '../../../../ui/extensions/text.ts';
import { caption, LINE, plain, wrapped } from '../widgets/pieces.ts';

const ICON_SIZE = 48;

/** A quick text of the emoticon panel, placed by its centre. */
export class TienLenChatTextItem extends Container {
  static readonly WIDTH_ITEM = 200;
  static readonly HEIGHT_ITEM = 50;

  constructor(
    text: string,
    readonly idText: number,
  ) {
    super({ label: `chat${idText}` });
    const { WIDTH_ITEM: width, HEIGHT_ITEM: height } = TienLenChatTextItem;
    this.addChild(Graphics.RoundedRect(-width / 2, -height / 2, width, height, 12, 0x1d0a45, 0.85, 1, LINE));
    this.addChild(caption(text, wrapped(plain(16), width - 10)));
    this.interactButtonMode = true;
  }
}

/** The still picture of an emoticon. */
export class TienLenChatIconItem extends Sprite {
  readonly idEmoticon: number;

  constructor(
    texture: Texture,
    readonly idIcon: number,
  ) {
    super({ texture, anchor: 0.5, label: `chat${idIcon}` });
    this.idEmoticon = TienLenChatKinds.GetIDChatEmoticon(idIcon);
    this.interactButtonMode = true;
    this.rest();
  }

  /** Back to full opacity and its resting scale. */
  rest(): void {
    this.alpha = 1;
    fitBox(this, ICON_SIZE, ICON_SIZE);
  }
}
