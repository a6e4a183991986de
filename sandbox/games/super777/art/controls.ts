import { frame } from '../../../art/frames.ts';
import type { Draw, Frame, Frames } from '../../../art/frames.ts';
import { button, roundButton } from '../../../art/kit/buttons.ts';
import type { Color } from '../../../art/kit/color.ts';
import { disabled, filtered, layers, lifted, onGrid, placed } from '../../../art/kit/combine.ts';
import { glyph } from '../../../art/kit/glyphs.ts';
import type { GlyphName } from '../../../art/kit/glyphs.ts';
import { filled, gleam, GOLD, radial } from '../../../art/kit/paint.ts';
import { hairline, panel, well } from '../../../art/kit/panels.ts';
import { reaching } from '../../../art/kit/reaching.ts';
import { titlePlate } from '../../../art/kit/ribbons.ts';
import { circle } from '../../../art/kit/shapes.ts';
import { buttonFrames, roundFrames, threeLooks } from '../../../art/kit/slotBar.ts';
import { hudFrames } from '../../../art/kit/slotHud.ts';
import { GOLD_TEXT, text } from '../../../art/kit/text.ts';
import { LINE_COLORS } from './cabinet.ts';
import { helm, parchment, planks, rope, shape, WOOD, woodPanel } from './pirate.ts';

const hud = hudFrames(WOOD);
const pick = (...names: string[]): Frames => Object.fromEntries(names.map((name) => [name, hud[name]!]));

const box = panel({ color: '#241208', radius: 10, rimWidth: 2, shadow: 0 });
const DARK_WOOD = ['#4a2610', '#321808', '#200e04'];

const round = (name: string, icon: GlyphName | Draw, color: Color, off?: string): Frames =>
  roundFrames({ ...threeLooks(name), ...(off && { off }) }, 60, icon, color);

const wheel: Draw = layers(
  // Dark handles: one of them always lies on the sign.
  helm(GOLD, ['#8a5426', '#4a2610']),
  onGrid((ctx) => {
    // A pearl, on which the app's green word is clear.
    filled(
      ctx,
      circle(50, 50, 29),
      radial(ctx, 50, 54, 0, 32, ['#ffffff', [0.6, '#fff6dc'], [0.85, '#e8c98a'], '#a8702a']),
    );
    gleam(ctx, 50, 28, 15, 5, 0, 0.6);
  }),
);

const JACKPOT_ROW = { plates: 70, amounts: 143 };

/** The app sets the four plates at different heights, and the amounts below them. All are to stand in one row. */
function jackpotPlate(name: string, title: string, color: Color, y: number): Frames {
  const plate = placed(0, 2, 150, 56, titlePlate(color, title));
  // The amount's distance is half the height of the box.
  const height = 2 * (JACKPOT_ROW.amounts - y);
  const up = y - height / 2 - JACKPOT_ROW.plates;
  const raised = (...draws: Draw[]): Frame => reaching({ up, down: 70 - height - up }, 150, height, ...draws);
  return { [name]: raised(plate), [`${name}Disable`]: raised(filtered('brightness(0.85)', plate)) };
}

const lineButtons = LINE_COLORS.map((color, index) => [
  `BtnLine000${index + 1}`,
  frame(50, 50, roundButton(text(String(index + 1), { ...GOLD_TEXT, fill: ['#ffffff'], size: 26 }), color)),
]);

export const buttonAtlas: Frames = {
  BgSoDong: frame(120, 46, box),
  BgChung: frame(155, 48, box),
  // Its title stands on its upper edge.
  BgResult: reaching({ up: 7 }, 204, 96, box, placed(36, 27, 132, 40, parchment)),
  BgSpin: frame(
    180,
    188,
    placed(6, 10, 168, 168, lifted(onGrid((ctx) => shape(ctx, circle(50, 50, 46), ['#12557e', '#082440'], 0, 100, 2)))),
    // Behind the hint, of which the wheel covers only the middle.
    placed(4, 1, 172, 26, box),
  ),
  BtnSpinNormal: frame(216, 216, wheel),
  BtnSpinDisable: frame(216, 216, disabled(wheel)),
  ...buttonFrames({ up: 'BtnAutoSpinNormal', hover: 'BtnAutoSpinHover', down: 'BtnAutoSpinDown' }, 150, 54, (press) =>
    button({ color: 'blue', press }),
  ),
  ...buttonFrames({ up: 'BtnBetAllNormal', off: 'BtnBetAllDisable' }, 150, 54, () => button({ color: 'red' })),
  ...Object.fromEntries(lineButtons),
  ...jackpotPlate('BgMini', 'MINI', 'green', 108),
  ...jackpotPlate('BgMinor', 'MINOR', 'blue', 110),
  ...jackpotPlate('BgMaJor', 'MAJOR', 'purple', 106),
  ...jackpotPlate('BgGrand', 'GRAND', 'red', 100),

  ...round('BtnSocialFace', text('f', { fill: ['#ffffff'], weight: 900, size: 36 }), '#2d5fd0'),
  ...round('BtnSocialMessage', 'send', '#1a9be8'),
  ...round('BtnNextTutorial', 'arrowRight', 'teal', 'BtnNextTutorialDisable'),
  ...round('BtnBackTutorial', 'arrowLeft', 'teal', 'BtnBackTutorialDisable'),
  ...buttonFrames(threeLooks('BtnExitTutorial', 'Enable'), 200, 60, (press) => button({ color: 'red', press })),
  ...roundFrames({ up: 'BtnChatUp', hover: 'BtnChatHover' }, 60, 'chat', 'teal'),
  // Narrower than the part that takes taps, because an amount ends beside it.
  ...buttonFrames({ up: 'BtnOpenNotifyUp', hover: 'BtnOpenNotifyHover' }, 38, 56, (press) =>
    placed(6, 0, 26, 56, button({ color: 'teal', press, round: 0.2 })),
  ),
  NotifyItem: frame(24, 24, glyph('arrowRight')),
  BackgroundThum: frame(9, 260, well('#6b3716', 0.3, 4)),
  BgInfo: frame(80, 100, box),
  ...pick('Avatar', 'BtnGift'),
};

export const topFrames: Frames = {
  ...pick('BgTop', 'bgBtn', 'btnBuy', 'CoinWin', 'bgProcessLevel', 'processLevel', 'startLevel', 'DefaultAvatarBCST'),
  ...pick('BtnSetting', 'btnHome', 'btnMail', 'btnMinigame', 'BtnGuide', 'btnEvent', 'btnFanPage', 'btnBonus'),
  ...pick('UserOnline', 'Light'),
  bgInfo: frame(120, 52, box),
};

export const panelFrames: Frames = {
  BgFooter: frame(1280, 112, planks(28, DARK_WOOD), (ctx, w) => rope(ctx, `M0 4H${w}`, 6)),
  BackGroundNotify: frame(250, 352, placed(14, 0, 232, 352, woodPanel(14, 4)), placed(24, 43, 212, 299, parchment)),
  Thumb: frame(9, 20, panel({ color: 'red', radius: 4, rimWidth: 1, shadow: 0 })),
  lineNotify: frame(212, 12, (ctx, w) => rope(ctx, `M4 8H${w - 4}`, 4)),
  botNotify: frame(150, 30, placed(40, 24, 110, 4, hairline(WOOD))),
  BackgroundListRow: frame(125, 182, woodPanel(10, 3, DARK_WOOD)),
  BackgroundTutorial: frame(
    1093,
    660,
    woodPanel(28, 8),
    placed(44, 88, 1005, 496, panel({ color: '#0d3350', radius: 16, rimWidth: 3, shadow: 0 })),
  ),
};
