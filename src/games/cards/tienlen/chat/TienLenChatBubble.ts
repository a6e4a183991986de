import { Container } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import type { Delay } from '../../../shared/GameCompo.ts';
import { POPUP_STYLE } from '../atlases.ts';
import { Situation } from '../seats/places.ts';
import { at, bold, caption, picture, wrapped } from '../widgets/pieces.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';

const EMOTICONS = 30;

/** Emoticons that don't stand at (0, 0) at scale 1. */
const PLACEMENTS: readonly [numbers: number[], x: number, y: number, scale: number][] = [
  [[2], 5, 5, 1],
  [[3, 7], 2, 0, 1],
  [[4], 4, 0, 1],
  [[5], -3, 8, 1],
  [[6, 8], -1, 2, 1],
  [[12], 3, 3, 1],
  [[13], -17, 5, 1],
  [[14, 22, 23, 24], 0, 0, 1.3],
  [[15], -5, -5, 1.4],
  [[16], 0, 2, 1.2],
  [[17], 0, -5, 1.2],
  [[18], 4, -2, 1.3],
  [[19], 3, 0, 1.3],
  [[20], 2, 3, 1.3],
  [[21, 25], 0, 0, 1.2],
  [[26], -3, 0, 1.3],
  [[27], 0, 2, 1.3],
  [[28], 2, 0, 1.2],
  [[29], 4, 0, 1.2],
  [[30], 0, -2, 1.2],
];

/** The text box of these seats stands to their left; that of all others to their right, mirrored. */
const LEFT_BOXES: Record<number, readonly [number, number] | undefined> = {
  [Situation.RIGHT]: [-120, -70],
  [Situation.TOP]: [-135, -50],
};

const shownSeconds = (): number => PreLoaderConfig.timeShowChat ?? 3;

/** A seat's quick text and emoticon. The end of either one's time hides both. */
export class TienLenChatBubble extends TienLenCompo {
  private readonly _emoticon = this.addChild(new MovieClip([], { anchor: 0.5 }));
  private readonly _textBox = this.addChild(new Container());
  private readonly _background = this._textBox.addChild(picture(POPUP_STYLE, 'bgEmotionChat'));
  private readonly _text = this._textBox.addChild(at(0, -5, caption('', wrapped(bold(16), 200))));
  private _textTimer?: Delay;
  private _emoticonTimer?: Delay;

  constructor() {
    super({ label: 'chatBubble', eventMode: 'none' });
    this.clear();
  }

  updatePositionText(situation: number): void {
    const left = LEFT_BOXES[situation];
    this._textBox.position.set(...(left ?? [120, -70]));
    this._background.scale.x = left ? 1 : -1;
  }

  showChatText(text: string): void {
    this._text.text = text;
    this.visible = this._textBox.visible = true;
    this._textTimer?.kill();
    this._textTimer = this.after(shownSeconds(), () => (this.visible = this._textBox.visible = false));
  }

  showChatEmoticon(number: number, frames: Texture[], speed = 1): void {
    this.visible = this._emoticon.visible = true;
    this._emoticon.textures = frames;
    this._emoticon.animationSpeed = speed;
    if (number >= 1 && number <= EMOTICONS) {
      const [, x = 0, y = 0, scale = 1] = PLACEMENTS.find(([numbers]) => numbers.includes(number)) ?? [];
      at(x, y, this._emoticon).scale.set(scale);
    }
    this._emoticonTimer?.kill();
    this._emoticonTimer = this.after(shownSeconds(), () => this._endEmoticon());
  }

  clear(): void {
    this._textTimer?.kill();
    this._emoticonTimer?.kill();
    this._textBox.visible = false;
    this._endEmoticon();
  }

  private _endEmoticon(): void {
    this._emoticon.gotoAndStop(0);
    this.visible = this._emoticon.visible = false;
  }
}
