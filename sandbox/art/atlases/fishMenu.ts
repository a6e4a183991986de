import type { Color, Frames, GlyphName } from '../kit.ts';
import { frame, roundButton } from '../kit.ts';

const states = (name: string, icon: GlyphName, color: Color): Frames => ({
  [`${name}Up`]: frame(60, 60, roundButton(icon, color)),
  [`${name}Hover`]: frame(60, 60, roundButton(icon, color, 'hover')),
  [`${name}Down`]: frame(60, 60, roundButton(icon, color, 'down')),
});

/** The buttons of a fish room; they lie with those of the lobby. */
export const fishMenu: Frames = states('BtnBackToLobby', 'home', 'red');
