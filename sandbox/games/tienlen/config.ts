import type { ConfigPart } from '../../config/ConfigPart.ts';
import { coins } from '../../site/say.ts';
import { BETS, gameId, TOUR } from './rules.ts';
import { words } from '../../words.ts';

const own = (name: string): string => `tienlen/${name}.json`;

/** The shell has atlases of the same names as some of these; the frames of both add up. */
const tableAtlases = words(`
  AtlasBackground AtlasButtonTLMN AtlasTLKMCards AtlasNewBoardDefault AtlasOmbrelTLKMBoard AtlasPopupStyleOmbrel
  AtlasPopupCreateTable AtlasTournament AtlasTopJackpot AtlasCompoPubAvatar AtlasCompoUserWait
  AtlasTienLenKhmerCoinWin AtlasTienLenKhmerEmotionChat
`).map(own);

/** A phone never loads `AtlasEffect`, so these stand in both lists. */
const effectAtlases = [
  'AtlasTienLenKhmerEffectItem',
  'AtlasTienLenKhmerThrowItem',
  ...['', 'Win', 'WinInstant', 'Wing', 'Eagle', 'Boom', 'Lose'].map((name) => `AtlasTLKMEffectGame${name}`),
].map(own);

const [round1, round2, round3] = TOUR.winners;

export const tienLenConfig: ConfigPart = (servers) => ({
  tlkmNodeConfig: {
    GameID: gameId,
    GameAlias: 'tlkm',
    PathLanguage: 'tienlen/',
    ServerAndPort: servers.tienlen,
    ResourceGameApp: {
      Atlas: [...tableAtlases, ...effectAtlases],
      BitmapFont: ['TLFontWinCoin.fnt', 'TLFontLoseCoin.fnt', 'TienLenKhmerCoinWin.fnt'],
    },
    ResourceGameLoadByList: {
      SpineLevelUp: own('SpineTienLenLevelUp'),
      SpineJackpotWin: own('SpineTienLenJackpotWin'),
      SpineJackpotReward: own('SpineTienLenJackpot'),
      AtlasEmoticon: Object.fromEntries(Array.from({ length: 30 }, (_, i) => [i + 1, own(`AtlasEmoticon${i + 1}`)])),
      AtlasEffect: effectAtlases,
    },

    TLSkin: { isUseSkinGame: true, UseSkin: 2, Vendral: { ID: 1 }, Ombrel: { ID: 2 }, Tavix: { ID: 3 } },
    gameDataConfig: {},
    LanguageSetting: { default: 'km' },
    // The app puts the avatars' folder in front by itself.
    PathToImg: '',
    MoneyTextDefault: BETS.map((bet) => `${bet},${coins(bet)}`).join(';'),
    topUserWinTour: { round1, round2, round3 },
    TweenTextCoinToJackpot: 1000,
    CompoOwnerInfo: { durationTween: 1 },

    timePing: 10,
    timeChatEmoticon: 3,
    timeShowChat: 3,
    timeOutInvite: 15,
    repeatBroadCast: 1,
    timeLoadNewTopTour: 5,
    timeResetTopJackpot: 30,
    numRepeatReconnect: 10,
    timeToDelayReconnect: 3000,
  },
});
