import type { ConfigPart } from './ConfigPart.ts';

/** What the lobby and its chat read. */
export const lobbyConfig: ConfigPart = {
  ResourcesExternal: { Atlas: ['AtlasLobbyEffects.json'] },
  LanguageChooserTexts: {
    km: { title: 'ជ្រើសរើសភាសា', note: '*អ្នកអាចប្ដូរភាសាពេលក្រោយក្នុងម៉ឺនុយ' },
    en: { title: 'Your language', note: '*You can change the language later in the menu' },
    th: { title: 'เลือกภาษา', note: '*คุณเปลี่ยนภาษาภายหลังได้ในเมนู' },
  },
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
