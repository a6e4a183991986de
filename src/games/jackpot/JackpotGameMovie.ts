import { Texture } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { Textures } from '../../net/resources/loadLists.ts';
import { GameMovieBase } from '../shared/GameMovieBase.ts';
import type { ScenePart } from '../shared/GameMovieBase.ts';
import { JackpotComponentController } from './JackpotComponentController.ts';
import { JackpotDisplayController } from './JackpotDisplayController.ts';
import { JackpotGameBoard } from './JackpotGameBoard.ts';
import { JackpotPopupController } from './JackpotPopupController.ts';
import type { JackpotReceiveController } from './JackpotReceiveController.ts';
import { JackpotRequestController } from './JackpotRequestController.ts';
import { JackpotSoundController } from './JackpotSoundController.ts';

/** The jackpot tickets: one draw of twelve face-down coins for the pot of a chosen tier. */
export class JackpotGameMovie extends GameMovieBase {
  readonly miniGameButtonPlace = { x: 1225, y: 120 };

  readonly soundController = new JackpotSoundController();
  readonly requestController = new JackpotRequestController();
  readonly popupController = new JackpotPopupController(this.layerPopup);
  readonly componentController = new JackpotComponentController(this);
  readonly displayController = new JackpotDisplayController(this);
  readonly gameBoard = new JackpotGameBoard();
  protected readonly background: Texture = Textures.get('BGJackpot') ?? Texture.EMPTY;

  get receiveController(): JackpotReceiveController | undefined {
    return AppInfo.preLoader.kingReceiveController?.receiveController as JackpotReceiveController | undefined;
  }

  protected get parts(): ScenePart[] {
    return [this.gameBoard, this.componentController, this.popupController, this.soundController];
  }

  playMove(content: Record<string, unknown>): void {
    this.receiveController?.playMove(content);
  }
}
