import { flavours, plainCandy } from '../../games/candy/art/sweets.ts';
import { bust } from '../../games/dedozir/art/heroes.ts';
import { inLanguage, languages } from '../../lang/Texts.ts';
import type { ByLanguage } from '../../lang/Texts.ts';
import { frame } from '../frames.ts';
import type { Draw, Frame, Frames } from '../frames.ts';
import { beast } from '../kit/beasts.ts';
import { cardFan } from '../kit/cards.ts';
import { bell, seven } from '../kit/classics.ts';
import { coin, coinPile } from '../kit/coins.ts';
import { colorOf, dark, light } from '../kit/color.ts';
import type { Color } from '../kit/color.ts';
import { layers, lifted, placed, turned } from '../kit/combine.ts';
import { chip, diceBowl, die, dieFace } from '../kit/dice.ts';
import { dragonFace } from '../kit/dragonFace.ts';
import { rays, sparkle } from '../kit/effects.ts';
import { cherries } from '../kit/fruits.ts';
import { gem } from '../kit/gems.ts';
import { casinoHall, felt, sunburst } from '../kit/halls.ts';
import { land } from '../kit/lands.ts';
import { clipped, filled, GOLD, linear, shadowed } from '../kit/paint.ts';
import { rim } from '../kit/panels.ts';
import { hero } from '../kit/people/heroes.ts';
import { phoenix } from '../kit/phoenix.ts';
import { seaFloor } from '../kit/seaFloor.ts';
import { rounded } from '../kit/shapes.ts';
import { crab } from '../kit/shellfish.ts';
import { fish } from '../kit/species.ts';
import { GOLD_TEXT, text } from '../kit/text.ts';
import { chest, cup, fortuneWheel, ingot, moneyBag, redEnvelope, slotMachine } from '../kit/treasure.ts';

const candies = flavours.map(plainCandy);
const [W, H] = [274, 215];

interface Game {
  scene: Draw;
  /** Painted on 274 by 215, may reach over the frame. */
  art: Draw;
  color: Color;
  titles: ByLanguage;
}

const at = (x: number, y: number, size: number, draw: Draw, angle = 0): Draw =>
  placed(x - size / 2, y - size / 2, size, size, angle ? turned(angle, draw) : draw);

const GAMES: Record<string, Game> = {
  fish: {
    scene: seaFloor({ seed: 5 }),
    art: layers(
      placed(28, 8, 218, 140, fish('goldShark', 0.1)),
      placed(14, 108, 76, 48, fish('clown', 0.3)),
      placed(186, 112, 78, 52, fish('tang', 0.6)),
      at(226, 36, 40, coin()),
    ),
    color: 'blue',
    titles: { km: 'បាញ់ត្រី', en: 'FISH HUNTER', th: 'ยิงปลา' },
  },
  luckyDragons: {
    scene: land('volcano'),
    art: layers(
      at(82, 92, 116, dragonFace('red'), -0.08),
      at(192, 92, 116, dragonFace('gold'), 0.08),
      at(137, 138, 56, gem('red', 'round')),
    ),
    color: 'red',
    titles: { km: 'នាគសំណាង', en: 'LUCKY DRAGONS', th: 'มังกรนำโชค' },
  },
  thanTai: {
    scene: sunburst('red', 'orange'),
    art: layers(at(137, 88, 160, hero('wealth')), at(52, 122, 78, ingot, -0.15), at(222, 122, 78, ingot, 0.15)),
    color: 'red',
    titles: { km: 'ទេពលាភ', en: 'GOD OF WEALTH', th: 'เทพเจ้าโชคลาภ' },
  },
  indian: {
    scene: land('desert'),
    art: layers(at(137, 84, 164, hero('chief')), at(50, 108, 84, beast('wolf')), at(226, 108, 84, beast('bull'))),
    color: 'orange',
    titles: { km: 'មេធំ', en: 'BIG CHIEF', th: 'หัวหน้าเผ่า' },
  },
  super777: {
    scene: casinoHall('red'),
    art: layers(at(137, 92, 150, seven('red', 3)), at(40, 54, 62, bell, -0.2), at(234, 54, 62, cherries, 0.15)),
    color: 'purple',
    titles: { km: 'ស៊ុបពើ ៧៧៧', en: 'SUPER 777', th: 'ซูเปอร์ 777' },
  },
  mono: {
    scene: casinoHall('green'),
    art: layers(
      at(137, 92, 146, moneyBag()),
      at(52, 112, 92, chip('red', '5K')),
      at(222, 112, 92, chip('blue', '10K')),
    ),
    color: 'green',
    titles: { km: 'លុយកាក់', en: 'MONEY MAKER', th: 'เงินล้าน' },
  },
  diamond: {
    scene: land('dusk'),
    art: layers(
      at(137, 82, 150, gem('sky', 'diamond')),
      at(52, 108, 76, gem('pink', 'heart')),
      at(222, 108, 76, gem('green', 'emerald')),
      at(92, 40, 40, sparkle()),
    ),
    color: 'sky',
    titles: { km: 'ពេជ្រ', en: 'DIAMONDS', th: 'เพชร' },
  },
  candy: {
    scene: land('candy'),
    art: layers(
      at(72, 84, 96, candies[1]!, -0.2),
      at(204, 84, 96, candies[3]!, 0.15),
      at(137, 78, 116, candies[4]!),
      at(98, 134, 66, candies[0]!),
      at(176, 134, 66, candies[2]!),
    ),
    color: 'pink',
    titles: { km: 'ស្ករគ្រាប់', en: 'CANDY LAND', th: 'แคนดี้แลนด์' },
  },
  goldenFang: {
    scene: land('jungle'),
    art: layers(at(137, 86, 160, beast('tiger')), at(46, 116, 74, coin()), at(228, 116, 74, gem('green', 'octagon'))),
    color: 'orange',
    titles: { km: 'ចង្កូមមាស', en: 'GOLDEN FANG', th: 'เขี้ยวทอง' },
  },
  dedOzir: {
    scene: land('snow'),
    art: layers(at(72, 98, 116, bust(4)), at(202, 98, 116, bust(5)), at(137, 84, 146, bust(3))),
    color: 'blue',
    titles: { km: 'វីរបុរស', en: 'HEROES', th: 'วีรบุรุษ' },
  },
  v88: {
    scene: sunburst('purple', 'violet'),
    art: layers(
      at(137, 84, 172, phoenix),
      at(48, 112, 80, redEnvelope(), -0.15),
      at(226, 112, 80, redEnvelope(), 0.15),
    ),
    color: 'purple',
    titles: { km: 'វី ៨៨', en: 'V 88', th: 'วี 88' },
  },
  jackpot: {
    scene: casinoHall('violet'),
    art: layers(
      placed(10, 84, 254, 90, coinPile(6)),
      at(137, 76, 140, cup()),
      at(56, 62, 54, coin(0.06)),
      at(218, 62, 54, coin(0.94)),
    ),
    color: 'red',
    titles: { km: 'ជេកផត', en: 'JACKPOT', th: 'แจ็กพอต' },
  },
  luckySpin: {
    scene: sunburst('blue', 'sky'),
    art: at(137, 90, 170, fortuneWheel(0.2)),
    color: 'blue',
    titles: { km: 'កង់សំណាង', en: 'LUCKY WHEEL', th: 'วงล้อนำโชค' },
  },
  xocDia: {
    scene: felt('#8a1538', false),
    art: layers(
      placed(57, 20, 160, 124, diceBowl('red')),
      at(50, 128, 56, chip('red', '1')),
      at(94, 144, 50, chip('white')),
      at(180, 144, 50, chip('red')),
      at(224, 128, 56, chip('white')),
    ),
    color: 'red',
    titles: { km: 'សុកឌៀ', en: 'XOC DIA', th: 'ซ็อกเดีย' },
  },
  taiXiu: {
    scene: felt('#0d6b3c', false),
    art: layers(
      at(76, 88, 100, die(5, 4, 6, 'red'), -0.15),
      at(198, 88, 100, die(6, 2, 3, 'red'), 0.15),
      at(137, 116, 104, die(1, 5, 3)),
    ),
    color: 'green',
    titles: { km: 'តូច ធំ', en: 'TAI XIU', th: 'ไฮโล' },
  },
  bauCua: {
    scene: felt('#1f5aa8', false),
    art: layers(
      at(70, 78, 116, beast('deer')),
      at(204, 78, 112, crab('#f0452f')(0.1)),
      placed(88, 106, 100, 62, fish('koi', 0.2)),
    ),
    color: 'blue',
    titles: { km: 'ខ្លាឃ្លោក', en: 'BAU CUA', th: 'น้ำเต้าปูปลา' },
  },
  doanSo: {
    scene: land('dusk', 8),
    art: layers(
      ...[
        ['7', 'red', 62, 84, 88],
        ['88', 'yellow', 137, 70, 104],
        ['25', 'blue', 212, 84, 88],
        ['3', 'green', 98, 134, 66],
        ['46', 'purple', 176, 134, 66],
      ].map(([label, color, x, y, size]) =>
        at(x as number, y as number, size as number, ball(label as string, color as Color)),
      ),
    ),
    color: 'violet',
    titles: { km: 'ទាយលេខ', en: 'LUCKY NUMBER', th: 'ทายเลข' },
  },
  tienLen: {
    scene: felt('#0d6b3c'),
    art: placed(22, 14, 230, 150, cardFan('3♠ 7♦ J♣ A♥ 2♥')),
    color: 'green',
    titles: { km: 'ទៀនលេន', en: 'TIEN LEN', th: 'เตียนเลน' },
  },
  baccarat: {
    scene: casinoHall('#7a1030'),
    art: layers(
      at(137, 78, 150, hero('dealer')),
      placed(20, 74, 104, 92, cardFan('K♠ 9♥', 0.3)),
      placed(150, 74, 104, 92, cardFan('A♦ 8♣', 0.3)),
    ),
    color: 'red',
    titles: { km: 'បាការ៉ាត់', en: 'BACCARAT', th: 'บาคาร่า' },
  },
  miniSlot: {
    scene: casinoHall('blue'),
    art: at(137, 90, 160, slotMachine([seven(), seven(), seven()])),
    color: 'orange',
    titles: { km: 'ស្លុតតូច', en: 'MINI SLOT', th: 'มินิสล็อต' },
  },
  miniPoker: {
    scene: felt('#5a1a8a'),
    art: placed(22, 14, 230, 150, cardFan('10♥ J♥ Q♥ K♥ A♥')),
    color: 'purple',
    titles: { km: 'ប៉ូកឺតូច', en: 'MINI POKER', th: 'มินิโป๊กเกอร์' },
  },
  miniTaiXiu: {
    scene: felt('#8a1538'),
    art: layers(at(70, 88, 90, dieFace(3)), at(204, 88, 90, dieFace(6)), at(137, 98, 100, dieFace(1))),
    color: 'red',
    titles: { km: 'តូច ធំ មីនី', en: 'MINI TAI XIU', th: 'มินิไฮโล' },
  },
  fish3D: {
    scene: seaFloor({ water: '#0a8a7a', seed: 9 }),
    art: layers(placed(22, 14, 230, 140, fish('whale', 0.1)), at(56, 128, 62, chest())),
    color: 'teal',
    titles: { km: 'បាញ់ត្រី 3D', en: 'FISH 3D', th: 'ยิงปลา 3D' },
  },
};

/** The content server's own names for some of them. */
const OTHER_NAMES: Record<string, string> = { radaz: 'luckyDragons', banca: 'fish' };

function ball(label: string, color: Color): Draw {
  return (ctx, w, h) => {
    const tone = colorOf(color);
    const r = Math.min(w, h) / 2 - 2;
    shadowed(ctx, 'rgba(0,0,0,0.5)', 5, 3, () => {
      ctx.fillStyle = linear(ctx, 0, 0, w * 0.6, h, [light(tone, 0.6), tone, dark(tone, 0.55)]);
      ctx.fill(rounded(w / 2 - r, h / 2 - r, r * 2, r * 2, r));
    });
    filled(ctx, rounded(w / 2 - r * 0.56, h / 2 - r * 0.56, r * 1.12, r * 1.12, r * 0.56), '#ffffff');
    placed(w / 2 - r * 0.5, h / 2 - r * 0.4, r, r * 0.8, text(label, { fill: ['#2a1450'], weight: 900 }))(ctx, w, h);
  };
}

function icon(game: Game, title: string): Frame {
  return frame(W, H, (ctx) => {
    const [x, y, w, h] = [8, 14, W - 16, H - 24];
    const shape = rounded(x, y, w, h, 26);
    shadowed(ctx, 'rgba(0,0,0,0.7)', 9, 4, () => filled(ctx, shape, dark(colorOf(game.color), 0.4)));
    clipped(ctx, shape, () => {
      ctx.translate(x, y);
      game.scene(ctx, w, h);
      placed(0, -30, w, h, rays('#fff4c8', 18, 0.45))(ctx, w, h);
    });
    rim(ctx, x, y, w, h, 26, 6, GOLD);
    lifted(game.art, 7, 3)(ctx, W, H);
    // The name plate lies over everything.
    const tone = colorOf(game.color);
    const plate = rounded(18, H - 62, W - 36, 48, 20);
    shadowed(ctx, 'rgba(0,0,0,0.6)', 6, 2, () =>
      filled(ctx, plate, linear(ctx, 0, H - 62, 0, H - 14, [light(tone, 0.25), dark(tone, 0.15), dark(tone, 0.55)])),
    );
    rim(ctx, 18, H - 62, W - 36, 48, 20, 3, GOLD);
    placed(30, H - 59, W - 60, 41, text(title, { ...GOLD_TEXT, size: 27 }))(ctx, W, H);
  });
}

/** The lobby's picture of each game in every language: "style/LANGUAGE/NAME". */
export const gameIcons: Frames = Object.fromEntries(
  [...Object.keys(GAMES), ...Object.keys(OTHER_NAMES)].flatMap((name) => {
    const game = GAMES[OTHER_NAMES[name] ?? name]!;
    return languages.map((key) => [`style/${key}/${name}`, icon(game, inLanguage(game.titles, key))]);
  }),
);
