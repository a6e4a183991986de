import { textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { atlas } from '../atlases.ts';

const HEIGHT = 260;

/** The god of wealth, who stands beside the reels and moves slowly. */
export class ThanTaiBackgroundFigure extends MovieClip {
  constructor() {
    super(textures(atlas.god, 'thanTai'), { animationSpeed: 0.12, autoPlay: true });
    this.scale.set(HEIGHT / this.height);
  }
}
