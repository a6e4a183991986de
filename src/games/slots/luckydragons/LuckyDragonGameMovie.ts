import type { Texture } from 'pixi.js';
import { luckyDragonsWire } from '../../../net/protocol/luckyDragons.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { SlotGameMovieBase } from '../framework/SlotGameMovieBase.ts';
import { SlotRequestBase } from '../framework/SlotRequestBase.ts';
import { atlas } from './atlases.ts';
import { LuckyDragonComponentController } from './LuckyDragonComponentController.ts';
import { LuckyDragonDisplayController } from './LuckyDragonDisplayController.ts';
import { LuckyDragonGameBoard } from './LuckyDragonGameBoard.ts';
import { LuckyDragonPopupController } from './LuckyDragonPopupController.ts';
import { LuckyDragonSoundController } from './LuckyDragonSoundController.ts';

export class LuckyDragonGameMovie extends SlotGameMovieBase {
  readonly miniGameButtonPlace = { x: 77, y: 505 };

  readonly soundController = new LuckyDragonSoundController();
  readonly requestController = new SlotRequestBase(luckyDragonsWire);
  readonly popupController = new LuckyDragonPopupController(this.layerPopup);
  readonly componentController = new LuckyDragonComponentController();
  readonly displayController = new LuckyDragonDisplayController();
  readonly gameBoard = new LuckyDragonGameBoard();
  protected readonly background: Texture = texture(atlas.background, 'LuckyDragonsBackground');
}
