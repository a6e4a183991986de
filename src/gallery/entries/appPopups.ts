import { Container } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { EnterFrameInfo } from '../../core/frames.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { PopUpController } from '../../popups/PopUpController.ts';
import type { AwardRecord, NewVipLevel } from '../../popups/rewards/AwardRecord.ts';
import type { Entries } from '../Entries.ts';

type Open = (controller: PopUpController) => void;

/** The popups alone, with as much of the app around them as they ask for. */
function withController(open: Open): (place: Container) => void {
  return (place) => {
    place.position.set(0, 0);
    const layer = place.addChild(new Container({ label: 'layerPopup' }));
    const soundController = { IsMuteAll: false, playButtonClick() {} };
    const preLoader = { soundController, storageController: { save() {} }, layerPopup: layer };
    Object.assign(AppInfo, { preLoader, changeFPS() {}, logout() {} });
    AppInfo.myInfo.userID = 1001;
    EnterFrameInfo.startEventEnterFrame();
    // The address chooses the language of the texts, as the shell would.
    const language = new URLSearchParams(location.search).get('lang') ?? 'en';
    Object.assign(PreLoaderConfig, PreLoaderConfig.linkRequireConfigGame?.[language]);
    const controller = new PopUpController(layer);
    AppInfo.preLoader.popUpController = controller;
    open(controller);
  };
}

const newLevel: NewVipLevel = {
  VipName: 'VIP 3',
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
      { Type: 1, Value: 300 },
      { Type: 2, Value: 2, Image: '/content/avatar/default.png' },
      { Type: 3, Value: 15 },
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

export const appPopups: Entries = {
  PopupNotifyStyle: withController((c) => c.showPopupNotify('You do not have enough coins.')),
  'PopupNotifyStyle long': withController((c) => c.showPopupNotifyWithBtnAgreeAndDisagree(longText)),
  'PopupNotifyStyle three': withController((c) =>
    c.showPopupNotifyWithBtnAgreeAndDisagreeAndAlwayDisagree('Do you want to get news?'),
  ),
  PopupSettingLobbyForStyle: withController((c) => c.showPopupSettingLobbyForStyle()),
  PopupLanguageSetting: withController((c) => c.showPopupLanguageSetting()),
  PopupObtained: withController((c) => c.showPopupObtained(awards)),
  PopupVipUp: withController((c) => c.showPopupVipUp(newLevel)),
};
