import type { Texture } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import { SlotGameMovieBase } from '../framework/SlotGameMovieBase.ts';
import { SlotPopupsBase } from '../framework/SlotPopupsBase.ts';
import { SlotRequestBase } from '../framework/SlotRequestBase.ts';
import { atlas } from './atlases.ts';
import { ThanTaiComponentController } from './ThanTaiComponentController.ts';
import { ThanTaiDisplayController } from './ThanTaiDisplayController.ts';
import { ThanTaiGameBoard } from './ThanTaiGameBoard.ts';
import { ThanTaiSoundController } from './ThanTaiSoundController.ts';

export class ThanTaiGameMovie extends SlotGameMovieBase {
  readonly soundController = new ThanTaiSoundController();
  readonly requestController = new SlotRequestBase();
  readonly popupController = new SlotPopupsBase(this.layerPopup);
  readonly componentController = new ThanTaiComponentController();
  readonly displayController = new ThanTaiDisplayController();
  readonly gameBoard = new ThanTaiGameBoard();

  protected get background(): Texture {
    return texture(atlas.background, 'ThanTaiSlotBackground');
  }
}
