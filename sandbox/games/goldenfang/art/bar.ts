import { frame } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { button, roundButton } from '../../../art/kit/buttons.ts';
import type { Press } from '../../../art/kit/buttons.ts';
import { coin } from '../../../art/kit/coins.ts';
import type { Color } from '../../../art/kit/color.ts';
import { disabled, placed, within } from '../../../art/kit/combine.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import type { GlyphName } from '../../../art/kit/glyphs.ts';
import { arrowFrames, lockableFrames, networkMark, roundFace, topButtonFrames } from '../../../art/kit/lineB.ts';
import { panel, well } from '../../../art/kit/panels.ts';
import { buttonFrames, pressFrames } from '../../../art/kit/slotBar.ts';

/** Neighbouring buttons overlap by 22 pixels, which stay empty. */
const betPlate = (color: Color): Draw =>
  placed(
    14,
    9,
    158,
    74,
    panel({ color, radius: 16, rimWidth: 4, shadow: 2 }),
    placed(10, 12, 40, 46, well('black', 0.45, 12)),
  );
const bet = (draw: Draw) => frame(184, 96, draw);

const TOP = 88;
const topFace = (icon: GlyphName | Draw, color: Color = 'red') => roundFace(icon, color, 0.23);

const autoFace = (color: Color) => (press: Press) => placed(22, 14, 136, 56, button({ color, press, round: 0.5 }));

/** The ball fills the button's touch area. */
const ball = (color: Color, press: Press, icon?: Draw): Draw =>
  placed(
    18,
    43,
    149,
    149,
    roundButton(undefined, 'gold', press),
    within(0.07, 0.07, 0.86, 0.86, roundButton(icon, color, press)),
  );
const spinArrows = glyph('refresh', ['#ffffff', '#ffe9a0']);
const SPIN = [185, 205] as const;

export const barFrames: Frames = {
  BGBtnBetUp: bet(betPlate('#a3121f')),
  BGBtnBetHover: bet(betPlate('orange')),
  BGBtnBetSelect: bet(betPlate('#17913a')),
  BGBtnBetDisable: bet(disabled(betPlate('#a3121f'))),
  ...arrowFrames(36, 42, 'red'),
  bgCuoc: frame(100, 72, placed(0, 26, 100, 42, panel({ color: 'night', radius: 10, rimWidth: 3, shadow: 1 }))),
  bgMyCoin: frame(
    286,
    56,
    panel({ color: '#3a0710', radius: 24, rimWidth: 4, shadow: 1 }),
    placed(14, 11, 34, 34, coin()),
  ),
  myCoin: frame(48, 48, coin()),

  ...pressFrames('BtnAutoScroll', 180, 85, autoFace('purple')),
  BtnAutoScroll_Selected: frame(180, 85, autoFace('green')('up')),
  ...lockableFrames('BtnScroll', ...SPIN, (press) => ball('red', press, spinArrows)),
  BtnFreeEnable: frame(...SPIN, ball('teal', 'up')),
  BtnFreeDisable: frame(...SPIN, disabled(ball('teal', 'up'))),

  ...topButtonFrames(TOP, topFace),
  // Clear of the first jackpot's title.
  ...pressFrames('BtnHome', TOP, TOP, (press) => placed(-10, 0, TOP, TOP, topFace('home')(press))),
  ...buttonFrames(
    { up: 'BtnMain_Up', hover: 'BtnMain_Hover', down: 'BtnMain_Down', off: 'BtnMain_Diable' },
    TOP,
    TOP,
    topFace('friends'),
  ),
  // The messenger's button wears the first set, and the page's the second.
  ...pressFrames('BtnShareFB', TOP, TOP, topFace('send', 'sky')),
  ...pressFrames('BtnShareMS', TOP, TOP, topFace(networkMark, 'blue')),
};
