import { flags } from '../flags.ts';
import { frame, tile } from '../frames.ts';
import type { AtlasTable, Draw, Frame, Frames } from '../frames.ts';
import { button, roundButton } from '../kit/buttons.ts';
import { coin, coinPile } from '../kit/coins.ts';
import { colorOf, dark } from '../kit/color.ts';
import type { Color } from '../kit/color.ts';
import { layers, lifted, placed, square, turned, within } from '../kit/combine.ts';
import { flame, glow, rays } from '../kit/effects.ts';
import { gem } from '../kit/gems.ts';
import { glyph } from '../kit/glyphs.ts';
import type { GlyphName } from '../kit/glyphs.ts';
import { BRONZE, clipped, filled, GOLD, linear, lined, moved, shadowed, SILVER } from '../kit/paint.ts';
import { plate, rim } from '../kit/panels.ts';
import { reaching } from '../kit/reaching.ts';
import { ribbon } from '../kit/ribbons.ts';
import { seaFloor } from '../kit/seaFloor.ts';
import { circle, Path2D, rect, rounded } from '../kit/shapes.ts';
import { fish } from '../kit/species.ts';
import type { SpeciesName } from '../kit/species.ts';
import { templeNight } from '../kit/templeNight.ts';
import { chest, fortuneWheel, giftBox, redEnvelope } from '../kit/treasure.ts';

const background = templeNight();

/** One quarter of a picture of 1280 by 720. */
const quarter = (left: number, top: number): Frame =>
  tile(640, 360, (ctx) => {
    ctx.translate(-left, -top);
    background(ctx, 1280, 720);
  });

const HEADER = { w: 1280, h: 87, down: 45 };

/** Its lower edge makes room for the exchange button, and a round bay for the mini games' button. */
const headerBar: Draw = (ctx, w) => {
  const { h } = HEADER;
  const low = h * 0.74;
  const shape = `M0 0H${w}V${low}H1038Q1022 ${low} 1018 78A49 49 0 0 1 922 78Q918 ${low} 902 ${low}H${w * 0.7}Q${w * 0.68} ${low} ${w * 0.665} ${h * 0.86}Q${w * 0.65} ${h * 0.95} ${w * 0.63} ${h * 0.95}H${w * 0.37}Q${w * 0.35} ${h * 0.95} ${w * 0.335} ${h * 0.86}Q${w * 0.32} ${low} ${w * 0.3} ${low}H0z`;
  shadowed(ctx, 'rgba(0,0,0,0.7)', 8, 3, () =>
    filled(ctx, shape, linear(ctx, 0, 0, 0, h, ['#5a2ac0', '#351484', '#1a0850'])),
  );
  filled(ctx, rect(0, 0, w, h * 0.4), linear(ctx, 0, 0, 0, h * 0.4, ['rgba(255,255,255,0.3)', 'rgba(255,255,255,0)']));
  lined(ctx, shape, linear(ctx, 0, 0, w, 0, ['#a85c06', '#ffe27a', '#fffbe0', '#ffe27a', '#a85c06']), 3);
};

/** The left half of the footer; the app mirrors it for the right half. */
const footerHalf: Draw = (ctx, w, h) => {
  const shape = new Path2D(
    // It rises around the banners.
    `M-9 ${h + 9}V${h * 0.42}Q${w * 0.3} ${h * 0.34} ${w * 0.58} ${h * 0.34}Q${w * 0.65} ${h * 0.34} ${w * 0.655} ${h * 0.16}Q${w * 0.66} ${h * 0.02} ${w * 0.69} ${h * 0.02}H${w + 9}V${h + 9}z`,
  );
  filled(ctx, shape, linear(ctx, 0, 0, 0, h, ['#5a2ac0', '#351484', '#140638']));
  placed(-60, h - 78, 230, 100, coinPile(5))(ctx, w, h);
  placed(6, h - 92, 54, 54, turned(-0.3, gem('red', 'round')))(ctx, w, h);
  placed(96, h - 48, 46, 46, turned(0.25, gem('green', 'emerald')))(ctx, w, h);
  lined(ctx, shape, linear(ctx, 0, 0, w, 0, ['#a85c06', '#ffe27a', '#fffbe0']), 3.5);
  ctx.strokeStyle = 'rgba(255,255,255,0.16)';
  ctx.lineWidth = 1.5;
  moved(ctx, [0, 5], () => ctx.stroke(shape));
};

const avatarRing: Draw = (ctx, w, h) => {
  const r = Math.min(w, h) / 2 - 3;
  ctx.lineWidth = r * 0.17;
  shadowed(ctx, 'rgba(0,0,0,0.6)', 4, 1, () => {
    ctx.strokeStyle = linear(ctx, 0, 0, 0, h, GOLD);
    ctx.stroke(circle(w / 2, h / 2, r * 0.93));
  });
  lined(ctx, circle(w / 2, h / 2, r * 0.845), 'rgba(80,30,0,0.8)', 1);
  for (let i = 0; i < 4; i++) {
    const angle = (i * Math.PI) / 2 + Math.PI / 4;
    ctx.fillStyle = i % 2 ? '#ff3d5a' : '#3ac8ff';
    ctx.fill(circle(w / 2 + Math.cos(angle) * r * 0.93, h / 2 + Math.sin(angle) * r * 0.93, r * 0.07));
  }
};

const menuIcon = (icon: GlyphName, color: Color): Frame => frame(56, 56, roundButton(icon, color));

/** A large picture over a dark foot where the app writes the name. */
const footerIcon = (picture: Draw): Frame =>
  frame(96, 74, square(layers(glow('yellow', 0.55), lifted(picture, 5, 2)), 0.98));

/** A room of the fish game: the sea behind a golden frame, with room for title, stake and button. */
const room = (water: Color, coral: Color, heroes: readonly [SpeciesName, SpeciesName], metal = GOLD): Frame =>
  frame(280, 430, (ctx, w, h) => {
    const shape = rounded(8, 8, w - 16, h - 16, 30);
    shadowed(ctx, 'rgba(0,0,0,0.7)', 8, 3, () => filled(ctx, shape, dark(colorOf(water), 0.4)));
    clipped(ctx, shape, () => {
      moved(ctx, [-w * 0.6, 0], () => seaFloor({ water, coral, seed: heroes[0].length })(ctx, w * 2.2, h));
      placed(20, 120, 240, 200, rays('#eaffff', 14, 0.5))(ctx, w, h);
      placed(24, 118, 232, 150, lifted(fish(heroes[0], 0.1)))(ctx, w, h);
      placed(34, 246, 118, 76, lifted(fish(heroes[1], 0.4)))(ctx, w, h);
      placed(158, 262, 92, 60, lifted(fish(heroes[1], 0.8)))(ctx, w, h);
      ctx.fillStyle = linear(ctx, 0, 0, 0, 110, ['rgba(8,2,40,0.88)', 'rgba(8,2,40,0.6)', 'rgba(8,2,40,0)']);
      ctx.fillRect(0, 0, w, 110);
    });
    rim(ctx, 8, 8, w - 16, h - 16, 30, 8, metal);
    placed(50, 337, 180, 72, button({ color: 'green', round: 0.5 }))(ctx, w, h);
  });

export const cards: Frames = {
  roomNormal: room('#0a7ac8', '#ff5a7a', ['shark', 'clown'], SILVER),
  roomVip: room('#7a2ab8', '#ffb03a', ['goldShark', 'discus']),
  roomOcean: room('#0d5a8a', '#ff7a4a', ['king', 'lion']),
  room3D: room('#0a8a7a', '#e05ae8', ['whale', 'tang'], BRONZE),
};

export const lobby: AtlasTable = {
  AtlasLobby: {
    bgTopLeft: quarter(0, 0),
    bgTopRight: quarter(640, 0),
    bgBotLeft: quarter(0, 360),
    bgBotRight: quarter(640, 360),
    HDBgHeader: reaching({ down: HEADER.down }, HEADER.w, HEADER.h, headerBar),
    HDBtnBack: frame(76, 76, roundButton('back', 'purple')),
    HDAvatarFrame: frame(84, 90, placed(0, 0, 84, 84, avatarRing)),
    HDVipFrame: frame(96, 30, plate('purple')),
    HDBgCoin: frame(200, 46, plate('night')),
    HDIconCoin: frame(46, 46, coin()),
    HDEvent: menuIcon('gift', 'red'),
    HDAndroid: menuIcon('star', 'green'),
    HDMail: menuIcon('mail', 'blue'),
    HDSetting: menuIcon('gear', 'violet'),
    HDLanguage: menuIcon('globe', 'teal'),
    IconGiftCode: frame(90, 74, placed(16, 0, 74, 74, glow('pink'), giftBox())),
    FTBackground: frame(640, 150, footerHalf),
    FTDeposit: footerIcon(layers(within(0, 0.42, 1, 0.58, coinPile(3)), within(0.16, 0, 0.68, 0.68, coin()))),
    FTHistory: footerIcon(within(0.1, 0.1, 0.8, 0.8, roundButton('list', 'blue'))),
    FTGiftCode: footerIcon(giftBox('purple', 'yellow')),
    FTLuckySpin: footerIcon(fortuneWheel(0, 8)),
    FTShop: footerIcon(chest()),
    FTReward: footerIcon(redEnvelope()),
    FTGuide: footerIcon(within(0.1, 0.1, 0.8, 0.8, roundButton('book', 'teal'))),
    FTFriends: footerIcon(within(0.1, 0.1, 0.8, 0.8, roundButton('friends', 'teal'))),
    BtnNextRoom: frame(44, 64, glyph('arrowLeft', ['#fffbe0', '#ffd95c', '#f0a01c'], 'rgba(70,20,0,0.9)')),
    IconHot: frame(66, 66, (ctx, w, h) => {
      placed(2, 0, w - 4, h * 0.8, flame(0.2, '#ff7a1a'))(ctx, w, h);
      placed(0, h * 0.4, w, h * 0.56, ribbon('red', 'HOT'))(ctx, w, h);
    }),
    RedFishParticle0: frame(26, 26, glow('yellow')),
    ...flags(54, 38),
  },
};
