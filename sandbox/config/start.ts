import { GameId } from '../../src/net/protocol/gameIds.ts';
import { dizurera } from '../master/dizurera.ts';
import type { ConfigPart } from './ConfigPart.ts';

const language = (key: string, name: string, keyName: string, flag: string) => ({
  key,
  name,
  fileName: `${key}.json`,
  path: `${key}/`,
  image: flag,
  keyName,
});

const setting = (name: string, displayText: string) => ({ name, displayText, defaultValue: true });

const arial = { name: 'Arial', src: '', type: 1 };

/** What the app reads from the first line to the sign-in screen. */
export const startConfig: ConfigPart = (servers) => ({
  AppRealWidth: 1280,
  AppRealHeight: 720,
  Dizurera: dizurera,
  DefaultSeperateCoin: '.',
  FPS: { Default: 60, BanCa: 60 },
  GameID: GameId.FISH,
  MoneyRate: 1,
  VersionNumber: 0,
  TimeConnectSever: 15,
  DeleteFilesStorageVersion: 10000,

  PathToResource: '/content/',
  PathToResourceServer: '/content/',
  PathToResourceSounds: '/content/',
  PathToResourceBitmapFonts: '/content/bitmapfonts/',
  PathToResourceLocalApp: '/',
  PathToResourceConfig: '/content/version/',
  PathToDefaultAvatar: '/content/avatar/default.webp',
  PathToAvatar: '/content/avatar/',
  PathToTemplateFishTrace: '/content/fishtrace/',
  Skin: { UseSkinId: 1, Ombrel: { ID: 1, PathToResource: 'ombrel/' } },

  enableCompoLanguage: true,
  PathToLanguage: '/content/lang/',
  languageConfig: {},
  // Each language in its own script; the name is also the text of its `keyName`.
  LanguageOptionConfig: [
    language('km', 'ខ្មែរ', 'key_language_cambodia', 'flagKm'),
    language('en', 'English', 'key_language_english', 'flagEn'),
    language('th', 'ไทย', 'key_language_thailand', 'flagTh'),
  ],
  DefaultLanguage: { enable: false, language: language('km', 'ខ្មែរ', 'key_language_cambodia', 'flagKm') },
  ResourceLanguageDefine: { Atlas: ['AtlasCompoLanguage.json'] },

  OneSignalAppId: 'U2FsdGVkX1/S6OPKCgGBKktK96abKnBbh74xc6XMxmoeQhzZnXWrLcA5X3g7mw8t',
  SROneSignalAppId: 'sandbox',

  isRunLocalMobile: false,
  /** Stated here so that leaving a game that sets it switches it off again. */
  isUseWS: false,
  UseRawSocket: { enabled: false, all: false, gameId: [], useKingV5: false },
  DefaultWSProtocal: 'ws://',
  ServerAndPort: servers.master,

  GameSettingConfig: {
    listSetting: {
      enableWaveBG: setting('enableWaveBG', 'Waves'),
      enableFishShadow: setting('enableFishShadow', 'Fish shadows'),
      enableBubbleBullet: setting('enableBubbleBullet', 'Bubbles'),
      FPS: setting('FPS', 'Smooth pictures'),
      enableSound: setting('enableSound', 'Sound'),
    },
  },
  ListTextConfig: {
    BanCa: 'BanCa',
    Agree: 'Agree',
    Cancel: 'Cancel',
    Refresh: 'Refresh',
    Exit: 'Exit',
    Popup_Notify: 'Notice',
    Popup_Nap: 'Buy coins',
  },
  MessagesConfig: {
    DisconnectMessage: 'The connection was lost.',
    LogoutMessage: 'You are signed out.',
    MaintainDialog: 'The portal is closed for maintenance. Please come back later.',
    NoData: 'There is nothing here yet.',
  },
  Strings: {},
  PathToFanpage: 'https://portal.example/fanpage',
  Icon18PlusConfig: { enable: false, position: { x: 0, y: 0 } },
  SetupCssBody: { enable: false },

  ResourceLoading: { Atlas: ['AtlasLoadingDefault.json'] },
  ResourceGeneral: {
    AtlasLocal: [],
    Atlas: [
      'AtlasBanCaGeneral.json',
      'AtlasPopupStyleOmbrel.json',
      'AtlasPopupVIPLobby.json',
      'AtlasFunny1Button.json',
    ],
    Spine: [],
    BitmapFonts: [],
    Sounds: ['Sanh_bgmusic.mp3', 'ButtonClick.mp3'],
  },
  ResourcesExternal: { Atlas: ['AtlasLogin.json', 'AtlasLobby.json', 'AtlasIconJackpot.json'] },
  FontResource: { UTMFACEBOOK: arial, RobotoSlabBold: arial, MyriadPro: arial },
  TemplateFishTrace: { listFile: [] },
});
