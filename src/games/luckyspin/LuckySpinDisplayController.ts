import type { LuckySpinGameMovie } from './LuckySpinGameMovie.ts';

/** Shows the scene's turns and balance. */
export class LuckySpinDisplayController {
  constructor(private readonly _scene: LuckySpinGameMovie) {}

  updateRemainSpinCount(): void {
    this._scene.componentController.compoTurnHaving.txtNumTurn.text = this._scene.remainSpinCount;
  }

  updateUserCoin(): void {
    this._scene.componentController.compoUserInfo.coin = this._scene.userCoin;
  }
}
