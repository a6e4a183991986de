import type { Texture } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import { SlotGameMovieBase } from '../framework/SlotGameMovieBase.ts';
import { atlas } from './atlases.ts';
import { ThanTaiComponentController } from './ThanTaiComponentController.ts';
import { ThanTaiDisplayController } from './ThanTaiDisplayController.ts';
import { ThanTaiGameBoard } from './ThanTaiGameBoard.ts';
import { ThanTaiPopupController } from './ThanTaiPopupController.ts';
import { ThanTaiRequestController } from './ThanTaiRequestController.ts';
import { ThanTaiSoundController } from './ThanTaiSoundController.ts';

export class ThanTaiGameMovie extends SlotGameMovieBase {
  readonly miniGameButtonPlace = { x: 1160, y: 445 };

  readonly soundController = new ThanTaiSoundController();
  readonly requestController = new ThanTaiRequestController();
  readonly popupController = new ThanTaiPopupController(this.layerPopup);
  readonly componentController = new ThanTaiComponentController();
  readonly displayController = new ThanTaiDisplayController();
  readonly gameBoard = new ThanTaiGameBoard();
  protected readonly background: Texture = texture(atlas.bg, 'ThanTaiSlotBackground');
  protected override readonly matchIdLook = { x: 20, y: 72 };
}
