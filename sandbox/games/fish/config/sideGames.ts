import type { MiniGameInGameConfig } from '../../../../src/games/fish/sidegames/MiniGameInGameConfig.ts';
import type { ConfigPart } from '../../../config/ConfigPart.ts';
import { mergeConfig } from '../../../config/ConfigPart.ts';
import { membersByLanguage } from '../../../config/membersByLanguage.ts';
import { inLanguage } from '../../../lang/Texts.ts';
import { sideGameMessages } from '../texts/sideGames.ts';
import { atlases, sounds } from './atlases.ts';

const gamesWith = (say: (key: keyof typeof sideGameMessages) => string): MiniGameInGameConfig => ({
  BonusLuckyDragon: {
    TextAutoChoice: say('TextAutoChoice'),
    TimeAutoChoice: 10,
    TimeAutoChoiceShell: 15,
    Congratulation: say('Congratulation'),
  },
  XocRua: {
    CountDownTimer: 10,
    TimeSwapItem: 0.5,
    TimeRepeatSwap: 0.1,
    MessageTitleGame: say('BoxTitle'),
    AttentionMessage: say('BoxAttention'),
    AutoChoseMessage: say('BoxAutoChoice'),
    WinMessage: say('BoxWin'),
    LoseMessage: say('BoxLose'),
  },
  FishArea: {
    MessageTitleGame: say('MatchTitle'),
    MessageReadyGame: say('MatchReady'),
    MessageRuleGame: say('MatchRule'),
    WinMessage: say('MatchWin'),
    TextEndGame: say('MatchEnd'),
    MessageEndGame: say('MatchBack'),
    CoinColor: 0x00ffff,
  },
});

const texts = membersByLanguage((language) => ({
  MiniGameInGameConfig: gamesWith((key) => inLanguage(sideGameMessages[key], language)),
}));

const rules = {
  CompoItemConfig: { enable: true, itemPerLine: 4 },
  TimeShowSpin: 1,
  TimeRotationSpin: 6,
  // An odd number of half turns: the name stands upright over the pointer.
  AdditionRotationSpin: 9 * Math.PI,
};

/** They come with the page. */
const font = { name: 'Be Vietnam Pro', src: '', type: 1 };
const fontKeys = ['SVNKimberley', 'OpenSansBold', 'TahomaBold', 'UTMAzuki', 'UTMColossalis', 'AgudaBlack'];
const fonts = { FontResource: Object.fromEntries(fontKeys.map((key) => [key, font])) };

const pictures = atlases('AtlasBonusGame', 'AtlasCompoItem', 'AtlasBossMini', 'AtlasEffects');
const cues = sounds('Warning', 'HopQuaMo', 'TomatoExplode', 'BrokenGlass');

export const sideGameConfig: ConfigPart = (servers) => mergeConfig([texts, rules, fonts, pictures, cues], servers);
