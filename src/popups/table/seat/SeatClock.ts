import { Sprite, Text } from 'pixi.js';
import type { Container, DestroyOptions } from 'pixi.js';
import { now } from '../../../core/clock.ts';
import { EnterFrameInfo } from '../../../core/frames.ts';
import { textures } from '../../../net/resources/Atlases.ts';
import { Graphics } from '../../../ui/extensions/Graphics.ts';
import { SingleUseCompo } from '../../../ui/widgets/SingleUseCompo.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';

/** The countdown of a turn over a seat. It counts the time that has really passed, so a slow phone gets no extra time. */
export class SeatClock extends SingleUseCompo {
  /** Length of the countdown in whole seconds. */
  TimeCount = 15;
  playerNo = 0;
  /** Called with the player's number when the time has run out, if the clock was started so. */
  CallBackFunctionOnComplete?: (playerNo: number) => void;
  /** Called with the seconds passed, each time the shown number changes. */
  CallBackFunctionOnUpdate?: (seconds: number) => void;

  private readonly _frames = textures('AtlasCompoUserInfoPlay', 'CompoClockImage_');
  private readonly _overlay = Graphics.Circle(40, 37, 39, 0, 0.5);
  private readonly _image = new Sprite({ y: -3 });
  private readonly _number = new Text({
    text: '',
    anchor: 0.5,
    x: 38,
    y: 38,
    style: toTextStyle({ fontFamily: 'Arial', fontSize: 50, fontWeight: 'bold', fill: '#ffffff' }),
  });
  private _startTime = 0;
  private _dispatch = false;

  constructor(_owner?: Container) {
    super();
    this.label = 'clock';
    this.eventMode = 'none';
    this.addChild(this._overlay, this._number, this._image);
    this.visible = false;
  }

  Start(dispatch = false): void {
    this.Stop();
    this._dispatch = dispatch;
    this._startTime = now();
    this._number.text = '';
    this.visible = true;
    EnterFrameInfo.addEventEnterFrame(this._step);
    this._step();
  }

  Stop(): void {
    EnterFrameInfo.removeEventEnterFrame(this._step);
    this.visible = false;
  }

  override destroy(options?: DestroyOptions): void {
    this.Stop();
    super.destroy(options);
  }

  private readonly _step = (): void => {
    const whole = this.TimeCount;
    const elapsed = Math.min(now() - this._startTime, whole);
    const seconds = Math.floor(elapsed);
    const shown = String(whole - seconds);
    if (this._number.text !== shown) {
      this.CallBackFunctionOnUpdate?.(seconds);
      this._number.text = shown;
    }
    this._image.texture = this._frames[Math.floor((elapsed / whole) * (this._frames.length - 1))] ?? this._frames[0]!;
    if (elapsed < whole) return;
    // Hidden first, because the end callback may start the next countdown at once.
    this.Stop();
    if (this._dispatch) this.CallBackFunctionOnComplete?.(this.playerNo);
  };
}
