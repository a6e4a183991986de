import { frame } from '../frames.ts';
import type { AtlasTable, Draw, Frames } from '../frames.ts';
import { button, closeButton, radioButton, roundButton } from '../kit/buttons.ts';
import type { ButtonLook, Press } from '../kit/buttons.ts';
import { coin } from '../kit/coins.ts';
import { clear, light } from '../kit/color.ts';
import { inset, layers, placed } from '../kit/combine.ts';
import { glyph } from '../kit/glyphs.ts';
import { filled, GOLD, linear, lined, shadowed, SILVER } from '../kit/paint.ts';
import { panel, well } from '../kit/panels.ts';
import { rounded } from '../kit/shapes.ts';
import { fishMenu } from './fishMenu.ts';

/** The looks of one button, by the endings that their names have. */
function pressed(w: number, h: number, look: ButtonLook, names: Record<string, Press>): Frames {
  return Object.fromEntries(
    Object.entries(names).map(([name, press]) => [name, frame(w, h, button({ ...look, press }))]),
  );
}

/** A field of a drop-down list. */
const field = (color: string, lit = 0): Draw => {
  return (ctx, w, h) => {
    const shape = rounded(1.5, 1.5, w - 3, h - 3, 8);
    filled(ctx, shape, linear(ctx, 0, 0, 0, h, [light(color, 0.16 + lit), color, light(color, lit)]));
    lined(ctx, shape, linear(ctx, 0, 0, 0, h, lit ? GOLD : [clear('#c59bff', 0.8), clear('#7a4bc9', 0.6)]), 2);
  };
};

const combo = (color: string, lit = 0): Draw =>
  layers(field(color, lit), placed(240, 9, 26, 26, glyph('arrowDown', GOLD)));

/** Far above its frame's middle, which the app puts on a jackpot's amount: the VIP level stands on the name above. */
const padlock: Draw = (ctx, w) => {
  shadowed(ctx, 'rgba(0,0,0,0.6)', 4, 1, () =>
    lined(ctx, rounded(11, 6, w - 22, 40, 11), linear(ctx, 0, 0, w, 0, SILVER), 6),
  );
  placed(1, 18, w - 2, 45, panel({ color: '#4a1f86', radius: 10, rimWidth: 3, shadow: 1 }))(ctx, w, 0);
};

/** Buttons, lists and small icons that all popups share. */
export const popupButtons: AtlasTable = {
  AtlasButton: {
    ...fishMenu,
    btnClose: frame(64, 64, closeButton()),
    btnReceiveUp: frame(250, 80, button({ color: 'yellow', round: 0.5 })),
    lockGame: frame(50, 60, inset(7, glyph('lock', GOLD, '#5a2500'))),
  },
  AtlasButtonFunny: {
    Close: frame(54, 54, closeButton()),
    ...pressed(
      160,
      48,
      { color: 'green' },
      { BTN_DefaultGreenUp: 'up', BTN_DefaultGreenOver: 'hover', BTN_DefaultGreenDown: 'down' },
    ),
    ...pressed(150, 42, { color: 'yellow' }, { BtnSetting: 'up', BtnSettingHover: 'hover', BtnSettingDown: 'down' }),
    ...pressed(150, 42, { color: 'lime' }, { BtnGreen: 'up', BtnGreenHover: 'hover', BtnGreenDown: 'down' }),
    // One popup is at rest with the one named "up", another with the one named "down".
    ...pressed(150, 44, { color: 'yellow' }, { BTN_NotifyDownn: 'up', BTN_NotifyOvern: 'hover', BTN_NotifyUpn: 'up' }),
    ...pressed(
      170,
      54,
      { color: 'orange' },
      {
        BTN_DongYPopupEnterPasswordUp: 'up',
        BTN_DongYPopupEnterPasswordOver: 'hover',
        BTN_DongYPopupEnterPasswordDown: 'down',
      },
    ),
    ComboBox_upSkin: frame(280, 44, combo('#3a1a63')),
    ComboBox_overSkin: frame(280, 44, combo('#3a1a63', 0.12)),
    ComboBox_downSkin: frame(280, 44, combo('#2a0f4d', 0.08)),
    ComboBox_disabledSkin: frame(280, 44, combo('#3d3a4a')),
    CellRenderer_selectedDisableSkin: frame(230, 38, field('#34145c')),
    CellRenderer_selectedOverSkin: frame(230, 38, field('#6a35ab', 0.14)),
    CellRenderer_selectedUpSkin: frame(230, 38, field('#8a4bd6', 0.04)),
    CellRenderer_selectedDownSkin: frame(230, 38, field('#5a2b98')),
    CellRenderer_disabledSkin: frame(280, 44, well('night', 0.7, 10)),
    BG_Status: frame(46, 44, field('#5a2b98')),
    Clock: frame(20, 34, glyph('clock', GOLD)),
    // The rings stand level with a line of text that begins at the picture's top.
    BTN_radio: frame(24, 24, placed(2, -2, 20, 20, radioButton(false))),
    BTN_radio_checked: frame(24, 24, placed(2, -2, 20, 20, radioButton(true))),
    CoinGoldUserInfo: frame(12, 12, coin()),
    btnListNickNameDown: frame(30, 30, roundButton('arrowDown')),
    btnListNickNameOver: frame(30, 30, roundButton('arrowDown', 'violet', 'hover')),
    reconnect_icon: frame(64, 64, inset(4, glyph('refresh'))),
    lockGame: frame(46, 186, padlock),
    // Lies across the lock, under the VIP level. It's low, so that a jackpot's name can be read around it.
    bannerLockGame: frame(68, 34, well('night', 0.9, 7)),
  },
  AtlasPokerPopup: {
    bgPopupCreatRoom: frame(
      610,
      340,
      panel({ color: 'night', lattice: true }),
      placed(150, 107, 36, 36, coin()),
      placed(221, 101, 310, 48, well('night', 0.8, 10)),
    ),
    bgItemDropdown: frame(310, 44, field('#0f4a2a')),
    bgNotify: frame(280, 230, panel({ color: 'green' })),
    btnClose: frame(80, 80, closeButton()),
  },
  AtlasPokerButton: {
    BtnClose: frame(54, 54, closeButton()),
    BtnCheckCoin: frame(48, 48, roundButton('arrowDown', 'orange')),
  },
  AtlasPopupCreateTable: {
    Gold: frame(20, 34, placed(0, 7, 20, 20, coin())),
    Statute: frame(28, 28, glyph('book', GOLD)),
  },
};
