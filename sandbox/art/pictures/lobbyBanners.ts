import { inLanguage, languages } from '../../lang/Texts.ts';
import type { ByLanguage } from '../../lang/Texts.ts';
import { frame } from '../frames.ts';
import type { Draw, Frame, Frames } from '../frames.ts';
import { vipEmblem } from '../kit/badges.ts';
import { lifted, placed, turned } from '../kit/combine.ts';
import { rays } from '../kit/effects.ts';
import { casinoHall, sunburst } from '../kit/halls.ts';
import { filled, linear } from '../kit/paint.ts';
import { seaFloor } from '../kit/seaFloor.ts';
import { rect } from '../kit/shapes.ts';
import { fish } from '../kit/species.ts';
import { templeNight } from '../kit/templeNight.ts';
import { GOLD_TEXT, text } from '../kit/text.ts';
import { chest, fortuneWheel } from '../kit/treasure.ts';

interface Offer {
  scene: Draw;
  picture: Draw;
  texts: ByLanguage<[title: string, line: string]>;
}

const offers: Record<string, Offer> = {
  welcome: {
    scene: templeNight(),
    picture: chest(),
    texts: {
      km: ['ប្រាក់រង្វាន់ស្វាគមន៍', 'សម្រាប់អ្នកលេងថ្មីទាំងអស់'],
      en: ['WELCOME BONUS', 'Coins for every new player'],
      th: ['โบนัสต้อนรับ', 'สำหรับผู้เล่นใหม่ทุกคน'],
    },
  },
  fish: {
    scene: seaFloor(),
    picture: turned(-0.1, fish('goldShark', 0.1)),
    texts: {
      km: ['ត្រីឆ្លាមមាស', 'ចុងសប្ដាហ៍ប្រមាញ់ត្រីធំ'],
      en: ['GOLDEN SHARK', 'The great fishing weekend'],
      th: ['ฉลามทอง', 'สุดสัปดาห์ล่าปลา'],
    },
  },
  wheel: {
    scene: casinoHall('purple'),
    picture: fortuneWheel(),
    texts: {
      km: ['កង់សំណាង', 'បង្វិលដោយឥតគិតថ្លៃរាល់ថ្ងៃ'],
      en: ['LUCKY WHEEL', 'One free turn every day'],
      th: ['วงล้อนำโชค', 'หมุนฟรีวันละหนึ่งครั้ง'],
    },
  },
  vip: {
    scene: sunburst('purple', 'violet'),
    picture: vipEmblem(8),
    texts: {
      km: ['ក្លឹប វីអាយភី', 'កាក់កាន់តែច្រើនគ្រប់កម្រិត'],
      en: ['VIP CLUB', 'More coins on every level'],
      th: ['วีไอพีคลับ', 'เหรียญเพิ่มขึ้นทุกระดับ'],
    },
  },
};

/** A scene, a large picture and two lines. */
function banner({ scene, picture }: Offer, [title, line]: [string, string]): Frame {
  return frame(
    406,
    134,
    scene,
    (ctx, w, h) =>
      filled(ctx, rect(0, 0, w, h), linear(ctx, w * 0.3, 0, w * 0.75, 0, ['rgba(15,4,50,0)', 'rgba(15,4,50,0.7)'])),
    placed(-6, -10, 160, 154, rays('yellow', 14, 0.7)),
    placed(8, 5, 132, 112, lifted(picture)),
    placed(146, 22, 236, 46, text(title, { ...GOLD_TEXT, shadow: 'rgba(0,0,0,0.7)' })),
    placed(146, 68, 236, 28, text(line, { fill: ['#ffffff'], stroke: 'rgba(20,5,50,0.8)', size: 17 })),
  );
}

/** The offers in the lobby's footer: "banners/LANGUAGE/NAME". */
export const lobbyBanners: Frames = Object.fromEntries(
  Object.entries(offers).flatMap(([name, offer]) =>
    languages.map((key) => [`banners/${key}/${name}`, banner(offer, inLanguage(offer.texts, key))]),
  ),
);
