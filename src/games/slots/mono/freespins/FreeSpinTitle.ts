import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import type { Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import { outline } from '../../../../ui/extensions/text.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { atlas } from '../atlases.ts';
import { centredMovie, lettering } from '../looks.ts';

/** The title that stands over the reels until the first card of a run is picked. */
export class FreeSpinTitle extends Container {
  private readonly _plate = this.addChild(centredMovie([], 0.3));
  private readonly _lines = [this._addLine(0, 64, -36), this._addLine(1, 40, 44)];

  constructor() {
    super({ label: 'titleStartFree', x: 640, y: 310, visible: false, eventMode: 'none' });
    this._plate.stop();
    this._plate.onComplete = () => (this.visible = false);
  }

  show(): void {
    this.visible = this._plate.loop = true;
    this._plate.textures = textures(atlas.free, 'bgPopupStartFree');
    gsap.set(this._lines, { scaleX: 1, scaleY: 1, alpha: 1, overwrite: true });
  }

  hide(): void {
    if (!this.visible) return;
    this._plate.loop = false;
    this._plate.textures = textures(atlas.free, 'bgPopupFreeOut');
    for (const line of this._lines) gsap.to(line, { scaleX: 0, scaleY: 0, alpha: 0, duration: 0.2 });
  }

  private _addLine(index: number, fontSize: number, y: number): Text {
    const style = {
      ...lettering('fontHelvetins', fontSize, ['#ffffff', '#ffde00']),
      ...outline('#4a0606', 6),
      padding: 20,
    };
    return this.addChild(centredText(messageText(`TitleFreeSpin.${index}`), style, 0, y));
  }
}
