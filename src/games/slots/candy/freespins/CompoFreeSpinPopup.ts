import { Sprite } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { CountDownPopupBase } from '../../parts/freespins/CountDownPopupBase.ts';
import type { CountDownPopupArt, Entrance, FreeSpinView } from '../../parts/freespins/CountDownPopupBase.ts';
import { atlas } from '../atlases.ts';
import { layeredTitle } from '../effects/layeredTitle.ts';
import { particleArt } from '../effects/explosionParticles.ts';
import { game } from '../game.ts';

const TILT = Math.PI / 16;

/** Places of the digits, for a count of one figure and of more. Only two figures are ever shown. */
const oneDigit = [{ x: -255, rotation: 0 }];
const twoDigits = [
  { x: -300, rotation: -TILT },
  { x: -200, rotation: TILT },
];

/** Announces free spins with large digits, stars, confetti and fireworks. */
export class CompoFreeSpinPopup extends CountDownPopupBase {
  protected override readonly countDownDrop = 130;

  private _digits: Sprite[] = [];

  protected get art(): CountDownPopupArt {
    const starArt = (list: string) => particleArt(textures(atlas.effect, list));
    return {
      plate: texture(atlas.freeSpin, 'BgStartFreeSpin'),
      stars: { drifting: starArt('Star'), burst: starArt('EffectStarNumberPlusScatter') },
    };
  }

  protected buildPlate(): void {
    this.bgFreeSpin.eventMode = 'none';
    const face = { x: -1, y: -3 };
    this._digits = twoDigits.map(() => new Sprite({ anchor: 0.5, y: 20, visible: false }));
    this.bgFreeSpin.addChild(
      layeredTitle(messageText('txtStartFreeSpin.0'), { x: -15, y: -140 }, face),
      layeredTitle(messageText('txtStartFreeSpin.1'), { x: 85, y: 15 }, face),
      ...this._digits,
    );
  }

  set numFree(count: number) {
    if (count <= 0) return;
    const figures = String(count);
    const places = figures.length > 1 ? twoDigits : oneDigit;
    this._digits.forEach((digit, index) => {
      const place = places[index];
      digit.visible = place !== undefined;
      if (place) Object.assign(digit, place, { texture: textures(atlas.freeSpin, 'number')[Number(figures[index])] });
    });
  }

  protected entrances(view: FreeSpinView): Entrance[] {
    return this._digits
      .filter(({ visible }) => visible)
      .map((node, index) => ({ node, delay: view === 'start' && index === 0 ? 0.2 : 0.4, pulses: true }));
  }

  protected override onShown(view: FreeSpinView): void {
    const { soundController, displayController } = game();
    soundController.cue(view === 'start' ? 'playSoundStartFree' : 'playSoundEndFreeGame');
    if (view === 'start') displayController.celebrate(true, this);
  }

  protected override onHidden(): void {
    const { displayController } = game();
    displayController.effectConfetti.stopEffect();
    displayController.effectFireWork.stopFireWork();
    displayController.changeNumBtnSpin(0);
  }
}
