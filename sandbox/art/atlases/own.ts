import { frame } from '../frames.ts';
import type { AtlasTable } from '../frames.ts';
import { button, roundButton } from '../kit/buttons.ts';
import { lifted, square } from '../kit/combine.ts';
import { glyph } from '../kit/glyphs.ts';
import { GOLD } from '../kit/paint.ts';
import { panel } from '../kit/panels.ts';
import { text } from '../kit/text.ts';
import { chest, moneyBag } from '../kit/treasure.ts';
import { cards } from './lobby.ts';

/** Pictures that the app brings itself, because a portal's atlases need not have them. */
export const own: AtlasTable = {
  AtlasOwn: {
    ...cards,

    lockBanner: frame(240, 46, panel({ color: 'night', opacity: 0.85, radius: 14, rimWidth: 3 })),
    HDExchange: frame(170, 56, button({ color: 'orange', round: 0.5 })),
    HDNotify: frame(26, 26, roundButton(undefined, 'red')),
    btnBlue: frame(360, 104, button({ color: 'blue', round: 0.5 })),
    iconFB: frame(54, 54, roundButton(text('f', { fill: ['#ffffff'], weight: 900, size: 40 }), '#2d5fd0')),
    BtnVolumeOn: frame(70, 70, roundButton('speaker', 'purple')),
    BtnVolumeOff: frame(70, 70, roundButton('mute', '#6a5a80')),
    BtnLobby: frame(70, 70, roundButton('back', 'red')),
    BtnRules: frame(70, 70, roundButton('help', 'purple')),
    BtnBetUp: frame(68, 52, button({ color: 'orange', icon: 'plus', round: 0.25 })),
    BtnBetDown: frame(68, 52, button({ color: 'red', icon: 'minus', round: 0.25 })),
    BtnLinesUp: frame(74, 47, button({ color: 'orange', icon: 'plus', round: 0.25 })),
    BtnLinesDown: frame(74, 47, button({ color: 'red', icon: 'minus', round: 0.25 })),
    iconClock: frame(32, 32, glyph('clock', GOLD)),
    coinBag: frame(100, 92, lifted(square(moneyBag()))),
    coinChest: frame(114, 98, lifted(square(chest()))),
    iconPlayer: frame(30, 30, glyph('friends')),
  },
};
