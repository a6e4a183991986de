import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { EmitterConfig } from '../../../src/ui/particles/EmitterConfig.ts';
import type { ConfigPart } from '../../config/ConfigPart.ts';
import { artFiles, launchedGame, soundFiles } from '../../config/launchedGame.ts';
import { pageFont, pageFonts } from '../../config/pageFont.ts';
import { slotHud } from '../../config/slotHud.ts';
import { slotJackpots } from '../../config/slotJackpots.ts';
import * as art from './art/index.ts';
import { levels, lines } from './tuning.ts';

const sounds = `
  BG Event BG_Bonus Bet Win Free PlusOne EndFreeGame StartFree BigWin BigBigWin MiniWin Bangup_End Scroll_End
  EffectWildLine WinJackpot EffectCollectMiniGame StartBonus FlyGem Boom EndBonus
`;

const fonts = ['fontAlberta', 'fontAgency', 'fontFranko', 'LuckyDragonsNumberJackpot'];

const coinTrail: EmitterConfig = {
  alpha: { start: 1, end: 0.2 },
  scale: { start: 0.5, end: 0.15 },
  speed: { start: 60, end: 20 },
  startRotation: { min: 0, max: 360 },
  lifetime: { min: 0.3, max: 0.7 },
  frequency: 0.02,
  emitterLifetime: -1,
  maxParticles: 50,
  spawnType: 'point',
};

export const super777Config: ConfigPart = (servers) => ({
  super777SlotConfig: {
    ...launchedGame(GameId.SUPER_777, 'super777', servers),
    ResourceGameApp: {
      ...artFiles('super777', art, 'AtlasCompoExplosive', 'AtlasCoinEffect'),
      BitmapFont: ['Super777CoinJackpot.fnt', 'Super777NumberFree.fnt'],
      Sounds: soundFiles('Super777_', sounds),
    },
    FontResource: pageFonts(...fonts),

    ListBetCoinSuper777Slot: levels,
    IsShowListBetCoin: true,
    Line: lines,
    ListLineConfig: [4, 2, 1, 3, 5],
    DefaultTotaleLine: lines.length,
    CompoListNumRowBet: {
      isShow: true,
      listNumber: lines.map((_, index) => index + 1),
      styleNormal: { fontFamily: pageFont.name, fontSize: 22, fontWeight: 'bold' },
    },

    ConfigGroupScrollLine: { maxLineConfig: 3, maxItemConfig: 3 },
    CurvedShader: { visible: true },
    NumberRepeatScroll: 4,
    NumberRepeatScrollSpecial: 10,
    DelayStartAutoSpin: 0.5,
    LimitMediumWin: 5,
    LimitBigWin: 15,
    DelayStartAfterFreeSpin: 4,
    CompoFreeSpin: { DelayStartSpin: 3 },
    BonusGame: { visible: true, timeShowEffectParticle: 1.5, timeAutoPlayMiniGame: 5 },
    ParticleAnimationNumberPlusScatter: [{ framerate: 1, loop: true, textures: ['CoinEffect0.png'] }],
    ConfigParticleNumberPlusScatter: coinTrail,
    EffectCoinDebit: { timePlay: 0.4, tintColor: 0xffd95c },

    ...slotJackpots,
    ...slotHud,
    EnableLevel: true,
    CompoTop: { BtnBuy: { enable: true } },
  },
});
