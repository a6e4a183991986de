import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { LONG_LINE, oneLine } from '../core/utilities/oneLine.ts';
import { texture } from '../net/resources/Atlases.ts';
import { Graphics } from '../ui/extensions/Graphics.ts';
import { RunningText } from '../ui/extensions/RunningText.ts';
import { outline } from '../ui/extensions/text.ts';
import type { TextStyleRecord } from '../ui/extensions/text.ts';

interface Broadcast {
  message: string;
  /** Passes after the first one. */
  repeat: number;
}

const SIDE = 24;

const plain: TextStyleRecord = {
  fontFamily: 'Arial',
  fontWeight: 'bold',
  fontSize: 22,
  fill: 0xffffff,
  ...outline(0x2a0a5e, 4),
};

/** The portal's notices, which run through the lobby one after the other. The origin is the middle of the left edge. */
export class LobbyBroadcastBar extends Container {
  private readonly _text = new RunningText({
    default: plain,
    name: { ...plain, fill: 0x7df3ff },
    value: { ...plain, fill: 0xffe14a },
    game: { ...plain, fill: 0x8dff7a },
  });
  private readonly _way: number;
  /** The first one is running. */
  private readonly _queue: Broadcast[] = [];

  constructor() {
    super({ label: 'broadCast', eventMode: 'none', visible: false });
    const plate = new Sprite({ texture: texture('AtlasBanCaGeneral', 'BGNotifyGame'), anchor: { x: 0, y: 0.5 } });
    this._way = plate.width;
    const edges = Graphics.Rectangle(SIDE, -plate.height / 2, plate.width - 2 * SIDE, plate.height, 0xffffff);
    const window = new Container({ children: [this._text, edges] });
    window.mask = edges;
    this.addChild(plate, window);
  }

  showMessage(message: string, repeat = 0): void {
    this._queue.push({ message: oneLine(message, LONG_LINE), repeat });
    if (this._queue.length === 1) this._run();
  }

  /** Whoever comes back to the lobby reads the running notice from its beginning. */
  reshowBroadCast(): void {
    if (this._queue.length > 0) this._run();
  }

  hide(): void {
    this._queue.length = 0;
    gsap.killTweensOf([this._text, this]);
    this.visible = false;
  }

  private _run(): void {
    const { message, repeat } = this._queue[0]!;
    if (!this.visible) gsap.fromTo(this, { alpha: 0 }, { alpha: 1, duration: 0.3 });
    this.visible = true;
    this._text.run(message, { from: this._way, repeat, onComplete: () => this._goOn() });
  }

  private _goOn(): void {
    this._queue.shift();
    if (this._queue.length > 0) this._run();
    else this.hide();
  }
}
