import type { AtlasTable, Color, Draw, SpeciesName, Stops } from '../kit.ts';
import {
  button,
  colorOf,
  dark,
  fish,
  frame,
  glow,
  glyph,
  GOLD,
  GOLD_TEXT,
  layers,
  lifted,
  linear,
  mirrored,
  panel,
  placed,
  plate,
  ribbon,
  rim,
  roundButton,
  rounded,
  seaFloor,
  series,
  shadowed,
  SILVER,
  sword,
  text,
  turned,
  within,
} from '../kit.ts';

/** A room's card: texts stand on its upper half, a fish swims below. The free strip at the right parts the two cards. */
const card = (water: Color, metal: Stops, leader: SpeciesName): Draw =>
  placed(0, 0, 325, 476, (ctx, w, h) => {
    const [top, wide, tall] = [60, w - 16, h - 70];
    shadowed(ctx, 'rgba(0,0,0,0.7)', 10, 4, () => {
      ctx.fillStyle = dark(colorOf(water), 0.5);
      ctx.fill(rounded(8, top, wide, tall, 30));
    });
    ctx.save();
    ctx.clip(rounded(8, top, wide, tall, 30));
    placed(-w * 0.4, top, w * 1.8, h - top, seaFloor({ water, seed: leader.length }))(ctx, w, h);
    ctx.fillStyle = linear(ctx, 0, top, 0, 300, ['rgba(10,2,44,0.9)', 'rgba(10,2,44,0.72)', 'rgba(10,2,44,0)']);
    ctx.fillRect(0, top, w, 240);
    placed(40, 262, w - 80, 130, lifted(fish(leader, 0.1)))(ctx, w, h);
    ctx.restore();
    rim(ctx, 8, top, wide, tall, 30, 8, metal);
  });

/** The hilts stay behind the cards. */
const crossed: Draw = layers(
  placed(350, -200, 300, 1040, turned(1.12, placed(0, -100, 300, 1040, sword('red')))),
  placed(350, -200, 300, 1040, turned(-1.12, placed(0, -100, 300, 1040, sword('blue')))),
);

export const tournament: AtlasTable = {
  AtlasTournament: {
    roomNormal: frame(365, 476, card('#0a7ac8', SILVER, 'shark')),
    roomVip: frame(365, 476, mirrored(card('#7a2ab8', GOLD, 'goldShark'))),
    btnAccpectTour: frame(112, 42, button({ color: 'green', round: 0.5 })),
    iconBulletPower: frame(26, 26, glyph('bullet', GOLD, '#5a2500')),
    bigBlade: frame(1000, 640, crossed),
    ribbonTour: frame(720, 220, placed(304, 177, 112, 40, plate('night')), placed(0, 48, 720, 108, ribbon('red'))),
    titleTourBig: frame(
      480,
      64,
      within(0.16, 0.1, 0.68, 0.8, text('TOURNAMENT', GOLD_TEXT)),
      within(0, 0.05, 0.14, 0.9, glyph('trophy', GOLD, '#5a0d02')),
      within(0.86, 0.05, 0.14, 0.9, glyph('trophy', GOLD, '#5a0d02')),
    ),
    bgClockWaiting: frame(216, 112, panel({ color: 'violet', radius: 26 })),
    bgTopRankToumament: frame(56, 34, button({ color: 'orange', round: 0.35 })),
    ...series('bgWaiting', 6, 104, 104, (phase) =>
      layers(glow(phase < 0.5 ? 'yellow' : 'orange'), within(0.1, 0.1, 0.8, 0.8, roundButton(undefined, 'violet'))),
    ),
    iconWaiting: frame(40, 40, glyph('auto', GOLD)),
    bgNotiFindUser: frame(80, 36, plate('night')),
    iconBladeNoti: frame(28, 28, glyph('swords', GOLD, '#5a2500')),
  },
};
