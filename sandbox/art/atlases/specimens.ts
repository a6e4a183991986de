/*
 * Lays out samples of the drawing kit in three atlases: controls, glyphs and coins. The plain
 * coloured buttons and the glyphs follow the kit's own lists, so a new colour or glyph turns up
 * here without an edit. The other samples are written out by hand to show particular options, such
 * as different scripts, pressed states and missing rims.
 */
import type { AtlasTable, Frames } from '../frames.ts';
import { frame, series } from '../frames.ts';
import { button, checkBox, closeButton, radioButton, roundButton, toggle } from '../kit/buttons.ts';
import { COLORS } from '../kit/color.ts';
import type { ColorName } from '../kit/color.ts';
import { coin, coinPile, coinStack } from '../kit/coins.ts';
import { glyph, GLYPH_NAMES } from '../kit/glyphs.ts';
import { SILVER } from '../kit/paint.ts';
import { panel, plate, well } from '../kit/panels.ts';
import { GOLD_TEXT, text } from '../kit/text.ts';

/**
 * Object.keys is typed as plain strings; the cast gives button the names it accepts.
 */
const colors = Object.keys(COLORS) as ColorName[];
/**
 * Makes one frame per name and keys it by that name. The colours are spread in before the controls
 * written by hand, so a colour called like one of those, say round, would lose its picture to the
 * later entry.
 */
const each = <T extends string>(names: readonly T[], make: (name: T) => Frames[string]): Frames =>
  Object.fromEntries(names.map((name) => [name, make(name)]));

/** One of everything the kit can do, to look at while drawing: no app asks for these. */
export const specimens: AtlasTable = {
  SpecimenControls: {
    ...each(colors, (color) => frame(200, 70, button({ color, label: 'Play 123' }))),
    hover: frame(200, 70, button({ press: 'hover', label: 'Hover', icon: 'gift' })),
    down: frame(200, 70, button({ press: 'down', label: 'Down', icon: 'gift' })),
    off: frame(200, 70, button({ press: 'off', label: 'Off', icon: 'gift' })),
    pill: frame(260, 90, button({ color: 'orange', round: 0.5, label: 'លេងឥឡូវនេះ', labelLook: GOLD_TEXT })),
    thai: frame(260, 90, button({ color: 'pink', round: 0.5, rim: SILVER, label: 'เล่นเลย' })),
    vietnamese: frame(260, 90, button({ color: 'blue', rim: false, label: 'Đồng ý' })),
    close: frame(60, 60, closeButton()),
    closeDown: frame(60, 60, closeButton('down')),
    round: frame(100, 100, roundButton('gear')),
    on: frame(90, 46, toggle(true)),
    offToggle: frame(90, 46, toggle(false)),
    checkOn: frame(44, 44, checkBox(true)),
    checkOff: frame(44, 44, checkBox(false)),
    radioOn: frame(44, 44, radioButton(true)),
    radioOff: frame(44, 44, radioButton(false)),
    panel: frame(420, 300, panel({ lattice: true })),
    panelBlue: frame(300, 200, panel({ color: 'blue', rim: SILVER })),
    panelPlain: frame(300, 200, panel({ color: 'night', rim: false, opacity: 0.8 })),
    well: frame(300, 50, well()),
    plate: frame(220, 48, plate()),
    title: frame(400, 80, text('JACKPOT 1.234.567', GOLD_TEXT)),
  },
  SpecimenGlyphs: each(GLYPH_NAMES, (name) => frame(72, 72, glyph(name))),
  SpecimenCoins: {
    ...series('coin', 12, 90, 90, (phase) => coin(phase)),
    pile: frame(220, 150, coinPile()),
    stack: frame(90, 120, coinStack(6)),
  },
};
