import type { Texture } from 'pixi.js';
import { indianWire } from '../../../net/protocol/indian.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { SlotGameMovieBase } from '../framework/SlotGameMovieBase.ts';
import { SlotRequestBase } from '../framework/SlotRequestBase.ts';
import { atlas } from './atlases.ts';
import { IndianComponentController } from './IndianComponentController.ts';
import { IndianDisplayController } from './IndianDisplayController.ts';
import { IndianGameBoard } from './IndianGameBoard.ts';
import { IndianPopupController } from './IndianPopupController.ts';
import { IndianSoundController } from './IndianSoundController.ts';

export class IndianGameMovie extends SlotGameMovieBase {
  readonly miniGameButtonPlace = { x: 1190, y: 425 };

  readonly soundController = new IndianSoundController();
  readonly requestController = new SlotRequestBase(indianWire);
  readonly popupController = new IndianPopupController(this.layerPopup);
  readonly componentController = new IndianComponentController();
  readonly displayController = new IndianDisplayController();
  readonly gameBoard = new IndianGameBoard();
  protected readonly background: Texture = texture(atlas.scene, 'IndianBackground');
  protected override readonly matchIdLook = { x: 20, y: 72 };
}
