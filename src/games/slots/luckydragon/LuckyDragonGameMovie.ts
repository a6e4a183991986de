/*
 * Builds the root of the game: one instance of each controller and of the board, an extra layer on
 * top and the background picture.
 */
import { Container } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import { SlotGameMovieBase } from '../framework/SlotGameMovieBase.ts';
import { atlas } from './atlases.ts';
import { LuckyDragonComponentController } from './LuckyDragonComponentController.ts';
import { LuckyDragonDisplayController } from './LuckyDragonDisplayController.ts';
import { LuckyDragonGameBoard } from './LuckyDragonGameBoard.ts';
import { LuckyDragonPopupController } from './LuckyDragonPopupController.ts';
import { LuckyDragonRequestController } from './LuckyDragonRequestController.ts';
import { LuckyDragonSoundController } from './LuckyDragonSoundController.ts';

export class LuckyDragonGameMovie extends SlotGameMovieBase {
  /** Bonus game, doors and waiting room cover everything, popups too. */
  readonly layerWaitingRoom = new Container({ label: 'layerWaitingRoom' });

  readonly soundController = new LuckyDragonSoundController();
  readonly requestController = new LuckyDragonRequestController();
  /**
   * Subclass fields are set after the base constructor has run, so layerPopup has to exist by
   * then.
   */
  readonly popupController = new LuckyDragonPopupController(this.layerPopup);
  readonly componentController = new LuckyDragonComponentController();
  readonly displayController = new LuckyDragonDisplayController();
  readonly gameBoard = new LuckyDragonGameBoard();

  /**
   * The extra layer comes last, to be drawn above those of the base class. Read during the base
   * constructor, this getter would yield undefined for it, as the field is not set yet.
   */
  protected override get layers(): Container[] {
    return [...super.layers, this.layerWaitingRoom];
  }

  protected get background(): Texture {
    return texture(atlas.background, 'LuckyDragonsBackground');
  }
}
