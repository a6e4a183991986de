import type { Text, Texture } from 'pixi.js';
import { texture } from '../../../net/resources/Atlases.ts';
import { SlotGameMovieBase } from '../framework/SlotGameMovieBase.ts';
import { atlas } from './atlases.ts';
import { V88ComponentController } from './V88ComponentController.ts';
import { V88DisplayController } from './V88DisplayController.ts';
import { V88GameBoard } from './V88GameBoard.ts';
import { V88PopupController } from './V88PopupController.ts';
import { V88RequestController } from './V88RequestController.ts';
import { V88SoundController } from './V88SoundController.ts';

const matchIdAt = (y: number, fontSize: number) => ({
  y,
  style: { fill: 0xffea00, fontSize, fontWeight: 'bold' as const },
});
const MATCH_ID = { usual: matchIdAt(105, 22), underGoldButton: matchIdAt(165, 16) };

export class V88GameMovie extends SlotGameMovieBase {
  readonly miniGameButtonPlace = { x: 892, y: 48 };

  readonly requestController = new V88RequestController();
  readonly popupController = new V88PopupController(this.layerPopup);
  readonly componentController = new V88ComponentController();
  readonly displayController = new V88DisplayController();
  readonly soundController = new V88SoundController();
  readonly gameBoard = new V88GameBoard();
  protected readonly background: Texture = texture(atlas.background, 'Vovarodu88Background');
  protected override matchIdLook = MATCH_ID.usual;

  /** The match number makes room for the gold hour's button. */
  updatePositionMatchID(isGoldHour: boolean): void {
    this.matchIdLook = isGoldHour ? MATCH_ID.underGoldButton : MATCH_ID.usual;
    const matchId = this.layerBackground.getChildByLabel('matchId') as Text | null;
    if (!matchId) return;
    matchId.y = this.matchIdLook.y;
    matchId.style.fontSize = this.matchIdLook.style.fontSize;
  }
}
