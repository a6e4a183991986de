/*
 * Collects named moments of a fish room, each a function that takes an open room and calls its
 * controllers with made-up results. Some play one effect; others act out a whole exchange by
 * scheduling the later answers with the room's own timer. The gift and collecting entries come
 * from factories that fix their data first and receive the room later.
 */
import { AppInfo } from '../core/AppInfo.ts';
import { CoinIsMe, CoinNotMe, ConfigParticleFireFishDie } from '../games/fish/effects/winParticles.ts';
import type { BanCa } from '../games/fish/room/BanCa.ts';
import { texture, textures } from '../net/resources/Atlases.ts';
import { writeGift } from '../rules/fish/gifts.ts';
import { CoinParticleEffect } from '../ui/particles/CoinParticleEffect.ts';

type View = (room: BanCa) => void;

/**
 * Must equal the userId of the first player below, which is index 0 plus 1.
 */
const ME = 1;
const PLAYERS = ['Me', 'Malis', 'Dara Chanthavong', 'Sokha'].map((name, i) => ({ userId: i + 1, name }));
/** The value of each gift, from type 1 on. */
const GIFTS = { card: 10_000, free: 15_000, fast: 15_000, double: 15_000, jackpot: 1, spin: 1 };

/**
 * The type comes from the position in GIFTS, so card is type 1 and free is type 2; reordering that
 * object changes which gift each name shows.
 */
const gift =
  (type: number, value: number): View =>
  (room) =>
    room.displayController.gifts.bonusGif(35, 0, writeGift({ type, value, message: '' }));

/** Opens the first items, which hide these values; the last one ends the game. */
const collect =
  (kind: number, picks: number[], values: number[] = []): View =>
  (room) => {
    const { sideGames } = room.displayController;
    // Points the preloader's component layer at the room's parent, so the room must already be on
    // a stage. The preloader's other fields stay as they are.
    Object.assign(AppInfo.preLoader, { layerComponent: room.parent });
    sideGames.addCollectGame(ME, kind, { bonusId: 1, point: 2000, ratios: ['2', '3', '5', '10', '20'] });
    picks.forEach((value, itemId) => {
      const isLast = itemId === picks.length - 1;
      // Only the last pick carries state 1 and the full list of values, as strings; earlier picks
      // send state 0 and an empty list.
      const end = { state: Number(isLast), won: 10_000, money: 1_010_000, values: isLast ? values.map(String) : [] };
      // The first pick comes after 5 seconds and the next ones at half-second steps, so the
      // seventh comes at 8 seconds.
      room.after(5 + itemId / 2, () => sideGames.onChoiceItemBonusGame({ userId: ME, itemId, value, ...end }));
    });
  };

/** Gifts, side games and the rarer effects of a fish room. */
export const fishEffectViews: Record<string, View> = {
  ...Object.fromEntries(Object.entries(GIFTS).map(([name, value], i) => [`gift-${name}`, gift(i + 1, value)])),
  'collect-coins': collect(1, [3, 1, 5, 3, 2, 4, 3]),
  'collect-shells': collect(2, [5, 0, 20, 5], [5, 0, 20, 5, 2, 2, 0, 3, 3, 10, 10, 8, 8, 20]),
  'collect-chests': collect(3, [2, 3], [2, 3, 1, 10, 5, 1, 2, 20]),
  wheel({ displayController }) {
    // The wheel expects userName where the shared list has name.
    const players = PLAYERS.map(({ userId, name }) => ({ userId, userName: name }));
    displayController.sideGames.addCompoLuckySpin({ prize: 20_000, winner: 2, players });
  },
  box(room) {
    const { sideGames } = room.displayController;
    sideGames.addBonusGame({ kind: 2, prize: 20_000, userId: ME, userName: 'Me', box: 1, moves: '1213' });
    // The result is held back for 9 seconds after the game opens.
    room.after(9, () => sideGames.showResultMiniGame(2, 1));
  },
  match(room) {
    const { sideGames } = room.displayController;
    sideGames.startTransferScreenForFishArea({
      award: 40_000,
      startScore: 100_000,
      timeReady: 6000,
      timePlay: 5000,
      players: PLAYERS,
    });
    // Scores fall by 9000 a place, from 120,000 to 93,000, and only the first player wins.
    const players = PLAYERS.map((one, i) => ({ ...one, score: 120_000 - i * 9000, isWin: i === 0, money: 1_000_000 }));
    room.after(12, () => sideGames.endMatch({ award: 40_000, timeShown: 8000, players }));
  },
  wave: ({ displayController }) => displayController.transfers.startTransferScreen(),
  tokens({ displayController: { wins } }) {
    wins.gemUp(0, 10);
    wins.effectWinGem(5, { x: 500, y: 700 }, { x: 440, y: 360 });
    wins.ticketUp(ME, 2, 7);
  },
  item({ displayController, layerEffect }) {
    const effect = layerEffect.addChild(displayController.poolManger.getItemEffect());
    const [picture, frame] = [texture('AtlasEffectsInGame', 'Freeze'), textures('AtlasCompoItem', 'bglevel')[2]!];
    effect.position.set(640, 360);
    effect.showEffect({ name: 'Freeze', picture, frame }, { x: 100, y: 650 });
  },
  sprays({ layerEffect }) {
    [CoinIsMe, CoinNotMe].forEach((art, i) => {
      // art comes after the spread, so both sprays share every setting except their coin pictures.
      const spray = layerEffect.addChild(new CoinParticleEffect({ ...ConfigParticleFireFishDie, art }));
      spray.init();
      spray.playParticle(400 + 480 * i, 360);
    });
  },
};
