import type { Texture } from 'pixi.js';
import { super777Wire } from '../../../net/protocol/super777.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { SlotGameMovieBase } from '../framework/SlotGameMovieBase.ts';
import { SlotRequestBase } from '../framework/SlotRequestBase.ts';
import { atlas } from './atlases.ts';
import { Super777ComponentController } from './Super777ComponentController.ts';
import { Super777DisplayController } from './Super777DisplayController.ts';
import { Super777GameBoard } from './Super777GameBoard.ts';
import { Super777PopupController } from './Super777PopupController.ts';
import { Super777SoundController } from './Super777SoundController.ts';

export class Super777GameMovie extends SlotGameMovieBase {
  readonly miniGameButtonPlace = { x: 1190, y: 480 };

  readonly requestController = new SlotRequestBase(super777Wire);
  readonly popupController = new Super777PopupController(this.layerPopup);
  readonly displayController = new Super777DisplayController();
  readonly componentController = new Super777ComponentController();
  readonly soundController = new Super777SoundController();
  readonly gameBoard = new Super777GameBoard();
  protected readonly background: Texture = texture(atlas.background, 'Super777SlotBackground');
  protected override readonly matchIdLook = { x: 20, y: 100 };
}
