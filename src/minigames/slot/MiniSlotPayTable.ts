/*
 * Builds the popup that explains the slot's wins: a grid pairing symbols with multipliers, two
 * rows of equations below it, and a button that hides the popup. Symbols are looked up through the
 * multiplier in `Configs`, so grid and rows both follow the configuration. The helpers place parts
 * by their middles, which lets grid, rows and symbol groups share the same arithmetic. Grid and
 * rows are cached together as one texture, which has to be drawn again when a late picture
 * arrives.
 */
import { Container } from 'pixi.js';
import { Configs } from '../../core/Configs.ts';
import { latePicturesOf } from '../../net/resources/LatePicture.ts';
import type { Pattern, WinType } from '../../rules/mini/slotLines.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { fitFontSize } from '../../ui/extensions/text.ts';
import type { MiniGameBase } from '../MiniGameBase.ts';
import { miniText, OWN_ATLAS } from '../MiniGameResources.ts';
import { centred, label, OUTLINE } from '../shared/looks.ts';
import { MiniGamePopupBase, POPUP_SIZE } from '../shared/MiniGamePopupBase.ts';
import { MiniTextButton } from '../shared/MiniTextButton.ts';
import { CELL_SIZE, MiniSlotSymbol } from './MiniSlotSymbol.ts';
import { MiniSlotTables, slotTexture } from './MiniSlotTables.ts';

const CELL_COLORS = { fill: 0x1a042d, border: 0x543170 };

const GOLD = [0xffc20f, 0xf7991d];
/** The middle of the first cell. */
const CONTENT = { x: 150, y: 123 };
const CELL = { width: 153, height: 90, gap: 10, columns: 4 };
/**
 * `x` is the middle of the grid: four columns 163 apart have their middles from 0 to 489. A
 * `pitch` of 60 leaves 10 between two boxes of height 50.
 */
const ROW = { x: 245, height: 50, pitch: 60, gap: 8 };

/** In grid order; the first is the jackpot. */
const CELLS: (WinType | undefined)[] = [
  undefined,
  'WinType1',
  'WinType2',
  'WinType3',
  'WinType4',
  'WinType7',
  'WinType5',
  'WinType8',
];

const valueOf = (type?: WinType): number | undefined => type && Configs.MiniSlotConfig.LineWin[type];
/**
 * Goes from type to multiplier and back to patterns, so two types with equal multipliers would
 * both show the patterns of the one found first. No type gives the jackpot pattern, and an `index`
 * past the last pattern gives an empty one.
 */
const patternOf = (type?: WinType, index = 0): Pattern => MiniSlotTables.getTypeWin(valueOf(type))[index] ?? [];

function box(width: number, height: number): Graphics {
  return Graphics.RoundedRect(-width / 2, -height / 2, width, height, 20, CELL_COLORS.fill, 1, 2, CELL_COLORS.border);
}

/** Centred parts side by side, centred as a whole. */
function inRow(parts: Container[], gap = 0): Container {
  // Starting the sum at `-gap` leaves one gap fewer than parts. Widths 40 and 60 with a gap of 8
  // make 108, so `x` starts at -54 and the parts' middles land on -34 and 24. The parts must have
  // their origin in the middle.
  let x = -parts.reduce((sum, part) => sum + part.width + gap, -gap) / 2;
  for (const part of parts) {
    part.x = x + part.width / 2;
    x += part.width + gap;
  }
  return new Container({ children: parts });
}

/** The win types with their symbols and multipliers. */
export class MiniSlotPayTable extends MiniGamePopupBase {
  constructor(game: MiniGameBase) {
    super(...POPUP_SIZE, game);
    this.label = 'miniSlotPayTable';
    const middle = this.popupWidth / 2;
    const style = { fontSize: 24, ...OUTLINE };
    const button = new MiniTextButton(slotTexture('btnGreen'), miniText('mini_slot_key_continue'), style);
    button.position.set(middle, this.popupHeight - 12 - button.height / 2);
    button.pointerTap(() => this.hide());
    const content = new Container({ ...CONTENT, children: [...this._createCells(), ...this._createRows()] });
    this.addChild(centred(slotTexture('titleGuide'), middle, 10), content, button);
    // From here on, changes to the children stay unseen until the cache texture is updated.
    content.cacheAsTexture({ antialias: true });
    // The first drawing may have only shadows of the symbols.
    for (const picture of latePicturesOf(OWN_ATLAS)) picture.on('update', () => content.updateCacheTexture());
  }

  private _createCells(): Container[] {
    return CELLS.map((type, index) => {
      const symbols = this._symbols(patternOf(type), 0.7);
      const text = type ? `x${valueOf(type)}` : miniText('key_jackpot');
      const value = label(text, { fontSize: 24, fill: type ? 0xffffff : GOLD }, 0, 24);
      // Leaves 8 free on each side, however long the translated jackpot word is.
      fitFontSize(value, CELL.width - 16);
      symbols.y = -16;
      return new Container({
        x: (index % CELL.columns) * (CELL.width + CELL.gap),
        y: Math.floor(index / CELL.columns) * (CELL.height + CELL.gap),
        children: [box(CELL.width, CELL.height), symbols, value],
      });
    });
  }

  private _createRows(): Container[] {
    const symbols = (type: WinType, index = 0): Container => this._symbols(patternOf(type, index), 0.6);
    const sign = (text: string): Container => label(text, { fontSize: 30 });
    const times = (type: WinType): Container => label(`x${valueOf(type)}`, { fontSize: 30, fill: GOLD });
    const rows = [
      { width: 430, parts: [symbols('WinType1'), sign('='), symbols('WinType1', 1), sign('='), times('WinType1')] },
      {
        width: 515,
        parts: [
          symbols('WinType6'),
          sign('='),
          symbols('WinType7'),
          sign('+'),
          symbols('WinType8'),
          sign('='),
          times('WinType6'),
        ],
      },
    ];
    // Two lines of cells make 190. As the origin is the middle of the first cell, the grid ends at
    // 145; the first row's middle at 180 puts its upper edge at 155, one gap below.
    const gridHeight = 2 * CELL.height + CELL.gap;
    return rows.map(({ width, parts }, index) => {
      const children = [box(width, ROW.height), inRow(parts, ROW.gap)];
      return new Container({ x: ROW.x, y: gridHeight - 10 + index * ROW.pitch, children });
    });
  }

  /** Both skins have the same symbols. */
  private _symbols(pattern: Pattern, scale: number): Container {
    const pictures = pattern.map((id) => centred(MiniSlotSymbol.getTextureById(id)));
    // The size must be set before `inRow` reads the widths.
    for (const picture of pictures) picture.setSize(CELL_SIZE.default * scale);
    return inRow(pictures);
  }
}
