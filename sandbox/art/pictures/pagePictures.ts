import type { Color, Draw, Frame, Frames } from '../kit.ts';
import {
  barFill,
  button,
  casinoHall,
  chest,
  fish,
  fortuneWheel,
  frame,
  glyph,
  GOLD_TEXT,
  lifted,
  linear,
  placed,
  polygon,
  rays,
  seaFloor,
  shield,
  sunburst,
  templeNight,
  text,
  tile,
  turned,
  vipEmblem,
  within,
} from '../kit.ts';
import { loadingPicture } from '../atlases/start.ts';

/** An offer on the lobby's footer: a scene, a large picture, two lines and a button. */
function banner(scene: Draw, picture: Draw, title: string, line: string, color: Color): Frame {
  return frame(
    406,
    134,
    scene,
    (ctx, w, h) => {
      ctx.fillStyle = linear(ctx, w * 0.3, 0, w * 0.75, 0, ['rgba(15,4,50,0)', 'rgba(15,4,50,0.7)']);
      ctx.fillRect(0, 0, w, h);
    },
    placed(-6, -10, 160, 154, rays('yellow', 14, 0.7)),
    placed(8, 5, 132, 124, lifted(picture)),
    placed(150, 12, 244, 44, text(title, { ...GOLD_TEXT, shadow: 'rgba(0,0,0,0.7)' })),
    placed(150, 54, 244, 26, text(line, { fill: ['#ffffff'], stroke: 'rgba(20,5,50,0.8)', size: 17 })),
    placed(206, 84, 132, 42, button({ color, round: 0.5, icon: 'play' })),
  );
}

/** Woven diamonds that join at the edges. */
const cloth: Draw = (ctx, w, h) => {
  ctx.fillStyle = '#0d5c36';
  ctx.fillRect(0, 0, w, h);
  ctx.fillStyle = '#106a3f';
  ctx.fill(
    polygon([
      [w / 2, 0],
      [w, h / 2],
      [w / 2, h],
      [0, h / 2],
    ]),
  );
  ctx.strokeStyle = 'rgba(255,233,168,0.14)';
  ctx.stroke(
    polygon([
      [w / 2, 0],
      [w, h / 2],
      [w / 2, h],
      [0, h / 2],
    ]),
  );
};

export const pagePictures: Frames = {
  LoadingBG: frame(1280, 720, loadingPicture),
  LoadingBarProgressDefault: frame(659, 28, barFill('yellow')),
  'banners/welcome': banner(templeNight(), chest(), 'WELCOME BONUS', '50.000 coins for new players', 'green'),
  'banners/fish': banner(
    seaFloor(),
    turned(-0.1, fish('goldShark', 0.1)),
    'GOLDEN SHARK',
    'Catch it for x500',
    'orange',
  ),
  'banners/wheel': banner(casinoHall('purple'), fortuneWheel(), 'LUCKY WHEEL', 'One free turn every day', 'red'),
  'banners/vip': banner(sunburst('purple', 'violet'), vipEmblem(8), 'VIP CLUB', 'More coins on every level', 'blue'),
  'textures/Medal': frame(100, 100, shield('bronze'), within(0.2, 0.2, 0.6, 0.6, glyph('star'))),
  'textures/BGTLKMLoop': tile(64, 64, cloth),
  'img/imageUploads': frame(24, 24, glyph('camera')),
  'Images/loading': frame(64, 64, glyph('refresh')),
  'images/vsc_vq_c': frame(300, 300, fortuneWheel()),
};
