import type { ConfigPart } from './ConfigPart.ts';

/** What the lobby and its chat read. */
export const lobbyConfig: ConfigPart = {
  TimeIntervalCheckSocket: 20,
  TimeTweenBanner: 5,
  IgnoreCheckSim: true,
  listConditionRecharge: [],
  ListTabPopupPurchase: [],
  TrackingUserAction: { enable: false, actionJoin: { home: '' } },
  HeaderOmbrel: [],
  FooterOmbrel: [],
  RoomConfig: { RoomThuong: true },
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
