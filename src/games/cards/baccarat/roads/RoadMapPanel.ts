/*
 * Holds the bead road, the big road in a small and a full-screen form, and two previews of what
 * the derived roads would draw next. Each result goes to all three grids, and clearing empties
 * them together with the previews. The full-screen road lives in the game's popup layer and not in
 * this panel, so the panel has to update, show and dispose of it itself.
 */
import { Container } from 'pixi.js';
import { stringText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import type { Ask, RoadColour } from '../../../../rules/baccarat/roads.ts';
import { fitFontSize } from '../../../../ui/extensions/text.ts';
import { game } from '../game.ts';
import { font, makeButton, makeSprite, makeText } from '../parts.ts';
import { BigRoadFullView } from './BigRoadFullView.ts';
import { BeadRoadGrid, BigRoadGrid } from './grids.ts';
import { BigEyeRoadIcon, CockroachRoadIcon, ICON_SIZE, SmallRoadIcon } from './icons.ts';
import { PANEL, ROAD_ATLAS, RoadPanelBase } from './RoadPanelBase.ts';

/** What the derived roads would draw if one side won next. */
class AskPreview extends Container {
  /**
   * The names must match the fields of Ask, because show looks up each icon's mark by its name.
   * Their order here is also the order on the screen.
   */
  private readonly _icons = {
    bigEyeRoad: new BigEyeRoadIcon(),
    smallRoad: new SmallRoadIcon(),
    cockroachRoad: new CockroachRoadIcon(),
  };

  constructor(frame: string, captionKey: string) {
    super();
    const y = this.addChild(makeSprite(ROAD_ATLAS, frame)).height / 2;
    const caption = makeText(stringText(captionKey), { fontFamily: font('FESTERBOLD'), fontSize: 16 }, { x: 40, y });
    // Centred on 40 and at most 74 wide, the caption ends at 77, before the first icon, whose
    // middle is at 88.
    fitFontSize(this.addChild(caption), 74);
    Object.values(this._icons).forEach((icon, i) => this.addChild(icon).position.set(88 + i * (ICON_SIZE + 12), y));
  }

  show(ask: Ask): void {
    for (const [road, icon] of Object.entries(this._icons)) icon.updateTexture(ask[road as keyof Ask]);
  }
}

/** The left panel: bead road, big road and the two asks. */
export class RoadMapPanel extends RoadPanelBase {
  readonly compoBeadRoad = new BeadRoadGrid();
  readonly compoBigRoadMini = new BigRoadGrid();
  /**
   * The game and its popup layer must exist before this panel is built, as the view is added to
   * the layer right away.
   */
  readonly compoBigRoadFull = game().layerPopup.addChild(new BigRoadFullView());

  private readonly _askPlayer = new AskPreview('AskPlayer', 'key_ask_player');
  private readonly _askBanker = new AskPreview('AskBanker', 'key_ask_banker');

  constructor() {
    super();
    // Khmer has signs below its letters. The edge keeps them legible on the first row of the grid.
    const style = { fontFamily: font('MyriadPro'), fontSize: 30, stroke: PANEL.colour, strokeThickness: 4 };
    const title = makeText(stringText('key_title_road_map').toUpperCase(), style, { anchor: 0, x: 10, y: 12 });
    // The result is the height at which the row of previews and the expand button goes, below the
    // grids.
    const y = this._stackGrids(this.compoBeadRoad, this.compoBigRoadMini);
    const { x, width } = this.compoBigRoadMini;
    this._askPlayer.position.set(x, y);
    // Uses the width of the first preview, so a wider frame pushes the second one to the right.
    this._askBanker.position.set(x + this._askPlayer.width + 18, y);

    const face = texture(ROAD_ATLAS, 'BtnExpansion');
    const place = { x: x + width - face.width / 2, y: y + this._askPlayer.height / 2 };
    const expand = makeButton({ name: 'btnExpansion', face, ...place }, () => this.compoBigRoadFull.show());
    this.addChild(title, this._askPlayer, this._askBanker, expand);
  }

  updateRoad(resultIds: readonly number[], winningPoint: number): void {
    // The small and the full road get the same results in the same order, so they show the same
    // course of the game.
    this.compoBeadRoad.updateRoad(resultIds);
    this.compoBigRoadMini.updateRoad(resultIds);
    this.compoBigRoadFull.updateRoad(resultIds, winningPoint);
  }

  checkCleanRoad(colour: RoadColour): boolean {
    // Either grid being full is enough. The full view is not asked, though cleanUIGrid empties it
    // with the others.
    return this.compoBigRoadMini.isClean(colour) || this.compoBeadRoad.isClean(colour);
  }

  cleanUIGrid(): void {
    // Two empty asks leave every preview icon without a colour, so no forecast of the old board
    // remains.
    this.updateAskPlayerBanker({}, {});
    this.compoBigRoadMini.cleanUIRoad();
    this.compoBigRoadFull.cleanUIRoad();
    this.compoBeadRoad.cleanUIGrid();
  }

  updateAskPlayerBanker(player: Ask, banker: Ask): void {
    this._askPlayer.show(player);
    this._askBanker.show(banker);
  }

  override dispose(): void {
    // Disposing of this panel would not reach the view, which has another parent.
    this.compoBigRoadFull.dispose();
    super.dispose();
  }
}
