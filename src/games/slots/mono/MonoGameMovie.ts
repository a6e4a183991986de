import type { Container, Texture } from 'pixi.js';
import { monoWire } from '../../../net/protocol/mono.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import type { SlotPart } from '../framework/parts.ts';
import { SlotGameMovieBase } from '../framework/SlotGameMovieBase.ts';
import { atlas } from './atlases.ts';
import { MonoComponentController } from './MonoComponentController.ts';
import { MonoDisplayController } from './MonoDisplayController.ts';
import { MonoGameBoard } from './MonoGameBoard.ts';
import { MonoPopupController } from './MonoPopupController.ts';
import { MonoReelFilter } from './MonoReelFilter.ts';
import { MonoRequestController } from './MonoRequestController.ts';
import { MonoSoundController } from './MonoSoundController.ts';

export class MonoGameMovie extends SlotGameMovieBase {
  readonly miniGameButtonPlace = { x: 1033, y: 46 };

  readonly soundController = new MonoSoundController();
  readonly requestController = new MonoRequestController(monoWire);
  readonly popupController = new MonoPopupController(this.layerPopup);
  readonly componentController = new MonoComponentController();
  readonly displayController = new MonoDisplayController();
  readonly gameBoard = new MonoGameBoard();
  readonly reelFilter = new MonoReelFilter();
  protected readonly background: Texture = texture(atlas.background, 'RozivovoSlotBackground');
  // To the right of the closed chat panel.
  protected override readonly matchIdLook = { x: 32, y: 84 };

  /** The wheel and the curtains lie under the popups. */
  protected override get layers(): Container[] {
    return [this.layerBackground, this.layerComponent, this.layerEffect, this.layerWaitingRoom, this.layerPopup];
  }

  protected override get parts(): SlotPart[] {
    return [this.reelFilter, ...super.parts];
  }
}
