import { frame } from '../frames.ts';
import type { AtlasTable, Draw } from '../frames.ts';
import { button, closeButton } from '../kit/buttons.ts';
import { coinPile } from '../kit/coins.ts';
import { clear } from '../kit/color.ts';
import { filtered, layers, placed } from '../kit/combine.ts';
import { clipped, filled, gloss, GOLD, linear, SILVER } from '../kit/paint.ts';
import { hairline, panel, plate, rim, well } from '../kit/panels.ts';
import { rect, rounded } from '../kit/shapes.ts';

/** A pipe of coloured light that fills the VIP bar; the app cuts it to its length. */
const pipe: Draw = (ctx, w, h) => {
  const shape = rounded(0, 0, w, h, h / 2);
  filled(ctx, shape, linear(ctx, 0, 0, 0, h, ['#fff7a8', [0.4, '#ffc21f'], [0.7, '#ff7a00'], '#ffb84a']));
  gloss(ctx, shape, w, h, 0.6);
};

const glass: Draw = (ctx, w, h) => {
  ctx.fillStyle = linear(ctx, 0, 0, 0, h, [
    clear('#ffffff', 0.45),
    [0.45, clear('#ffffff', 0.05)],
    clear('#ffffff', 0),
  ]);
  ctx.fill(rounded(3, 2, w - 6, h * 0.5, h * 0.25));
};

const softBand: Draw = (ctx, w, h) => {
  const middle = clear('#1a0740', 0.85);
  ctx.fillStyle = linear(ctx, 0, 0, w, 0, [clear('#1a0740', 0), [0.2, middle], [0.8, middle], clear('#1a0740', 0)]);
  ctx.fillRect(0, 0, w, h);
};

/** The row that stands on it is mostly much shorter, so the ground fades out instead of ending at walls. */
const openGround = layers(
  placed(20, 0, 200, 129, softBand),
  placed(20, 0, 200, 2, hairline()),
  placed(20, 127, 200, 2, hairline()),
);

/** A dark ground without a rim, since what lies on it has borders of its own. It begins well above the first row. */
const softGround = filtered('blur(2px)', (ctx, w, h) =>
  filled(ctx, rounded(4, 4, w - 8, h - 8, 20), clear('#0d0430', 0.35)),
);

/** A window with a band for its title. Only the strip in the middle is stretched, so nothing may change there. */
const shopWindow: Draw = (ctx, w, h) => {
  const [top, band] = [12, 118];
  const shape = rounded(12, top, w - 18, h - 24, 28);
  clipped(ctx, shape, () => {
    ctx.fillStyle = linear(ctx, 0, band, 0, h, ['#2f1272', [0.2, '#240c5c'], [0.8, '#240c5c'], '#1a0748']);
    ctx.fillRect(0, 0, w, h);
    filled(ctx, rect(0, 0, w, band), linear(ctx, 0, top, 0, band, ['#7a45d8', [0.3, '#5a2ab8'], '#3d1a8c']));
    filled(ctx, rect(0, band - 2, w, 2), '#ffd873');
  });
  rim(ctx, 12, top, w - 18, h - 24, 28, 9, GOLD);
};

/** Boxes of the notices, the rewards and the support list. */
export const popupBrisa: AtlasTable = {
  AtlasPopupBrisa: {
    bgNotify: frame(240, 240, panel({ lattice: true })),
    bgPopup4v: frame(936, 768, panel({ lattice: true, radius: 46, rimWidth: 7, shadow: 2 })),
    bgContentInfo: frame(160, 160, well('night', 0.6, 28)),
    FrameSlicePopup: frame(260, 260, shopWindow),
    btnClose: frame(62, 62, closeButton()),
    btnBrisa: frame(240, 84, button({ color: 'green' })),
    btnBrisaCancel: frame(240, 84, button({ color: 'red' })),
    btnColect: frame(260, 76, button({ color: 'green', round: 0.5 })),

    // The app lays the amount over the lower part.
    itemDefault: frame(
      148,
      148,
      panel({ color: 'purple', radius: 20, rimWidth: 5 }),
      placed(24, 14, 100, 86, coinPile()),
    ),
    bgItem: frame(148, 148, panel({ color: 'purple', radius: 20, rimWidth: 5 })),

    overlayItem: frame(124, 46, glass),
    titleItem: frame(122, 34, well('night', 0.9, 8)),
    bgTitle: frame(116, 30, plate('red')),

    bgContent: frame(800, 162, softGround),
    bgBase: frame(277, 45, plate('night', SILVER)),
    base: frame(263, 30, pipe),
    ovelayBase: frame(263, 30, glass),
    bgCongratulations: frame(240, 129, openGround),
    bgItemText: frame(180, 26, softBand),

    PhoneSupport: frame(44, 44, button({ color: 'green', round: 0.5, icon: 'phone' })),
    IconMessenger: frame(44, 44, button({ color: 'blue', round: 0.5, icon: 'chat' })),
    IconMail: frame(44, 44, button({ color: 'orange', round: 0.5, icon: 'mail' })),
    lineItemSp: frame(460, 3, hairline()),
    bgscroll: frame(9, 60, well('night', 0.7, 4)),
    thump: frame(9, 40, (ctx, w, h) =>
      filled(ctx, rounded(0.5, 0.5, w - 1, h - 1, w / 2), linear(ctx, 0, 0, w, 0, GOLD)),
    ),
  },
};
