import { gsap } from 'gsap';
import { AppInfo } from '../../../core/AppInfo.ts';
import { purse } from '../../../core/purse.ts';
import { languageText, messageText } from '../../../core/texts.ts';
import { removeElementFromArray } from '../../../core/utilities/lists.ts';
import { CompoBase } from '../../../ui/widgets/CompoBase.ts';
import { coinsNeeded, registerForTournament, ROOM_KIND } from '../tournament/registration.ts';
import { NotiFindPartyItem } from './NotiFindPartyItem.ts';

const MOVE_SECONDS = 0.5;

/** Who is looking for somebody to play the tournament with, a row for each. */
export class CompoNotiFindParty extends CompoBase {
  /** Every row ever made; those that have faded are used again. */
  private readonly _listItem: NotiFindPartyItem[] = [];
  /** On the screen, from top to bottom. */
  private readonly _listItemActive: NotiFindPartyItem[] = [];

  constructor() {
    super();
    this.name = 'compoNotiFindParty';
  }

  /** Somebody whose row is still on the screen gets no second one. */
  showItemMission(name: string, userId: number, roomKind: number): void {
    const known = this._listItem.find(({ userID }) => userID === userId);
    if (known && !known.idle) return;
    const row = known ?? this._listItem.find(({ idle }) => idle) ?? this._makeRow();
    row.userID = userId;
    row.roomKind = roomKind;
    if (!this._listItemActive.includes(row)) this._listItemActive.push(row);
    const y = (this._listItemActive.length - 1) * NotiFindPartyItem.HEIGHT;
    row.showItem(name, y + NotiFindPartyItem.HEIGHT, y);
  }

  hideItem(userId: number): void {
    const row = this._listItemActive.find(({ userID }) => userID === userId);
    if (!row?.isShow) return;
    row.hideItem(() => {
      removeElementFromArray(this._listItemActive, row);
      for (const [index, other] of this._listItemActive.entries())
        gsap.to(other, { y: index * NotiFindPartyItem.HEIGHT, duration: MOVE_SECONDS });
    });
  }

  /** Nobody looks for a partner any more. */
  hideAll(): void {
    for (const { userID } of this._listItemActive.slice()) this.hideItem(userID);
  }

  /** They are for players who have signed in. */
  forgetPlayer(): void {
    for (const row of this._listItemActive.splice(0)) row.rest();
  }

  override dispose(): void {
    super.dispose();
    this._listItem.length = 0;
    this._listItemActive.length = 0;
    for (const child of this.removeChildren()) child.destroy({ children: true });
  }

  private _makeRow(): NotiFindPartyItem {
    const row = this.addChild(new NotiFindPartyItem());
    row.pointerTap(() => this._join(row));
    this._listItem.push(row);
    return row;
  }

  private _join({ roomKind }: NotiFindPartyItem): void {
    const { popUpController } = AppInfo.preLoader;
    const isPoor = !purse.mayHoldMore && AppInfo.MyInfo.money < coinsNeeded(roomKind);
    if (AppInfo.GameInfo.accpectTournament) {
      popUpController.showPopupNotify(languageText('key_tour_registered', 'Đã đăng ký'));
    } else if (roomKind !== ROOM_KIND.normal && isPoor) {
      popUpController.showPopupNotify(messageText('NotEnoughCoinToJoin'));
    } else {
      registerForTournament(roomKind);
    }
  }
}
