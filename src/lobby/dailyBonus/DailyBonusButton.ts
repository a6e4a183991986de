import { Container, Sprite } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { WebAPIController } from '../../portal/WebAPIController.ts';
import { makeButton } from '../effects/makeButton.ts';
import type { DailyBonus } from './DailyBonus.ts';

/** Stands at the lobby's edge as long as today's gift waits. */
export class DailyBonusButton extends Container {
  private bonus?: DailyBonus;

  constructor(onTap: (bonus: DailyBonus) => void) {
    super({ label: 'btnDailyBonus', visible: false });
    this.addChild(new Sprite({ texture: texture('AtlasLobby', 'IconGiftCode'), anchor: 0.5 }));
    makeButton(this, () => {
      if (this.bonus) onTap(this.bonus);
    });
  }

  refresh(): void {
    WebAPIController.callAPIDailyBonus<DailyBonus>(({ Data }) => {
      // The player may have signed out meanwhile.
      if (this.destroyed || AppInfo.myInfo.userID === 0) return;
      this.bonus = Data;
      this.visible = !Data.IsReceived;
    });
  }
}
