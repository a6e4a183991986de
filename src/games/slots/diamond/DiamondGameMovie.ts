import type { Texture } from 'pixi.js';
import { diamondWire } from '../../../net/protocol/diamond.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { SlotGameMovieBase } from '../framework/SlotGameMovieBase.ts';
import { atlas } from './atlases.ts';
import { DiamondComponentController } from './DiamondComponentController.ts';
import { DiamondDisplayController } from './DiamondDisplayController.ts';
import { DiamondGameBoard } from './DiamondGameBoard.ts';
import { DiamondPopupController } from './DiamondPopupController.ts';
import { DiamondRequestController } from './DiamondRequestController.ts';
import { DiamondSoundController } from './DiamondSoundController.ts';

export class DiamondGameMovie extends SlotGameMovieBase {
  readonly miniGameButtonPlace = { x: 1228, y: 642 };

  readonly requestController = new DiamondRequestController(diamondWire);
  readonly popupController = new DiamondPopupController(this.layerPopup);
  readonly displayController = new DiamondDisplayController();
  readonly componentController = new DiamondComponentController();
  readonly soundController = new DiamondSoundController();
  readonly gameBoard = new DiamondGameBoard();
  protected readonly background: Texture = texture(atlas.background, 'Background');
  protected override readonly matchIdLook = { x: 12, y: 75, style: { fontSize: 22, fill: 0xffea00 } };

  /** The display controller comes first: its effects lie under the components that share their layers. */
  protected override get parts() {
    return [this.soundController, this.displayController, this.componentController, this.popupController];
  }
}
