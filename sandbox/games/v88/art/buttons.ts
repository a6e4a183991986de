import { frame, series } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { starBadge } from '../../../art/kit/badges.ts';
import { button, roundButton } from '../../../art/kit/buttons.ts';
import type { Press } from '../../../art/kit/buttons.ts';
import { coin } from '../../../art/kit/coins.ts';
import type { Color } from '../../../art/kit/color.ts';
import { disabled, layers, placed, within } from '../../../art/kit/combine.ts';
import { glow } from '../../../art/kit/effects.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import type { GlyphName } from '../../../art/kit/glyphs.ts';
import { networkMark, roundFace } from '../../../art/kit/lineB.ts';
import { panel, well } from '../../../art/kit/panels.ts';
import { buttonFrames } from '../../../art/kit/slotBar.ts';
import { text } from '../../../art/kit/text.ts';
import { ITEM_RATES } from '../rules.ts';
import { DARK_LACQUER, goldText, LACQUER, TREASURES } from './figures.ts';

/** Neighbouring items overlap; the plate fills the touch area. */
function betItemFrames(rate: number, index: number): Frames {
  const item = (color: Color): Draw =>
    layers(
      placed(2, 16, 162, 74, panel({ color, radius: 18, rimWidth: 4, shadow: 1 })),
      placed(12, 22, 62, 60, TREASURES.at(-1 - index)!),
      placed(78, 30, 76, 44, goldText(`x${rate}`)),
    );
  const name = `Vovarodu88Coin${index + 1}Bet`;
  return {
    [`${name}Up`]: frame(170, 100, item(LACQUER)),
    [`${name}Hover`]: frame(170, 100, item('orange')),
    [`${name}Disable`]: frame(170, 100, disabled(item(LACQUER))),
    [`${name}Choice`]: frame(170, 100, item('#17913a')),
  };
}

function arrowFrames(side: 'Left' | 'Right'): Frames {
  const name = `Vovarodu88BtnCuoc${side}`;
  return buttonFrames({ up: `${name}Up`, hover: `${name}Hover`, off: `${name}Disable` }, 48, 70, (press) =>
    button({ color: 'red', icon: `arrow${side}`, press, round: 0.2 }),
  );
}

/** The digits of the free spins stand 5 pixels right of the middle, and so does the ball. */
const ball = (color: Color, press: Press, icon?: Draw): Draw =>
  placed(
    15,
    2,
    180,
    180,
    roundButton(undefined, 'gold', press),
    within(0.08, 0.08, 0.84, 0.84, roundButton(icon, color, press)),
  );
const spinArrows = glyph('refresh', ['#ffffff', '#ffe9a0']);

/** A switch's third picture is both its pressed and its disabled look. */
const switchFrames = (name: string, up: string, icon: GlyphName, color: Color, width: number): Frames =>
  buttonFrames({ up, hover: `${name}Hover`, down: `${name}Disable` }, width, 60, (press) =>
    button({ color, icon, press, round: 0.5 }),
  );

const shareFrames = (name: string, up: string, icon: GlyphName | Draw, color: Color): Frames =>
  buttonFrames({ up, hover: `${name}EnableHover`, down: `${name}Disable` }, 70, 70, roundFace(icon, color, 0.06));

const goldPlate = (press: Press): Draw =>
  panel({ color: press === 'up' ? DARK_LACQUER : LACQUER, radius: 14, rimWidth: 3, shadow: 1 });

export const buttonFramesOfBar: Frames = {
  ...(Object.assign({}, ...ITEM_RATES.map(betItemFrames)) as Frames),
  Vovarodu88BtnCuoc: frame(
    110,
    100,
    panel({ color: LACQUER, radius: 16, rimWidth: 4 }),
    placed(7, 56, 96, 36, well('black', 0.75, 12)),
  ),
  ...arrowFrames('Left'),
  ...arrowFrames('Right'),

  ...buttonFrames({ up: 'btnQuayEnable', hover: 'btnQuayEnableHover', off: 'btnQuayDisable' }, 200, 184, (press) =>
    ball('green', press, spinArrows),
  ),
  btnFreeEnable: frame(200, 184, ball('blue', 'up')),
  ...switchFrames('BtnAutoQuay', 'BtnAutoQuayUp', 'auto', 'red', 112),
  ...switchFrames('BtnAutoQuaySelect', 'BtnAutoQuaySelectUp', 'auto', 'green', 112),
  ...switchFrames('BtnTurbo', 'BtnTurbo', 'bolt', 'red', 120),
  ...switchFrames('BtnTurboActive', 'BtnTurboActive', 'bolt', 'green', 120),

  ...buttonFrames({ up: 'btnSoundOn', hover: 'btnSoundOnHover' }, 60, 60, roundFace('speaker', 'red')),
  btnSoundOff: frame(60, 60, roundButton('mute', 'grey')),
  ...buttonFrames({ up: 'btnGuidUp', hover: 'btnGuidHover' }, 72, 72, roundFace('book', 'purple')),
  ...buttonFrames(
    { up: 'Vovarodu88BtnBackGame', hover: 'Vovarodu88BtnBackGameHover' },
    88,
    88,
    roundFace('back', 'green'),
  ),
  ...buttonFrames({ up: 'BtnHomeUp', hover: 'BtnHomeHover', down: 'BtnHomeDown' }, 70, 80, (press) =>
    placed(2, 9, 62, 62, roundButton('home', 'red', press)),
  ),
  ...shareFrames('btnMain', 'btnMainEnableUp', 'friends', 'red'),
  ...shareFrames('btnShareFB', 'btnShareFBEnable', networkMark, 'blue'),
  ...shareFrames('btnShareMS', 'btnShareMSEnable', 'send', 'sky'),

  ...buttonFrames(
    { up: 'Vovarodu88RankUp', hover: 'Vovarodu88RankHover', down: 'Vovarodu88RankDown' },
    144,
    68,
    goldPlate,
  ),
  Vovarodu88TopIcon: frame(44, 44, glow('orange', 0.6), starBadge('red')),
  Vovarodu88RankIcon: frame(34, 34, coin(0, { stamp: 'clock' })),
};

const digit = (value: number): Draw =>
  text(String(value), { fill: ['#ffffff', '#ffe27a'], stroke: '#061a4a', strokeWidth: 0.14, weight: 900, size: 76 });

export const digitFrames: Frames = {
  ...series('enable_', 10, 58, 92, (_, value) => digit(value)),
  ...series('disable_', 10, 58, 92, (_, value) => disabled(digit(value))),
};
