import { frame, large } from '../../../art/frames.ts';
import type { Draw, Frames } from '../../../art/frames.ts';
import { button, roundButton } from '../../../art/kit/buttons.ts';
import type { Color } from '../../../art/kit/color.ts';
import { disabled, layers, placed, stretched } from '../../../art/kit/combine.ts';
import { glow, sparkle } from '../../../art/kit/effects.ts';
import type { GlyphName } from '../../../art/kit/glyphs.ts';
import { panel } from '../../../art/kit/panels.ts';
import { buttonFrames, roundFrames, threeLooks } from '../../../art/kit/slotBar.ts';
import { hudFrames } from '../../../art/kit/slotHud.ts';
import { text } from '../../../art/kit/text.ts';
import { thereAndBack } from '../../../art/kit/thereAndBack.ts';
import { diamond, ICE } from './symbols.ts';

const hud = hudFrames('violet');
const pick = (...names: string[]): Frames => Object.fromEntries(names.map((name) => [name, hud[name]!]));

const round = (name: string, icon: GlyphName | Draw, color: `#${string}`, off = false): Frames =>
  roundFrames({ ...threeLooks(name), ...(off && { off: `${name}Disable` }) }, 60, icon, color);

/** The word stands 34 below the picture's middle. */
const spinButton = (color: Color, gem = diamond): Draw =>
  layers(placed(10, 60, 210, 82, button({ color, round: 0.4 })), placed(75, 14, 80, 70, gem));

const pill = panel({ color: 'violet', rim: ICE, radius: 10, rimWidth: 2, shadow: 0 });

export const buttonAtlas: Frames = {
  // The captions stand between the plates.
  BgPurple: frame(145, 46, placed(0, 4, 145, 32, pill)),
  BgResult: frame(150, 100, placed(0, 0, 150, 70, glow('purple', 0.35)), placed(5, 60, 140, 32, pill)),
  BtnSpinNormal: frame(230, 140, spinButton('red')),
  BtnSpinDisable: frame(230, 140, spinButton('#a3a8bc', disabled(diamond))),
  BtnGreen: frame(140, 52, button({ color: 'lime', round: 0.3 })),
  BtnAutoSpinActive: frame(140, 52, button({ color: 'orange', round: 0.3 })),
  BtnChat: frame(46, 46, roundButton('chat', 'teal')),
  BtnNotify: frame(46, 46, roundButton('trophy', 'orange')),
  ...round('BtnSocialFace', text('f', { fill: ['#ffffff'], weight: 900, size: 36 }), '#2d5fd0'),
  ...round('BtnSocialMessage', 'send', '#1a9be8'),
  ...round('BtnNextTutorial', 'arrowRight', '#2fb344', true),
  ...round('BtnBackTutorial', 'arrowLeft', '#2fb344', true),
  ...buttonFrames(threeLooks('BtnExitTutorial', 'Enable'), 230, 72, (press) =>
    button({ color: 'purple', press, round: 0.5 }),
  ),
  Footer: frame(120, 130, panel({ color: 'night', rim: ICE, radius: 8, rimWidth: 3, shadow: 0, opacity: 0.9 })),
  // The player's name stands above the plate.
  BgInfo: frame(100, 110, placed(4, 13.5, 92, 90.5, pill), placed(10, 80, 20, 20, diamond)),
  ...pick('Avatar'),
};

export const topFrames: Frames = {
  ...pick('BgTop', 'bgInfo', 'CoinWin', 'bgProcessLevel', 'processLevel', 'startLevel', 'DefaultAvatarBCST'),
  ...pick('BtnSetting', 'btnHome', 'btnMail', 'btnMinigame', 'BtnGuide', 'btnEvent', 'btnFanPage'),
  bgBtn: frame(80, 60, panel({ color: 'violet', radius: 18, rimWidth: 3, shadow: 1 })),
  btnBuy: frame(154, 54, button({ color: 'green', round: 0.3 })),
};

/** Light that breathes behind the spin button. */
const spinGlow = (strength: number): Draw =>
  layers(glow('pink', 0.5 + 0.4 * strength), placed(220, 10, 60, 60, stretched(strength, strength, sparkle())));

export const spinGlowFrames: Frames = large(0.5, thereAndBack(6, 300, 200, spinGlow)('BtnSpin'));
