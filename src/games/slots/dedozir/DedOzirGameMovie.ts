import type { Texture } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import { SlotGameMovieBase } from '../framework/SlotGameMovieBase.ts';
import { atlas } from './atlases.ts';
import { DedOzirComponentController } from './DedOzirComponentController.ts';
import { DedOzirDisplayController } from './DedOzirDisplayController.ts';
import { DedOzirGameBoard } from './DedOzirGameBoard.ts';
import { DedOzirPopupController } from './DedOzirPopupController.ts';
import { DedOzirRequestController } from './DedOzirRequestController.ts';
import { DedOzirSoundController } from './DedOzirSoundController.ts';

export class DedOzirGameMovie extends SlotGameMovieBase {
  readonly miniGameButtonPlace = { x: 1190, y: 460 };

  readonly soundController = new DedOzirSoundController();
  readonly requestController = new DedOzirRequestController();
  readonly popupController = new DedOzirPopupController(this.layerPopup);
  readonly componentController = new DedOzirComponentController();
  readonly displayController = new DedOzirDisplayController();
  readonly gameBoard = new DedOzirGameBoard();
  protected readonly background: Texture = texture(atlas.background, 'GoldenFangBackground');
  protected override readonly matchIdLook = {
    x: 20,
    y: 72,
    style: { fill: 0xffd200, fontSize: 20, dropShadow: true, dropShadowDistance: 2 },
  };
}
