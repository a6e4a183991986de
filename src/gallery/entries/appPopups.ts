import { Container } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { EnterFrameInfo } from '../../core/frames.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { messageText } from '../../core/texts.ts';
import { installLobby } from '../../lobby/installLobby.ts';
import { VariableKeys } from '../../net/protocol/rooms.ts';
import type { RoomArray } from '../../net/protocol/rooms.ts';
import { ResourceManager } from '../../net/resources/ResourceManager.ts';
import { RoomManager } from '../../net/rooms/RoomManager.ts';
import { PopupNotifyBase } from '../../popups/notify/PopupNotifyBase.ts';
import { PopUpController } from '../../popups/PopUpController.ts';
import type { AwardRecord, NewVipLevel } from '../../popups/rewards/AwardRecord.ts';
import { CompoTopJackpot } from '../../popups/table/lobby/CompoTopJackpot.ts';
import { PokerBetDialog } from '../../popups/table/PokerBetDialog.ts';
import { BET_DIALOG } from '../../popups/table/PopupBetDialog.ts';
import { makeTableList } from '../../shell/screens/tableList.ts';
import { pictures } from '../../shell/state/pictures.ts';
import { table as tableOperations } from '../../shell/state/table.ts';
import type { Entries } from '../Entries.ts';

type Open = (controller: PopUpController) => void;

const TIEN_LEN_KHMER = 433;
/** What a table game brings with it. */
const TABLE_ATLASES = [
  'AtlasPopupCreateTable.json',
  'AtlasCompoUserWait.json',
  'AtlasCompoPubAvatar.json',
  'AtlasTLKhmerLobbyOmbrel.json',
  'AtlasPokerPopup.json',
  'AtlasPokerButton.json',
];

const variables = (id: number, name: string, coin: number, level: number, vip: number): [string, number, unknown][] => [
  [VariableKeys.USER_ID, 0, id],
  [VariableKeys.NICK_NAME, 0, name],
  [VariableKeys.COIN, 0, coin],
  [VariableKeys.LEVEL, 0, level],
  [VariableKeys.VIP_LEVEL, 0, vip],
  [VariableKeys.EMOTION_PATH, 0, 'default.png'],
];

/** A table with two players. */
function joinRoom(): void {
  const room = RoomManager.fromJSON([1, 'Table 1', 'tables', true, false, false, 2, 4, []]);
  room.addUser([1001, 'me', 0, 1, variables(1001, 'Sokha', 250000, 12, 2)]);
  room.addUser([1002, 'you', 0, 2, variables(1002, 'Bopha from Siem Reap', 1234567, 31, 5)]);
  RoomManager.roomOwner = room;
}

/** The popups alone, with as much of the app around them as they ask for. */
function withController(open: Open): (place: Container) => void {
  return (place) => {
    place.position.set(0, 0);
    const layer = place.addChild(new Container({ label: 'layerPopup' }));
    const soundController = { IsMuteAll: false, playButtonClick() {} };
    const preLoader = { soundController, storageController: { save() {} }, screenController: {}, layerPopup: layer };
    Object.assign(AppInfo, { preLoader, changeFPS() {}, logout() {}, onRequestBackToLobby() {} });
    Object.defineProperties(
      AppInfo,
      Object.getOwnPropertyDescriptors({ ...pictures, getUser: tableOperations.getUser }),
    );
    Object.assign(AppInfo, { GetNextExp: () => 5000, getMaxBet: () => 4000, isMaintaining: () => true, betScore: 1 });
    AppInfo.getEmotionLink = () => '';
    AppInfo.myInfo.userID = AppInfo.MyInfo.userID = 1001;
    AppInfo.MyInfo.nickName = 'Sokha';
    PreLoaderConfig.miniGameConfig = { GameID: TIEN_LEN_KHMER };
    joinRoom();
    EnterFrameInfo.startEventEnterFrame();
    // The address chooses the language of the texts, as the shell would.
    const language = new URLSearchParams(location.search).get('lang') ?? 'en';
    Object.assign(PreLoaderConfig, PreLoaderConfig.linkRequireConfigGame?.[language]);
    const controller = new PopUpController(layer);
    AppInfo.preLoader.popUpController = controller;
    void ResourceManager.loadAtlas(TABLE_ATLASES).then(() => open(controller));
  };
}

const PICTURE = '/content/avatar/default.png';

const newLevel: NewVipLevel = {
  VipName: 'VIP3',
  Info: [
    { Title: 'Daily coins', Value: '5.000' },
    { Title: 'Bonus', Value: '+10 %' },
    { Title: 'Chat in the lobby', Value: '1.000.000.000' },
  ],
};

const awards: AwardRecord[] = [
  {
    Award: [
      { Type: 0, Value: 125000, Title: 'Daily' },
      { Type: 1, Value: 300, Image: PICTURE },
      { Type: 2, Value: 2, Image: PICTURE },
      { Type: 3, Value: 15, Image: PICTURE },
    ],
    CurrentVip: { VipPoint: 100, VipName: 'VIP 2', VipLevel: 2 },
    NextVip: { VipPoint: 200, VipName: 'VIP 3', VipLevel: 3 },
    CurrentVipPoint: 160,
    VipPoint: 5,
    NewLevelVip: newLevel,
  },
  { Award: Array.from({ length: 9 }, (_, i) => ({ Type: i % 2 ? 0 : 5, Value: i + 1 })) },
];

const longText =
  'The tournament has ended. <b>1.250.000 coins</b> were added to your account, and <size26BoldcolorFF0000>3 turns</size26BoldcolorFF0000> of the lucky wheel are waiting for you in the lobby until tomorrow evening. Do you want to go there now?';

const table = (id: number, seated: number, bet: number, isSolo: boolean): RoomArray => {
  const users = Array.from({ length: seated }, (_, i) => ({ uid: i, nn: `Player ${i}` }));
  const values: [string, number, unknown][] = [
    [VariableKeys.BET_COIN, 0, bet],
    [VariableKeys.IS_SOLO, 0, isSolo],
    [VariableKeys.IS_PLAYING, 0, seated > 2],
    [VariableKeys.ARR_NICK, 0, JSON.stringify(users)],
  ];
  return [id, `Table ${id}`, 'tables', true, false, false, seated, 4, values];
};

export function showBetDialog(controller: PopUpController): void {
  controller.popupBetDialog.BetCoin = PreLoaderConfig.MoneyTextDefault ?? '';
  controller.popupBetDialog.timeOut = messageText('TimeOutTextDefault');
  controller.showPopupBetDialog(BET_DIALOG.CREATE);
}

function showTables(controller: PopUpController): void {
  for (let i = 0; i < 40; i++) {
    RoomManager.fromJSON(table(100 + i, i % 5, [0, 10, 500, 12345, 50000][(i * 3) % 5]!, i % 7 === 2));
  }
  const lobby = makeTableList();
  controller.layerPopup.parent!.addChildAt(lobby, 0);
  lobby.init();
  lobby.loadDataForCompoListBoard();
  lobby.jackpotUI([{ betCoin: 10000 }]);
  lobby.show();
}

export const appPopups: Entries = {
  BettingLobbyScreen: withController(showTables),
  CompoTopJackpot: withController(() => {
    const top = new CompoTopJackpot();
    AppInfo.preLoader.layerPopup.addChild(top);
    const hands = [13, 14, 23, 24, 25, 26, 27, 28, 29];
    top.show(
      Array.from({ length: 20 }, (_, i) => {
        const nickName = `Player with a long name ${i}`;
        return { userId: i, nickName, typeWin: hands[i % 9]!, coin: 98765432 / (i + 1) };
      }),
    );
  }),
  PopupNotifyBase: withController((c) => {
    const notice = new PopupNotifyBase(c);
    notice.init();
    notice.showPopupNotifyWithBtnAgreeAndDisagree('Do you want to get news?');
  }),
  PopupNotifyStyle: withController((c) => c.showPopupNotify('You do not have enough coins.')),
  'PopupNotifyStyle long': withController((c) => c.showPopupNotifyWithBtnAgreeAndDisagree(longText)),
  'PopupNotifyStyle three': withController((c) =>
    c.showPopupNotifyWithBtnAgreeAndDisagreeAndAlwayDisagree('Do you want to get news?'),
  ),
  PopupSettingLobbyForStyle: withController((c) => c.showPopupSettingLobbyForStyle()),
  PopupLanguageSetting: withController((c) => c.showPopupLanguageSetting()),
  PopupObtained: withController((c) => c.showPopupObtained(awards)),
  PopupVipUp: withController((c) => c.showPopupVipUp(newLevel)),
  PopupMenuAvatar: withController((c) => c.showPopupMenuAvatar(1002)),
  PopupBetDialog: withController(showBetDialog),
  PokerBetDialog: withController((c) => {
    const dialog = new PokerBetDialog('100;500;1000;2000;5000', c);
    dialog.init();
    c.showPopup(dialog);
  }),
  PopupMatchResult: withController((c) => {
    c.popupMatchResult.resultData =
      'Bopha from Siem Reap,25000,<B>Four twos</B>;Sokha,1500,;Dara,-1500,;Chan,-25000,Left the table';
    c.popupMatchResult.nickName = 'Bopha from Siem Reap';
    c.showPopupMatchResult();
  }),
  PopupMatchScore: withController((c) => {
    const score = (id: number, name: string, now: number, total: number) =>
      [id, name, ...Array.from({ length: 12 }, () => 0), now, total].join(',');
    const scores = [score(1, 'Dara', 0, 12), score(1001, 'Sokha', 15, 40), score(2, 'Chan', -15, -3)];
    c.popupMatchScore.parseDataMatchResult(`${scores.join('|')}&&&true`);
    c.showPopupMatchScore();
  }),
  PopupFriends: withController((c) => {
    const users = Array.from({ length: 1000 }, (_, i) => `${2000 + i},Player number ${i},,${i * 12345}`);
    c.popupFriends.ListUsersInLobby = users.join('@!!!@');
    c.popupFriends.LoadAllUsersInLobbyRoom();
    c.showPopupFriend();
  }),
  PopupReceiveInviteJoinBoard: withController((c) =>
    c.showPopupReceiveInviteJoinBoard(
      'Bopha|31|1234567|default.png|Win with the three of spades<br/>Chop the twos|true|false',
    ),
  ),
  PopupSupportMiniGame: withController((c) => c.showPopupSupportGame()),
  PopupDailyBonus: withController((c) => {
    const coins = [20_000, 40_000, 60_000, 80_000, 100_000, 150_000, 300_000];
    const ListBonus = coins.map((Coin, index) => ({ Day: index + 1, Coin }));
    installLobby();
    c.showPopupDailyBonus({ Day: 3, IsReceived: false, ListBonus });
  }),
  PopupRankDefender: withController((c) => {
    installLobby();
    c.showPopupRankDefender(false);
  }),
  PopupStandUp: withController((c) => c.showPopupstandUp()),
};
