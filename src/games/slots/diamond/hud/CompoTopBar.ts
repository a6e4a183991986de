import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { BehaviorUser, callBehaviorUser } from '../../../../core/usageReport.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { lineUpFromRight } from '../../parts/hud/CompoTopBar.ts';
import { openFanPage } from '../../parts/hud/openFanPage.ts';
import { TopBarBase } from '../../parts/hud/TopBarBase.ts';
import type { TopBarLook } from '../../parts/hud/TopBarBase.ts';
import { topButtons } from '../../parts/hud/topButtons.ts';
import type { TopButton } from '../../parts/hud/topButtons.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { novecento } from '../textStyles.ts';

const isOn = (button: string): boolean => Boolean(Number(PreLoaderConfig.ConfigButtonTop?.[button]?.Enable));

function buy(): void {
  callBehaviorUser(BehaviorUser.screenMiniGame, BehaviorUser.deposit, { gameId: PreLoaderConfig.GameID });
  topButtons.buy.action();
}

export class CompoTopBar extends TopBarBase {
  constructor() {
    super(atlas);
  }

  protected override get look(): TopBarLook {
    const shadow = { dropShadow: true, dropShadowAngle: 1, dropShadowColor: '#137200', dropShadowDistance: 1 };
    return {
      strip: { x: 0, y: 0, width: 1280 },
      plate: { y: 10, border: 24 },
      coin: { x: 10, y: 5 },
      balance: { gap: 20, y: 10, style: { fontFamily: 'Myriad Pro', fontSize: 25, fill: 'white' } },
      buy: { x: 5, y: 3, plateY: -5, style: { ...novecento(32), ...shadow, fill: 'white' } },
      ticker: { x: 480, y: 22, style: { fontFamily: fontName('fontColossalis'), fontSize: 18, fill: 'white' } },
    };
  }

  protected override get hasLevel(): boolean {
    return isOn('BtnLevel');
  }
  protected override get hasOnlineBadge(): boolean {
    return false;
  }
  protected override get buyButton(): TopButton {
    return { ...topButtons.buy, action: buy };
  }

  protected addButtons(): void {
    const { settings, home, mail, guide, otherGames, event, fanPage } = topButtons;
    const right: TopButton[] = [settings, home];
    if (isOn('BtnMail')) right.push(mail);
    right.push({ ...guide, name: 'btnGuide', action: () => game().popupController.showPopupTutorialDiamond() });
    if (isOn('BtnOtherGame')) right.push({ ...otherGames, name: 'btnOtherGame' });
    const buttons = right.map((button) => this.addButton(button));
    lineUpFromRight(buttons, 9);

    const events = this.addButton(event);
    events.position.set(150, 8);
    events.visible = isOn('BtnEvent');
    if (!isOn('BtnFb') || PreLoaderConfig.IsSkinPrimary) return;
    this.addButton({ ...fanPage, action: openFanPage }).position.set(events.x + events.width + 30, events.y);
  }
}
