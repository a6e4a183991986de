import { Sprite } from 'pixi.js';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { loadTexture } from '../../net/resources/loadTexture.ts';
import type { JackpotGameMovie } from './JackpotGameMovie.ts';

export class JackpotDisplayController {
  constructor(readonly gameMovie: JackpotGameMovie) {}

  /** Lays the content server's loose picture over the loaded background. */
  updateBackGround(): void {
    const { layerBackground } = this.gameMovie;
    void loadTexture(`${PreLoaderConfig.PathToResource}atlas/jackpotws/BGJackpot.jpg`).then((picture) => {
      if (picture && !layerBackground.destroyed) layerBackground.addChild(new Sprite(picture));
    });
  }
}
