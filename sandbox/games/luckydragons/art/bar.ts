import type { Color, Frames, Press } from '../../../art/kit.ts';
import { button, buttonFrames, disabled, frame, panel, placed, spinFace, valueBox, well } from '../../../art/kit.ts';

const icon = (name: 'plus' | 'minus', color: Color) => (press: Press) =>
  button({ color, icon: name, press, round: 0.25 });

const wide = (color: Color) => (press: Press) => button({ color, press, round: 0.5 });

export const barFrames: Frames = {
  ...buttonFrames({ up: 'BtnSpinNormal', hover: 'BtnSpinHover', off: 'BtnSpinDisable' }, 150, 150, (press) =>
    spinFace('pink', press),
  ),
  ...buttonFrames({ up: 'BtnBetAll', hover: 'BtnBetAllHover', down: 'BtnBetAllDown' }, 126, 44, wide('purple')),
  BtnBetAllDisable: frame(126, 44, disabled(wide('purple')('up'))),
  ...buttonFrames(
    { up: 'BtnAutoSpinOn', hover: 'BtnAutoSpinOnOver', down: 'BtnAutoSpinOnDown' },
    126,
    44,
    wide('green'),
  ),
  ...buttonFrames({ up: 'BtnPlusUp', hover: 'BtnPlusOver', off: 'BtnPlusDisable' }, 62, 46, icon('plus', 'green')),
  ...buttonFrames({ up: 'BtnMinusUp', hover: 'BtnMinusOver', off: 'BtnMinusDisable' }, 62, 46, icon('minus', 'red')),
  ...buttonFrames(
    { up: 'BtnTangDongCuocNormal', hover: 'BtnTangDongCuocHover', off: 'BtnTangDongCuocDisable' },
    66,
    42,
    icon('plus', 'green'),
  ),
  ...buttonFrames(
    { up: 'BtnGiamDongCuocNormal', hover: 'BtnGiamDongCuocHover', off: 'BtnGiamDongCuocDisable' },
    66,
    42,
    icon('minus', 'red'),
  ),
  BtnChung: valueBox(132, 50),
  BtnMucCuoc: valueBox(165, 50),
  BgBet: frame(163, 42, panel({ color: 'red', radius: 12, rimWidth: 3 })),
  BgCoinWin: valueBox(170, 48),
  BgBalace: valueBox(170, 48),
  BgKetQua: frame(
    168,
    98,
    panel({ color: 'night', radius: 14, rimWidth: 3 }),
    placed(8, 8, 152, 62, well('black', 0.5, 10)),
  ),
};
