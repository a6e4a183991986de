/*
 * Builds the settings that the app gets for this slot, all under the one key `luckyDragonsConfig`.
 * Bets, pays and line counts come from the same rules that the server plays by, so what the app
 * shows can't drift from what is paid. Parts that are shared with other slots are spread in
 * between the game's own values. The order of these spreads counts: where two parts hold the same
 * key, the later one wins.
 */
import type { EmitterConfig } from '../../../src/ui/particles/EmitterConfig.ts';
import { bets, lineCounts, pays } from './rules.ts';
import { lines } from './lines.ts';
import type { ConfigPart } from '../../config/ConfigPart.ts';
import { launchedGame, soundFiles } from '../../config/launchedGame.ts';
import { jackpotFont, pageFont } from '../../config/pageFont.ts';
import { slotJackpots } from '../../config/slotJackpots.ts';
import { slotWins } from '../../config/slotWins.ts';
import { slotHud } from '../../config/slotHud.ts';
import { words } from '../../words.ts';

/** What flies to a counter leaves a trail behind it. */
const glitter: EmitterConfig = {
  alpha: { start: 0.9, end: 0 },
  color: { start: '#ffe27a', end: '#ff7a1a' },
  scale: { start: 1.3, end: 0.2, minimumScaleMultiplier: 0.4 },
  speed: { start: 90, end: 10, minimumSpeedMultiplier: 0.2 },
  startRotation: { min: 0, max: 360 },
  rotationSpeed: { min: -200, max: 200 },
  lifetime: { min: 0.35, max: 0.8 },
  blendMode: 'add',
  frequency: 0.007,
  emitterLifetime: -1,
  maxParticles: 220,
  spawnType: 'circle',
  spawnCircle: { x: 0, y: 0, r: 14 },
};

/**
 * Blanks and line breaks part the names, so no name may hold one. The string goes to `soundFiles`
 * whole.
 */
const sounds = `
  music_bg_lucky_dragons_loop music_lucky_dragon_event_loop LuckyDragons_Bet LuckyDragons_Scroll_End
  LuckyDragons_Free LuckyDragons_ThanTai LuckyDragons_Effect_Dragons LuckyDragons_Effect_Phoenix LuckyDragons_Tiger
  LuckyDragons_Win LuckyDragons_MiniWin LuckyDragons_BigWin LuckyDragons_BigBigWin LuckyDragons_Bangup_End
  LuckyDragons_StartFree LuckyDragons_OngDiaCuoi LuckyDragons_EffectWildLine LuckyDragons_CounterCoin
  LuckyDragons_PlusOne LuckyDragons_EffectCollectMiniGame LuckyDragons_EndFreeGame LuckyDragons_Coin_Pick
`;

/**
 * Only the launch part needs `servers`; the rest is the same for all of them. The default number
 * of lines is the last of `lineCounts`, 50, so that list must stay in rising order if the default
 * is to be the largest. The textures of the scatter's number run from `collectGrain0.png` to
 * `collectGrain5.png`, as `Array.from` counts six indexes from 0.
 */
export const luckyDragonsConfig: ConfigPart = (servers) => ({
  luckyDragonsConfig: {
    ...launchedGame(416, 'luckydragons', servers),
    ResourceGameApp: {
      Atlas: words(`
        luckydragons/AtlasLuckyDragonBackGroundPack1.json luckydragons/AtlasLuckyDragonButton.json
        luckydragons/AtlasLuckyDragonsItemPack1.json luckydragons/AtlasLuckyDragonsItemLine.json
        luckydragons/AtlasLuckyDragonsEffectPack1.json AtlasCompoExplosive.json AtlasCoinEffect.json
        luckydragons/AtlasLuckyDragonBonusGamePack1.json luckydragons/AtlasLuckyDragonWaitingRoom.json
      `),
      Sounds: soundFiles('', sounds),
    },
    FontResource: {
      fontKimberley: pageFont,
      LuckyDragonsNumberLine: pageFont,
      LuckyDragonsNumberJackpot: jackpotFont,
    },

    ListBetCoinLuckyDragons: bets,
    ListPayLuckyDragons: pays,
    Line: lines,
    DefaultTotaleLine: lineCounts.at(-1),
    CompoListNumRowBet: { isShow: true, listNumber: lineCounts },
    IsShowListBetCoin: true,
    ...slotJackpots,
    ...slotWins,

    NumberRepeatScroll: 5,
    DelayStartAutoSpin: 0.8,
    DurationWinNormal: 1.2,
    CountDownTimeShowWin: 8,
    TimePlayEffectItem: { TimeShowItemLineWin: [1.5, 1.2, 1, 0.8, 0.7], TimeShowAllLineWin: 1.5 },
    DelayStartAfterFreeSpin: 8,
    ParticleAnimationNumberPlusScatter: [
      { framerate: 12, loop: true, textures: Array.from({ length: 6 }, (_, frame) => `collectGrain${frame}.png`) },
    ],
    ConfigParticleNumberPlusScatter: glitter,

    BonusGame: { visible: true, timeShowEffectParticle: 1.5, timeAutoPlayMiniGame: 4 },
    ListTextWaitingRoom: { timeTween: 0.8 },
    IsShowTutorialInMini: true,
    ...slotHud,
  },
});
