import type { NineSliceSprite } from 'pixi.js';
import { Countdown } from '../../core/Countdown.ts';
import { pageText } from '../../portal/pageText.ts';
import { MiniGameStrings } from '../MiniGameState.ts';
import { label, plate, setFitted } from './looks.ts';
import { MiniCompo } from './MiniCompo.ts';

const FONT_SIZE = 18;
const HEIGHT = 32;
const PADDING = 36;

/** One line on a plate that goes away by itself. */
export class MiniGameNotice extends MiniCompo {
  static readonly MAX_WIDTH = 300;
  /** In seconds. */
  static readonly Long = 5;
  static readonly Short = 2;

  private readonly _plate: NineSliceSprite;
  private readonly _text = label('', { fontSize: FONT_SIZE });
  private readonly _countdown = new Countdown(
    (left) => this._showSeconds(left),
    () => this.hide(),
  );
  private _template = '';

  constructor(name = 'miniNotice', frame = 'bgNotice') {
    super({ label: name, visible: false });
    this._plate = plate(frame, PADDING, HEIGHT);
    this.addChild(this._plate, this._text);
    this.once('destroyed', () => this._countdown.stop());
  }

  updateMessenger(text: string, seconds: number = MiniGameNotice.Long): void {
    this._countdown.stop();
    this._show(text);
    this.later('time', seconds, () => this.hide());
  }

  /** The seconds take the place of "{0}", or follow a text that has none. */
  showMessengerCountDown(text: string, seconds: number): void {
    this.hide();
    this._template = text.includes('{0}') ? text : `${text} {0}`;
    if (seconds >= 1) this._countdown.start(Math.floor(seconds));
  }

  hide(): void {
    this.stop('time');
    this._countdown.stop();
    this.visible = false;
  }

  private _showSeconds(left: number): void {
    if (left > 0) this._show(MiniGameStrings.formatString(this._template, left));
  }

  private _show(text: string): void {
    setFitted(this._text, text, FONT_SIZE, MiniGameNotice.MAX_WIDTH);
    this._plate.width = this._text.width + PADDING;
    this.visible = true;
  }
}

/** A server's refusal. */
export class MiniGameWarning extends MiniGameNotice {
  constructor() {
    super('miniWarning', 'bgWarning');
  }

  override updateMessenger(text: string, seconds?: number): void {
    super.updateMessenger(text || pageText('NotifiMess3'), seconds);
  }
}
