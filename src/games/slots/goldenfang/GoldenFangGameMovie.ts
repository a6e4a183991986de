import type { Texture } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import { SlotGameMovieBase } from '../framework/SlotGameMovieBase.ts';
import { SlotPopupsBase } from '../framework/SlotPopupsBase.ts';
import { SlotRequestBase } from '../framework/SlotRequestBase.ts';
import { atlas } from './atlases.ts';
import { GoldenFangComponentController } from './GoldenFangComponentController.ts';
import { GoldenFangDisplayController } from './GoldenFangDisplayController.ts';
import { GoldenFangGameBoard } from './GoldenFangGameBoard.ts';
import { GoldenFangSoundController } from './GoldenFangSoundController.ts';

export class GoldenFangGameMovie extends SlotGameMovieBase {
  readonly soundController = new GoldenFangSoundController();
  readonly requestController = new SlotRequestBase();
  readonly popupController = new SlotPopupsBase(this.layerPopup);
  readonly componentController = new GoldenFangComponentController();
  readonly displayController = new GoldenFangDisplayController();
  readonly gameBoard = new GoldenFangGameBoard();

  protected get background(): Texture {
    return texture(atlas.background, 'GoldenFangBackground');
  }
}
