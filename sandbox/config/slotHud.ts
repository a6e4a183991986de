import type { ConfigRecord } from './ConfigPart.ts';

const line = { fontFamily: 'Arial', fontSize: 15, fill: '#ffffff', wordWrap: true, wordWrapWidth: 145 };
const name = (fill: string): ConfigRecord => ({ fontFamily: 'Arial', fontSize: 15, fontWeight: 'bold', fill });

/** What stands around the reels of every slot. */
export const slotHud: ConfigRecord = {
  CompoChat: {
    visible: true,
    generalStyleNickName: name('#7fd4ff'),
    generalStyleContent: line,
    myStyleNickName: name('#8dff7a'),
    myStyleContent: line,
    systemStyleNickName: name('#ff8a7a'),
    systemStyleContent: { ...line, fill: '#ffd9b0' },
    toastChatStyleNickName: name('#ffe14a'),
    toastChatStyleContent: { ...line, wordWrapWidth: 170 },
  },
  CompoNotify: { visible: true, MaxItemsInListWinNotify: 21, MaxItemsInListWinMiniGame: 11 },
  ListBtnShareVisible: {
    isShow: true,
    isShowSharePopup: true,
    listButton: [
      { name: 'facebook', visible: true, LinkShareFace: 'https://portal.example/slots' },
      { name: 'messenger', visible: true, LinkSendMessenger: 'https://portal.example/slots' },
    ],
  },
};
