/*
 * Describes baccarat to the app: which resources to load and how the table is set up. The small
 * helpers turn short names into resource paths, so a name here must agree with the key under which
 * the art exports it.
 */
import { GameId } from '../../../src/net/protocol/gameIds.ts';
import type { ConfigPart } from '../../config/ConfigPart.ts';
import { launchedGame, soundFiles } from '../../config/launchedGame.ts';
import { pageFonts } from '../../config/pageFont.ts';
import { words } from '../../words.ts';

/**
 * own(['BGPopup'], 'webp') gives baccarat/BGPopup.webp.
 */
const own = (names: string[], extension: string): string[] => names.map((name) => `baccarat/${name}.${extension}`);
/**
 * atlases('QuickTips') gives baccarat/AtlasBaccaratQuickTips.json.
 */
const atlases = (...names: string[]): string[] =>
  own(
    names.map((name) => `AtlasBaccarat${name}`),
    'json',
  );

/**
 * The clips of dealerAtlases, without their Dealer prefix; a new clip has to be added in both
 * places.
 */
const dealer = ['Idle', 'InviteBets', 'PullOut', 'Left', 'LeftAhead', 'Right', 'RightAhead'];
const sounds = `
  CountDown DealCard FlipCard EffectStartGame StartGame ShowResultGame EffectChip EffectChips
`;
const fonts = ['Bahnschrift', 'UTMHELVE', 'MyriadPro', 'MyriadProRegular', 'FESTERBOLD'];

/**
 * The ratios must say the same as WINS in rules.ts, by which bets are paid: 0.95:1 there is 95 on
 * a stake of 100. The minBet equals the lowest minimum of the ranges there.
 */
export const baccaratConfig: ConfigPart = (servers) => ({
  baccaratConfig: {
    ...launchedGame(GameId.BACCARAT, 'baccarat', servers),
    ResourceGameApp: {
      Atlas: [
        'baccarat/AtlasBet.json',
        ...atlases(...words('Card Chip Rate PopupGeneral Common Profile Effect RoadMap UserOnline UserInfo')),
        ...atlases(...dealer.map((name) => `Dealer${name}`)),
      ],
      AtlasesException: { Main: atlases('QuickTips'), Web: atlases('Board'), Mobile: atlases('MBBoard') },
      Textures: own(['BackgroundGame', 'BGPopup', 'BtnAccept', 'BtnCancel'], 'webp'),
      Spines: own(['BaccaratBgClock', 'BaccaratClock', 'BaccaratStatusGame'], 'json'),
      Sounds: soundFiles('', sounds),
    },
    FontResource: pageFonts(...fonts),

    minBet: 1000,
    betLevels: [1, 5, 10, 20, 50],
    maxLevelBet: 2,
    coinPlaySoundChips: 20_000,
    clearBoardAfter: 3,
    isOpenAll: false,
    isUIMobilePage: true,
    ratioWinning: { PLAYER: '1:1', BANKER: '0.95:1', TIE: '8:1', PLAYER_PAIR: '11:1', BANKER_PAIR: '11:1' },
    // The table's corner has a back button of its own.
    buttonOwner: ['back', 'roadmap', 'usersOnline', 'sound'].map((name) => ({ name, visible: name !== 'back' })),
    showResolutionChoose: false,
    ConfirmBackLobby: true,
  },
});
