import type { Color, Frames, Press } from '../../../art/kit.ts';
import { button, buttonFrames, disabled, frame, panel, spinFace, valueBox } from '../../../art/kit.ts';

const icon = (name: 'plus' | 'minus', color: Color) => (press: Press) =>
  button({ color, icon: name, press, round: 0.25 });
const wide = (color: Color) => (press: Press) => button({ color, press, round: 0.5 });
const steps = (name: string, w: number, h: number, glyph: 'plus' | 'minus', color: Color): Frames =>
  buttonFrames({ up: `${name}Up`, hover: `${name}Over`, off: `${name}Disable` }, w, h, icon(glyph, color));

const groups = [5, 10, 15, 20, 25, 30].map((count) =>
  buttonFrames({ up: `Btn${count}LineUp`, hover: `Btn${count}LineHover` }, 46, 46, (press) =>
    button({ color: 'red', press, round: 0.3, label: String(count) }),
  ),
);

export const barFrames: Frames = Object.assign(
  {
    ...buttonFrames({ up: 'BtnQuayNormal', hover: 'BtnQuayHover', off: 'BtnQuayDisble' }, 168, 168, (press) =>
      spinFace('orange', press),
    ),
    ...buttonFrames({ up: 'BtnBetAll', hover: 'BtnBetAllHover' }, 132, 44, wide('purple')),
    BtnBetAllDisable: frame(132, 44, disabled(wide('purple')('up'))),
    ...buttonFrames({ up: 'BtnTuQuay', hover: 'BtnTuQuayHover' }, 132, 44, wide('purple')),
    ...buttonFrames({ up: 'BtnTuQuayOn', hover: 'BtnTuQuayOnHover' }, 132, 44, wide('green')),
    ...steps('BtnPlus', 62, 46, 'plus', 'blue'),
    ...steps('BtnMinus', 62, 46, 'minus', 'red'),
    ...steps('BtnLinePlus', 66, 42, 'plus', 'blue'),
    ...steps('BtnLineMinus', 66, 42, 'minus', 'red'),
    BtnNumLineUp: valueBox(132, 50),
    BgMucDatCuoc: valueBox(168, 50),
    bgBetCoin: frame(168, 42, panel({ color: 'green', radius: 12, rimWidth: 3 })),
  },
  ...groups,
);
