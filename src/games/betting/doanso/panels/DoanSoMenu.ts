import { AppInfo } from '../../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { stage } from '../../../../ui/stage.ts';
import type { MenuEntryConfig } from '../../framework/bettingConfig.ts';
import { BettingMenu } from '../../framework/menu/BettingMenu.ts';
import type { MenuEntries, MenuLook } from '../../framework/menu/BettingMenu.ts';
import { BUTTON_ATLAS, components, game, POPUP_ATLAS } from '../game.ts';

const BUTTON_Y = -8;

export class DoanSoMenu extends BettingMenu {
  protected readonly look: MenuLook = {
    atlas: POPUP_ATLAS,
    buttonAtlas: BUTTON_ATLAS,
    hoverX: -10,
    gap: 10,
    frameExtra: 10,
    fontSize: 22,
    lineY: 68,
  };

  protected override get configured(): MenuEntryConfig[] {
    return PreLoaderConfig.CompoMenu?.ListIconMenuVisible ?? [];
  }

  protected override get entries(): MenuEntries {
    const { amthanh, caidat, zoom, quit } = super.entries;
    const history = { text: 'txtHistory', action: () => game().popupController.showPopupHistoryDoanSo() };
    return {
      amthanh,
      caidat,
      quit,
      zoom: stage.isMobilePage ? undefined : zoom,
      roiphong: [{ name: 'btnLeaveRoom', icon: 'IconLeaveGame', text: 'txtOutRoom' }],
      lichsucuoc: [{ ...history, name: 'btnHistory', icon: 'IconHistory' }],
      thongke: [{ ...history, name: 'btnStatistics', icon: 'IconStatistics' }],
      avatar: [{ name: 'btnAvatar', icon: 'iconAvatar', text: 'txtChangeAvatar', action: () => this.selectAvatar() }],
      huongdan: [
        { name: 'btnTutorial', icon: 'IconTotarial', text: 'txtSupport', action: () => this.onCickTutorial() },
      ],
    };
  }

  protected override build(): void {
    super.build();
    this.btnMenu.y = this.layoutMenu.parent!.y = BUTTON_Y;
  }

  override onClickButtonMenu(): void {
    game().soundController.playClickButton();
    // The button at a row's end would lie over the items and take their clicks.
    components().containerBoard.endPress();
    super.onClickButtonMenu();
  }

  onCickTutorial(): void {
    const link = PreLoaderConfig.CompoMenu?.linkTotarial?.[0]?.link;
    if (link) AppInfo.openLink(link);
  }
}
