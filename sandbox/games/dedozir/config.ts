/*
 * Builds the part of the app's configuration that belongs to this game, for a given set of
 * servers. Shared settings are spread in first and the game's own values follow, so an own value
 * wins where a key occurs twice. Bets, lines, pays and win limits come from the tables that the
 * server's rules use too, which keeps what the player sees in step with what is paid.
 */
import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { ConfigPart } from '../../config/ConfigPart.ts';
import { artFiles, launchedGame, soundFiles } from '../../config/launchedGame.ts';
import { coinFountain, lineBConfig, turningCoin } from '../../config/lineB.ts';
import { heavyFont, jackpotFont, pageFonts } from '../../config/pageFont.ts';
import { slotHud } from '../../config/slotHud.ts';
import * as art from './art/index.ts';
import { LINES } from './lines.ts';
import { LEVELS, LINE_COUNTS, PAYS, WIN_LIMITS } from './tuning.ts';

/**
 * Names without their common prefix, parted by spaces or line breaks.
 */
const sounds = `
  BG Bonus Bet Scroll_End Phuc Phuc_Quay EffectCollectMiniGame MiniWin Bangup_End Generic_Win1 Generic_Win2
  Generic_Win3 Win_Dragon Win_Monkey Win_Phoenix BigWin Bell pop8Free_start BonusEnd Dragon_Fireball Dragon_Banner
`;

const link = 'https://portal.example/slots';

/**
 * With the smallest level of 10 on all 25 lines, the lowest stake at the default line count is
 * 250. `frequency` has to follow the spread fountain to replace its value.
 */
export const dedOzirConfig: ConfigPart = (servers) => ({
  dedOzirSlotConfig: {
    ...lineBConfig,
    ...slotHud,
    ...launchedGame(GameId.DED_OZIR, 'dedozir', servers),
    ResourceGameApp: {
      ...artFiles('dedozir', art, 'AtlasCompoExplosive', 'AtlasCoinEffect'),
      BitmapFont: ['DedOzirSlotNumberFree.fnt', 'DedOzirSlotNumberFreeButton.fnt'],
      Sounds: soundFiles('DedOzirSlot_', sounds),
    },
    FontResource: {
      ...pageFonts('DedOzirSlotTextFooter'),
      fontAzuki: heavyFont,
      fontKarate: heavyFont,
      fontOngGia: jackpotFont,
      fontYeuTau: jackpotFont,
    },

    ListBetCoinGoldenFang: LEVELS,
    MinBet: LEVELS[0],
    ItemBetCoin: { ListItem: LINE_COUNTS },
    NumBetLineDefault: LINES.length,
    Line: LINES,
    ListPayDedOzir: PAYS,
    LimitMediumWin: WIN_LIMITS.medium,
    LimitBigWin: WIN_LIMITS.big,

    NumberRepeatScroll: 5,
    NumberRepeatWhenTwoPhuc: 8,
    NumberRepeatSpinDragon: 32,
    CountDownTimeChooseFreeSpinType: 10,
    CountDownTimeBigWin: 6,
    TimeOpenMiniGame: 10,

    ConfigGameVisibleCompo: {
      CompoShare: true,
      BtnShareFBWinGame: true,
      BtnShareMSWinGame: true,
      LinkShareFace: link,
      LinkSendMessenger: link,
    },
    ParticleAnimationBigCoinWin: turningCoin('ParticleBigWin'),
    ParticleCoinWin: coinFountain(800, 60),
    ParticleAnimationMiniGame: turningCoin('ParticleBigWin'),
    ParticleCoinWinMiniGame: { ...coinFountain(1100, 35), frequency: 0.08 },
  },
});
