import type { MiniGameInGameConfig } from '../../../../src/games/fish/sidegames/MiniGameInGameConfig.ts';
import { languages } from '../../../lang/Texts.ts';
import type { Language } from '../../../lang/Texts.ts';
import type { ConfigPart } from '../../../config/ConfigPart.ts';
import { mergeConfig } from '../../../config/ConfigPart.ts';
import { sideGameMessages as say } from '../texts/sideGames.ts';
import { atlases, sounds } from './atlases.ts';

const gamesIn = (language: Language): MiniGameInGameConfig => ({
  BonusLuckyDragon: {
    TextAutoChoice: say.TextAutoChoice[language],
    TimeAutoChoice: 10,
    TimeAutoChoiceShell: 15,
    Congratulation: say.Congratulation[language],
  },
  XocRua: {
    CountDownTimer: 10,
    TimeSwapItem: 0.5,
    TimeRepeatSwap: 0.1,
    MessageTitleGame: say.BoxTitle[language],
    AttentionMessage: say.BoxAttention[language],
    AutoChoseMessage: say.BoxAutoChoice[language],
    WinMessage: say.BoxWin[language],
    LoseMessage: say.BoxLose[language],
  },
  FishArea: {
    MessageTitleGame: say.MatchTitle[language],
    MessageReadyGame: say.MatchReady[language],
    MessageRuleGame: say.MatchRule[language],
    WinMessage: say.MatchWin[language],
    TextEndGame: say.MatchEnd[language],
    MessageEndGame: say.MatchBack[language],
    CoinColor: 0x00ffff,
  },
});

const texts = {
  MiniGameInGameConfig: gamesIn('en'),
  linkRequireConfigGame: Object.fromEntries(
    languages.map((language) => [language, { MiniGameInGameConfig: gamesIn(language) }]),
  ),
};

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
