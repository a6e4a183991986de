import { Container } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import type { SlotPart } from '../framework/parts.ts';
import { SlotGameMovieBase } from '../framework/SlotGameMovieBase.ts';
import { atlas } from './atlases.ts';
import { CandyComponentController } from './CandyComponentController.ts';
import { CandyDisplayController } from './CandyDisplayController.ts';
import { CandyGameBoard } from './CandyGameBoard.ts';
import { CandyPopupController } from './CandyPopupController.ts';
import { CandyRequestController } from './CandyRequestController.ts';
import { CandySoundController } from './CandySoundController.ts';
import { pony } from './textStyles.ts';

/** A nine-by-nine board of candies, played as a slot: the server resolves the cascade and the app replays it. */
export class CandyGameMovie extends SlotGameMovieBase {
  readonly miniGameButtonPlace = { x: 1212, y: 665 };

  readonly layerEffectItem = new Container({ label: 'layerEffectItem' });

  readonly requestController = new CandyRequestController();
  readonly popupController = new CandyPopupController(this.layerPopup);
  readonly displayController = new CandyDisplayController();
  readonly componentController = new CandyComponentController();
  readonly soundController = new CandySoundController();
  readonly gameBoard = new CandyGameBoard();
  protected readonly background: Texture = texture(atlas.background, 'Background');
  protected override readonly matchIdLook = {
    x: 10,
    y: 70,
    style: { ...pony(18), fill: 0xffff00, dropShadow: true, dropShadowDistance: 2 },
  };

  protected override get layers(): Container[] {
    return [this.layerBackground, this.layerEffectItem, this.layerComponent, this.layerEffect, this.layerPopup];
  }

  /** The display controller's machine and popup lie under the components of their layers. */
  protected override get parts(): SlotPart[] {
    return [this.soundController, this.displayController, this.componentController, this.popupController];
  }

  /** A changed text or a new particle makes PixiJS batch its whole render group again, so busy parts get their own. */
  protected override build(): void {
    super.build();
    const { compoGroupScrollLine, compoCoinJackpot, compoButton } = this.componentController;
    for (const busy of [compoGroupScrollLine, compoCoinJackpot, compoButton, this.layerEffect])
      busy?.enableRenderGroup();
  }
}
