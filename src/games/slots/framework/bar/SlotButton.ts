import { Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { texture } from '../../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { TextureButton } from '../../../../ui/widgets/TextureButton.ts';
import { slot } from '../slot.ts';
import type { SlotBoardBase } from '../SlotBoardBase.ts';
import type { SlotControlBarBase } from './SlotControlBarBase.ts';
import type { SlotDisplayBase } from '../SlotDisplayBase.ts';

/** Frames of an atlas for the looks of a button. */
export interface ButtonPictures {
  atlas: string;
  up: string;
  hover?: string;
  down?: string;
  disable?: string;
}

/** The usual frame names: "nameUp", "nameHover" and "nameDown". `up` replaces the first ending. */
export const threeLooks = (atlas: string, name: string, up = 'Up'): ButtonPictures => ({
  atlas,
  up: name + up,
  hover: `${name}Hover`,
  down: `${name}Down`,
});

export interface ButtonCaption {
  text: string;
  normal: TextStyleRecord;
  /** The style under the pointer. Without it the caption keeps one look, also while it is pressed. */
  hover?: TextStyleRecord;
}

/** A button of the control bar. A click plays a sound and then acts. */
export abstract class SlotButton extends TextureButton {
  labelName?: Text;
  /** The caption's size while the button is pressed. */
  protected readonly pressedScale: number = 1;

  constructor(
    { atlas, up, hover = up, down = up, disable = up }: ButtonPictures,
    name: string,
    caption?: ButtonCaption,
  ) {
    const picture = (frame: string): Texture => texture(atlas, frame);
    super(picture(up), picture(hover), picture(down), name, picture(disable));
    // The grey tint is only for buttons without a disabled picture.
    if (disable !== up) this.disableSprite.tint = 0xffffff;
    this.mouseclick = () => this.onClick();
    if (caption) this._addCaption(caption);
  }

  onClick(): void {
    this.playClickSound();
    this.act();
  }

  protected abstract act(): void;

  protected playClickSound(): void {
    slot().soundController.cue('playBet');
  }

  protected get board(): SlotBoardBase {
    return slot().gameBoard;
  }
  protected get display(): SlotDisplayBase {
    return slot().displayController;
  }
  protected get bar(): SlotControlBarBase {
    return slot().componentController.compoButton;
  }

  protected showPictures({ atlas, up, hover = up, down = up }: ButtonPictures): void {
    this.upSprite.texture = texture(atlas, up);
    this.hoverSprite.texture = texture(atlas, hover);
    this.downSprite.texture = texture(atlas, down);
  }

  private _addCaption({ text, normal, hover }: ButtonCaption): void {
    const normalStyle = toTextStyle(normal);
    const label = this.addChild(new Text({ text, style: normalStyle, anchor: 0.5, eventMode: 'none' }));
    label.position.set(this.layoutWidth / 2, this.layoutHeight / 2);
    this.labelName = label;
    if (!hover) return;
    const show = (style: typeof normalStyle, scale: number) => () => {
      label.style = style;
      label.scale.set(scale);
    };
    this.pointerOver(show(toTextStyle(hover), 1));
    this.pointerOut(show(normalStyle, 1));
    this.pointerDown(() => show(normalStyle, this.pressedScale)());
    this.pointerUp(show(normalStyle, 1));
  }
}
