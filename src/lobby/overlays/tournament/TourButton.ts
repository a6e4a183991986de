import { Container, Rectangle } from 'pixi.js';
import { makeButton } from '../../makeButton.ts';
import { label, picture, plainStyle } from './parts.ts';

/** On the lobby's left edge, where no game stands. */
const TOUR_BUTTON = { x: 38, y: 232 } as const;

/** Opens the tournament's panel while there is a tournament. */
export class TourButton extends Container {
  readonly txtTime = label('00:00', plainStyle(17), 0, 40);

  constructor(onTap: () => void) {
    super({ label: 'btnTournament', visible: false, ...TOUR_BUTTON });
    this.addChild(picture('bgTopRankToumament'), picture('iconBladeNoti'), this.txtTime);
    // Between the swords and the time too.
    const { x, y, width, height } = this.getLocalBounds();
    this.hitArea = new Rectangle(x, y, width, height);
    makeButton(this, onTap);
  }
}
