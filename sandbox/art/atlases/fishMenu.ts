import { frame } from '../frames.ts';
import type { Frames } from '../frames.ts';
import { roundButton } from '../kit/buttons.ts';
import type { Color } from '../kit/color.ts';
import { inset } from '../kit/combine.ts';
import type { GlyphName } from '../kit/glyphs.ts';

const PLAIN = ['Up', 'Hover', 'Down'];
const CAPITAL = ['_UP', '_HOVER', '_DOWN'];

/** The buttons are stacked edge to edge, so the space between them is part of the picture. */
const AIR = 0.03;

const states = (name: string, icon: GlyphName, color: Color, endings = PLAIN, size = 60): Frames =>
  Object.fromEntries(
    (['up', 'hover', 'down'] as const).map((press, i) => [
      name + endings[i]!,
      frame(size, size, inset(size * AIR, roundButton(icon, color, press))),
    ]),
  );

/** The buttons of a fish room; they lie with those of the lobby. */
export const fishMenu: Frames = {
  ...states('BtnOpenMenu', 'arrowLeft', 'violet', CAPITAL),
  ...states('BtnSoundOn', 'speaker', 'blue'),
  BtnSoundOffUp: frame(60, 60, inset(60 * AIR, roundButton('mute', 'grey'))),
  ...states('BtnZoomIn', 'zoomIn', 'teal', PLAIN, 130),
  ...states('BtnZoomOut', 'zoomOut', 'teal', PLAIN, 130),
  ...states('BtnRewardValue', 'fish', 'orange', CAPITAL),
  ...states('BtnBackToLobby', 'home', 'red'),
};
