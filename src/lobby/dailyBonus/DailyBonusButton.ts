import { Container, Sprite } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { Timer } from '../../core/Timer.ts';
import { ErrorCode } from '../../net/protocol/ErrorCode.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { callApi } from '../../portal/web/callApi.ts';
import type { ApiReply } from '../../portal/web/callApi.ts';
import { makeButton } from '../makeButton.ts';
import { readDailyBonus } from './DailyBonus.ts';
import type { DailyBonus } from './DailyBonus.ts';

const HOUR = 3_600_000;

/** Stands at the lobby's edge as long as today's gift waits. */
export class DailyBonusButton extends Container {
  private _bonus?: DailyBonus;
  /** The portal alone knows when its day begins. */
  private readonly _nextLook = new Timer(HOUR, 0, () => {
    if (AppInfo.myInfo.userID !== 0) this.refresh();
  });

  constructor(onTap: (bonus: DailyBonus) => void) {
    super({ label: 'btnDailyBonus', visible: false });
    this.addChild(new Sprite({ texture: texture('AtlasLobby', 'IconGiftCode'), anchor: 0.5 }));
    makeButton(this, () => {
      if (this._bonus) onTap(this._bonus);
    });
  }

  refresh(): void {
    this._nextLook.Start(true);
    const onReply = ({ Code, Data }: ApiReply): void => {
      // The player may have signed out meanwhile.
      if (this.destroyed || AppInfo.myInfo.userID === 0) return;
      this._bonus = Code === ErrorCode.WEBHelper.SUCCESS ? readDailyBonus(Data) : undefined;
      this.visible = this._bonus !== undefined && !this._bonus.IsReceived;
    };
    // The player didn't ask, so a refusal raises no notice.
    callApi({ MethodName: 'GetInfoOfUserBonusDailyDay', Data: {} }, { onReply });
  }
}
