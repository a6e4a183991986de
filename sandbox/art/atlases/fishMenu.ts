import type { Color, Frames, GlyphName } from '../kit.ts';
import { frame, roundButton } from '../kit.ts';

const PLAIN = ['Up', 'Hover', 'Down'];
const CAPITAL = ['_UP', '_HOVER', '_DOWN'];

const states = (name: string, icon: GlyphName, color: Color, endings = PLAIN): Frames =>
  Object.fromEntries(
    (['up', 'hover', 'down'] as const).map((press, i) => [
      name + endings[i]!,
      frame(60, 60, roundButton(icon, color, press)),
    ]),
  );

/** The buttons of a fish room; they lie with those of the lobby. */
export const fishMenu: Frames = {
  ...states('BtnOpenMenu', 'arrowLeft', 'violet', CAPITAL),
  ...states('BtnSoundOn', 'speaker', 'blue'),
  BtnSoundOffUp: frame(60, 60, roundButton('mute', 'grey')),
  ...states('BtnZoomIn', 'zoomIn', 'teal'),
  ...states('BtnZoomOut', 'zoomOut', 'teal'),
  ...states('BtnRewardValue', 'coin', 'orange', CAPITAL),
  ...states('BtnBackToLobby', 'home', 'red'),
};
