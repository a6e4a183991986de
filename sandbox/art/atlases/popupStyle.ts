import { frame } from '../frames.ts';
import type { AtlasTable, Draw } from '../frames.ts';
import { button, closeButton, roundButton } from '../kit/buttons.ts';
import { clear, colorOf, dark, light } from '../kit/color.ts';
import { placed } from '../kit/combine.ts';
import { filled, GOLD, linear, lined, radial, shadowed } from '../kit/paint.ts';
import { latticeOver, panel, rim, well } from '../kit/panels.ts';
import { ribbon } from '../kit/ribbons.ts';
import { circle, rounded, star } from '../kit/shapes.ts';

/** A jewel set into a ring. */
const jewel = (x: number, y: number, r: number, color = '#ff3d6e'): Draw => {
  return (ctx) => {
    filled(ctx, circle(x, y, r), linear(ctx, 0, y - r, 0, y + r, GOLD));
    ctx.fillStyle = radial(
      ctx,
      x,
      y,
      0,
      r * 0.72,
      ['#ffffff', [0.3, light(color, 0.3)], color],
      x - r * 0.2,
      y - r * 0.3,
    );
    ctx.fill(circle(x, y, r * 0.72));
  };
};

/** The window of the settings and the player's card: in a broad gold frame. */
const window: Draw = (ctx, w, h) => {
  const [x, y, bw, bh] = [6, 18, w - 12, h - 22];
  placed(x, y, bw, bh, panel({ color: 'violet', radius: 34, rimWidth: 11, shadow: 3 }))(ctx, w, h);
  // The stretched middle is of one shade: a low window leaves it out, and its upper and lower edge then meet.
  const face = rounded(x + 16, y + 16, bw - 32, bh - 32, 22);
  const shade = dark(colorOf('violet'), 0.25);
  filled(ctx, face, linear(ctx, 0, 0, 0, h, [clear(shade, 0), [0.3, shade], [0.7, shade], clear(shade, 0)]));
  latticeOver(ctx, face, w, h, clear('#ffffff', 0.045));
};

/** The notice: a title band over a deep face. Its middle and its lower part are stretched. */
const notice: Draw = (ctx, w, h) => {
  // Only the lowest 20 pixels are kept as they are, so the corners are small.
  panel({ color: 'violet', radius: 16, rimWidth: 6, shadow: 3 })(ctx, w, h);
  const band = rounded(11, 11, w - 22, 62, 11);
  filled(ctx, band, linear(ctx, 0, 11, 0, 73, ['#b35cff', [0.5, '#7a2bd6'], '#5a1fae']));
  ctx.fillStyle = linear(ctx, 0, 11, 0, 45, [clear('#ffffff', 0.35), clear('#ffffff', 0.03)]);
  ctx.fill(rounded(16, 15, w - 32, 28, 9));
  rim(ctx, 11, 11, w - 22, 62, 11, 2.5, GOLD);
  for (const side of [-1, 1]) {
    for (let i = 0; i < 3; i++) {
      ctx.fillStyle = clear('#ffe27a', 0.9 - i * 0.25);
      ctx.fill(star(w / 2 + side * (w / 2 - 48 - i * 26), 44, 4, 11 - i * 2.5, 3.5 - i * 0.7));
    }
  }
};

const track = (on: boolean): Draw => {
  return (ctx, w, h) => {
    const colors = on ? ['#0f6b2a', '#2fb344', '#58d06a'] : ['#2a2542', '#4b4763', '#5f5a7c'];
    filled(ctx, rounded(1, 3, w - 2, h - 6, h / 2), linear(ctx, 0, 0, 0, h, colors));
    rim(ctx, 1, 3, w - 2, h - 6, h / 2, 3, GOLD);
  };
};

const knob = (on: boolean): Draw => {
  return (ctx, w, h) => {
    const [x, y, r] = [w / 2, h / 2, w / 2 - 3];
    shadowed(ctx, 'rgba(0,0,0,0.6)', 4, 2, () => filled(ctx, circle(x, y, r), linear(ctx, 0, 0, 0, h, GOLD)));
    const colors = on ? ['#ffffff', '#e6ffe0', '#9fdc8f'] : ['#ffffff', '#dcdbe8', '#9a97b3'];
    filled(ctx, circle(x, y, r * 0.86), radial(ctx, x, y, 0, r * 0.86, colors, x - r * 0.25, y - r * 0.3));
  };
};

const avatarRing: Draw = (ctx, w, h) => {
  const [x, y, r] = [w / 2, h / 2, w / 2 - 8];
  shadowed(ctx, 'rgba(0,0,0,0.6)', 6, 2, () => lined(ctx, circle(x, y, r), linear(ctx, 0, 0, 0, h, GOLD), 11));
  lined(ctx, circle(x, y, r - 5.5), clear('#5a2500', 0.7), 1.5);
  for (let i = 0; i < 8; i++) {
    const angle = (i / 8) * Math.PI * 2;
    jewel(x + Math.cos(angle) * r, y + Math.sin(angle) * r, 6, i % 2 ? '#39c5ff' : '#ff3d6e')(ctx, w, h);
  }
};

/** Frames, buttons and switches of the shell's popups in the product's look. */
export const popupStyle: AtlasTable = {
  AtlasPopupStyleOmbrel: {
    bgPopup: frame(300, 400, window),
    bgTitle: frame(440, 88, placed(0, 12, 440, 76, ribbon('yellow'))),
    bgBorder: frame(140, 140, well('night', 0.55, 26)),
    bgText: frame(300, 68, well('night', 0.85, 26)),
    // The free strip at the left keeps it clear of the floating mini-game button.
    btnClose: frame(110, 66, placed(44, 0, 66, 66, closeButton())),
    btnCloseSimple: frame(70, 70, closeButton()),
    btnGreenRadius: frame(240, 72, button({ color: 'green', round: 0.5 })),
    btnBlue: frame(230, 76, button({ color: 'blue' })),
    btnRed: frame(230, 76, button({ color: 'red' })),
    bgPopupNotify: frame(840, 220, notice),
    bgSwitchBoxOn: frame(124, 50, track(true)),
    bgSwitchBoxOff: frame(124, 50, track(false)),
    btnSwitchBoxOn: frame(50, 50, knob(true)),
    btnSwitchBoxOff: frame(50, 50, knob(false)),
    borderAvatar: frame(226, 246, placed(0, 0, 226, 226, avatarRing)),
    btnChangeAvatar: frame(54, 54, roundButton('camera')),
  },
  AtlasFunny1Button: {
    BtnClose: frame(70, 70, closeButton()),
    BtnAccept: frame(180, 60, button({ color: 'blue' })),
    BtnCancel: frame(180, 60, button({ color: 'red' })),
  },
};
