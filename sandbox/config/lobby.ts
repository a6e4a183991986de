import { GameId } from '../../src/net/protocol/gameIds.ts';
import type { ConfigPart } from './ConfigPart.ts';

/** Not there yet: shown locked, but not to those who build them. */
const soon = { isComingSoon: !process.env['UNFINISHED'] };

/** A game of the lobby by its picture. */
const game = (texture: string, gameId: number, marks: object = {}) => ({
  gameId,
  texture,
  size: 0,
  textureStyle: 1,
  isOpenInApp: true,
  ...marks,
});

const menu = (name: string, texture: string) => ({ name, texture });
const footer = (name: string, textures: string, text: string, visible = true) => ({ name, textures, text, visible });

/** What the lobby and its chat read. */
export const lobbyConfig: ConfigPart = {
  ResourcesExternal: { Atlas: ['AtlasLobbyEffects.json'] },
  ResourcesDailyBonus: { Atlas: [], Spine: [] },
  LanguageChooserTexts: {
    km: { title: 'ជ្រើសរើសភាសា', note: '*អ្នកអាចប្ដូរភាសាពេលក្រោយក្នុងម៉ឺនុយ' },
    en: { title: 'Your language', note: '*You can change the language later in the menu' },
    th: { title: 'เลือกภาษา', note: '*คุณเปลี่ยนภาษาภายหลังได้ในเมนู' },
  },
  TimeIntervalCheckSocket: 20,
  TimeTweenBanner: 5,
  TimeRunNotify: 8,
  IgnoreCheckSim: true,
  listConditionRecharge: [{ mcc: 456 }],
  ListTabPopupPurchase: [],
  TrackingUserAction: {
    enable: false,
    actionJoin: { home: '/home', roomNormal: '/room-normal', roomVip: '/room-vip', roomSevenSea: '/room-ocean' },
  },

  /** Two games a column. Without `soon` a game is open. */
  ListGameLobby: [
    game('fish', GameId.FISH, { name: 'banca', isHotGame: true }),
    game('luckyDragons', GameId.LUCKY_DRAGONS, { isShowJackpot: true }),
    game('taiXiu', GameId.TAI_XIU, soon),
    game('tienLen', GameId.TIEN_LEN_KHMER, soon),
    game('diamond', GameId.DIAMOND, { ...soon, isShowJackpot: true }),
    game('xocDia', GameId.XOC_DIA, soon),
    game('baccarat', GameId.BACCARAT, soon),
    game('thanTai', GameId.THAN_TAI, { ...soon, isShowJackpot: true }),
    game('v88', GameId.V88, soon),
    game('bauCua', GameId.BAU_CUA, soon),
    game('candy', GameId.CANDY, soon),
    game('dedOzir', GameId.DED_OZIR, soon),
    game('super777', GameId.SUPER_777, soon),
    game('doanSo', GameId.DOAN_SO, soon),
    game('indian', GameId.INDIAN, soon),
    game('mono', GameId.MONO, soon),
    game('goldenFang', GameId.GOLDEN_FANG, soon),
    game('jackpot', GameId.JACKPOT, soon),
  ],
  /** From right to left. */
  HeaderOmbrel: [
    menu('setting', 'HDSetting'),
    menu('language', 'HDLanguage'),
    menu('mail', 'HDMail'),
    menu('android', 'HDAndroid'),
    menu('event', 'HDEvent'),
  ],
  /** Left and right in turn; each side has room for two. */
  FooterOmbrel: [
    footer('deposit', 'FTDeposit', 'key_deposit'),
    footer('giftcode', 'FTGiftCode', 'key_gift_code'),
    footer('history', 'FTHistory', 'key_history'),
    footer('guide', 'FTGuide', 'key_guide'),
    footer('luckyspin', 'FTLuckySpin', 'key_lucky_spin', false),
  ],
  IDAppChPlay: 'local.portal.app',
  MainDomain: '/home',
  PathToSingleTextureOmbrel: '/content/icons/',

  BlockChat: {
    isCanChat: true,
    MinChatConvert: 5,
    MaxCharCoincident: 3,
    ListTextRemover: [],
    timeChat: 3,
    PercentTextCoincident: 70,
    MaxCoincidentContentChat: 3,
    LenListChatContent: 10,
    ListGameNotApply: [],
  },
  IgnoreIdClearResourcesGame: [],
  ConfirmBackLobby: false,
  FileMaxlength: 100,
  FileMaxSize: 1048576,
};
