import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import type { Text } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { textures } from '../../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { makeMovie, scaled } from '../../lineb/motion.ts';
import { atlas } from '../atlases.ts';
import { numberStyle } from '../textStyles.ts';

export const PLAIN_FLAG_SCALE = 0.8;
const FRAMES = ['colam', 'coLuc', 'coDo'];
const PLAIN = numberStyle(19, '#FFF000', 3);
const SELECTED = { ...numberStyle(19, ['#FFF000', '#AA0000'], 4), stroke: '#fffbe8' };

/** The waving flag that chooses a banner. Its origin is the middle of its lower edge. */
export class DedOzirWaitingFlag extends Container {
  readonly cloth: MovieClip;

  private readonly _caption: Text;

  constructor(readonly id: number) {
    super({ label: `waitingFlag${id}`, scale: PLAIN_FLAG_SCALE });
    this.cloth = this.addChild(
      makeMovie(textures(atlas.flag, FRAMES[id - 1]!), { speed: 0.1, anchor: { x: 0.5, y: 1 }, loop: true }),
    );
    this.cloth.eventMode = 'passive';
    this._caption = this.addChild(
      centredText(messageText(`txtWaitingRoomWar${id}`), PLAIN, 5, -this.cloth.height / 2 - 20),
    );
  }

  changeColor(isSelected: boolean): void {
    this.cloth.play();
    this._caption.style = toTextStyle(isSelected ? SELECTED : PLAIN);
    gsap.to(this, { ...scaled(isSelected ? 1 : PLAIN_FLAG_SCALE), duration: 0.4, ease: 'back.in(2)', overwrite: true });
  }

  rest(): void {
    gsap.killTweensOf(this);
    this.cloth.stop();
    this.scale.set(PLAIN_FLAG_SCALE);
  }
}
