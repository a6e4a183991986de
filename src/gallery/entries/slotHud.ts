import type { Container } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { GlobalConstants } from '../../core/GlobalConstants.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { RoomChatPanel } from '../../games/shared/chat/RoomChatPanel.ts';
import type { ChatButtonArt } from '../../games/shared/chat/GameChatPanel.ts';
import type { RoomChatArt } from '../../games/shared/chat/RoomChatPanel.ts';
import { CompoFooter, footerLook } from '../../games/slots/parts/hud/CompoFooter.ts';
import { CompoGroupShare } from '../../games/slots/parts/hud/CompoGroupShare.ts';
import { CompoSetting } from '../../games/slots/framework/hud/CompoSetting.ts';
import { CompoTopBar } from '../../games/slots/parts/hud/CompoTopBar.ts';
import type { GlobalCompoController } from '../../lobby/overlays/GlobalCompoController.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { ResourceManager } from '../../net/resources/ResourceManager.ts';
import type { Entries } from '../Entries.ts';
import { onLayers } from './overlays.ts';

const ATLAS = 'AtlasSlotHud';
const art = { top: ATLAS, button: ATLAS, background: ATLAS };

async function open(place: Container): Promise<void> {
  await ResourceManager.loadAtlas([`${ATLAS}.json`]);
  Object.assign(PreLoaderConfig, {
    CompoTop: { BtnBuy: { enable: true } },
    EnableLevel: true,
    EnableOtherGame: true,
    ListBtnShareVisible: {
      isShow: true,
      listButton: [
        { name: 'facebook', visible: true },
        { name: 'messenger', visible: true },
      ],
    },
  });
  // This object is shared: gameMovie refers to it now, and the setting panel is added to it
  // further down, so a reader going through AppInfo.gameMovie finds the panel from then on.
  const componentController: { compoSetting?: CompoSetting } = {};
  // The cast lets a partial object pass for the full game type, so a component that needs another
  // member of the game must have it added here. setBetRate hands back the amount unchanged.
  AppInfo.gameMovie = {
    componentController,
    soundController: { IsMuteAll: false },
    gameBoard: { setBetRate: (coins: number) => coins },
  } as never;

  // Moves the container to the origin, so the coordinates below, such as x 1158 for the settings,
  // count from its parent's corner.
  place.position.set(0, 0);
  const top = place.addChild(new CompoTopBar(art));
  top.init();
  top.nodeTxtCoin.text = '1.250.000';
  top.onLoadInfoComplete({ TotalExp: 350, NextLevelExperience: 1000, Level: 7, IsEnableEventGiftCode: true });
  const winners = ['Sokha', 'Bopha with a very long name', 'Dara'];
  // The three winners get 5, 10 and 15 million and the jackpot types 0, 1 and 2.
  top.onLoadJPTOP({
    ArrListTop: winners.map((NickName, i) => ({ NickName, WinCoin: 5_000_000 * (i + 1), JackpotType: i })),
  });
  const footer = place.addChild(new CompoFooter(footerLook(art)));
  footer.init();
  footer.updateInfo({ DisplayName: 'Sokha Chan', Vip: { Name: 'Gold', Image: '' } });
  const setting = place.addChild(new CompoSetting());
  setting.x = 1158;
  setting.init();
  componentController.compoSetting = setting;
  const share = place.addChild(new CompoGroupShare(ATLAS));
  share.position.set(600, 250);
  share.init();
  share.updateOverLay();
}

/**
 * Supplies the pictures that the shared chat panel asks its subclass for. The getter looks the
 * textures up on every read, so the atlases must be loaded before the panel first reads it.
 */
class RoomChat extends RoomChatPanel {
  protected get art(): RoomChatArt {
    // One frame serves all three button states, so the button looks the same when hovered or
    // pressed.
    const button = (frame: string): ChatButtonArt => {
      const picture = texture(ATLAS, frame);
      return { up: picture, hover: picture, down: picture };
    };
    return {
      background: texture(ATLAS, 'BgChat'),
      emotion: texture('AtlasCompoChat', 'IconEmotion'),
      thumb: texture('AtlasCompoChat', 'Thumb'),
      show: button('BtnChatShow'),
      hide: button('BtnChatHide'),
    };
  }
}

async function openChat({ compoPrivateChat }: GlobalCompoController): Promise<void> {
  await ResourceManager.loadAtlas([`${ATLAS}.json`]);
  PreLoaderConfig.miniGameConfig = { GameID: GlobalConstants.XocDiaGameId };
  PreLoaderConfig.CompoChat = { visible: true };
  const compoChat = new RoomChat();
  // The chat is made reachable through the current game before init runs and before messages
  // arrive.
  AppInfo.gameMovie = { componentController: { compoChat } } as never;
  AppInfo.preLoader.layerComponent.addChild(compoChat).y = 30;
  compoChat.init();
  for (const text of ['Hello everybody', 'ថ្ងៃនេះសំណាងល្អណាស់', 'Even or odd?']) {
    // The lines go in through the private chat overlay under the room tab, not through the panel
    // created above.
    compoPrivateChat.appendChat('Sokha', text, GlobalConstants.TAB_PHONG);
  }
}

export const slotHud: Entries = {
  SlotHud: (place) => void open(place),
  RoomChatPanel: onLayers((overlays) => void openChat(overlays)),
};
