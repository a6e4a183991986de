import type { Texture } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import type { SlotPart } from '../framework/parts.ts';
import { SlotGameMovieBase } from '../framework/SlotGameMovieBase.ts';
import { atlas } from './atlases.ts';
import { GoldenFangComponentController } from './GoldenFangComponentController.ts';
import { GoldenFangDisplayController } from './GoldenFangDisplayController.ts';
import { GoldenFangGameBoard } from './GoldenFangGameBoard.ts';
import { GoldenFangPopupController } from './GoldenFangPopupController.ts';
import { GoldenFangRequestController } from './GoldenFangRequestController.ts';
import { GoldenFangSoundController } from './GoldenFangSoundController.ts';

export class GoldenFangGameMovie extends SlotGameMovieBase {
  readonly miniGameButtonPlace = { x: 48, y: 62 };

  readonly requestController = new GoldenFangRequestController();
  readonly popupController = new GoldenFangPopupController(this.layerPopup);
  readonly componentController = new GoldenFangComponentController();
  readonly displayController = new GoldenFangDisplayController();
  readonly soundController = new GoldenFangSoundController();
  readonly gameBoard = new GoldenFangGameBoard();
  protected readonly background: Texture = texture(atlas.background, 'GoldenFangBackground');
  protected override readonly matchIdLook = {
    x: 1120,
    y: 575,
    anchor: { x: 1, y: 0.5 },
    style: { fill: 'white', fontSize: 22, fontWeight: 'bold' as const },
  };

  /** The display controller comes first, so the jackpot's explosion lies above its effects. */
  protected override get parts(): SlotPart[] {
    return [this.soundController, this.displayController, this.componentController, this.popupController];
  }
}
