import type { ConfigPart } from './ConfigPart.ts';

const menu = (name: string, texture: string) => ({ name, texture });
const footer = (name: string, textures: string, text: string, visible = true) => ({ name, textures, text, visible });

/** What the lobby and its chat read. */
export const lobbyConfig: ConfigPart = {
  ResourcesDailyBonus: { Atlas: [], Spine: [] },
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

  /** From right to left. */
  HeaderOmbrel: [
    menu('setting', 'HDSetting'),
    menu('language', 'HDLanguage'),
    menu('mail', 'HDMail'),
    menu('event', 'HDEvent'),
  ],
  /** Left and right in turn. */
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
