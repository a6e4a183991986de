import { Container, Sprite, Texture } from 'pixi.js';
import { textures } from '../../../../net/resources/Atlases.ts';
import { drawnDisc } from '../../../../ui/drawnTexture.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { ITEM_HEIGHT, POSITION_LINE } from './linePlaces.ts';

const COLOR_NORMAL = 0x1e0d03;
const COLOR_WIN = 0xff0000;
const RADIUS = ITEM_HEIGHT / 2;
/** The picture reaches this far beyond its circle. */
const OVERHANG = 2;

const disc = drawnDisc(ITEM_HEIGHT, { fill: 'white', line: 0 });

/** The numbered circle of one line. Its picture lies in a layer under all circles. */
export class ItemBetLine extends Container {
  readonly lineBet: Sprite;

  private readonly _background = this.addChild(new Sprite({ texture: disc(), tint: COLOR_NORMAL }));

  constructor(
    readonly id: number,
    isGroupLeft: boolean,
    x: number,
    y: number,
  ) {
    super({ label: `itemBetLine${id}`, x, y });
    this.lineBet = new Sprite({
      texture: textures(atlas.line, 'line')[id - 1] ?? Texture.EMPTY,
      anchor: { x: isGroupLeft ? 0 : 1, y: 0 },
      x: isGroupLeft ? x - OVERHANG : x + ITEM_HEIGHT + OVERHANG,
      y: y + POSITION_LINE[id - 1]!,
      visible: false,
    });
    this.addChild(centredText(String(id), { fontSize: 14, fontWeight: 'bold', fill: 'white' }, RADIUS, RADIUS));
    this.interactButtonMode = true;
    this.pointerOver(() => (this.lineBet.visible = true));
    this.pointerOut(() => (this.lineBet.visible = false));
    this.mouseclick = () => this.onClickItemBetLine();
  }

  /** A winning line has a red circle and shows its picture. */
  showWin(hasWon: boolean): void {
    this._background.tint = hasWon ? COLOR_WIN : COLOR_NORMAL;
    this.lineBet.visible = hasWon;
  }

  /** A phone has no hover, so a tap puts this many lines in play. */
  onClickItemBetLine(): void {
    const { displayController, componentController } = game();
    if (!displayController.warnOfFreeSpins()) componentController.compoBet.onClickItemBetLine(this.id);
  }
}
