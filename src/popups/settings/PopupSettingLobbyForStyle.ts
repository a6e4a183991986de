import { Container, NineSliceSprite, Text } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import type { PopUpControllerPort } from '../../core/ports/popups.ts';
import { listText } from '../../core/texts.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import { UIStackContainer } from '../../ui/kit/UIStackContainer.ts';
import { sliceBorders } from '../../ui/sliceBorders.ts';
import { LabelButton } from '../../ui/widgets/LabelButton.ts';
import { StylePopupBase } from '../../ui/widgets/StylePopupBase.ts';
import { askToSignOut } from './askToSignOut.ts';
import { settingEntries } from './gameSettings.ts';
import { SettingRow } from './SettingRow.ts';

const ATLAS = 'AtlasPopupStyleOmbrel';
/** The switches stand in one column, at least this far to the right. */
const SWITCH_COLUMN = 450;

/** The settings that the player switches, and the way out of the account. */
export class PopupSettingLobbyForStyle extends StylePopupBase {
  private _ctnMain?: UIStackContainer;
  private _btnLogout?: LabelButton;
  private _ctnMail?: Container;
  private _rows: SettingRow[] = [];

  constructor(private readonly _controller: PopUpControllerPort) {
    super(867, 608, listText('Popup_Setting').toUpperCase(), undefined, _controller);
    this.name = 'popupSettingLobbyForStyle';
  }

  override initContent(): void {
    this.addBackgroundBorder();
    this._rows = settingEntries().map(([key, entry]) => new SettingRow(key, entry));
    const column = Math.max(SWITCH_COLUMN, ...this._rows.map((row) => row.getMaxWidthText()));
    for (const row of this._rows) row.updatePosSwitchBox(column, 0);
    this._ctnMain = this.addChild(new UIStackContainer());
    this._ctnMain.space = 20;
    if (this._rows.length) this._ctnMain.addChild(...this._rows);
    this._ctnMain.position.set((this._w - this._ctnMain.width) / 2, (this._h - this._ctnMain.height) / 2);

    const style = { fontFamily: 'Arial', fontSize: 30, fontWeight: 'bold', fill: 0xffffff } as const;
    const logout = new LabelButton(texture(ATLAS, 'btnGreenRadius'), listText('TextLogOut').toUpperCase(), style);
    logout.name = 'btnLogout';
    if (logout.checkTextOutSize()) logout.resizeTextName(logout.texture.width - 40);
    logout.scale.set(0.8);
    logout.position.set(logout.width / 2 + 50, this._h - logout.height / 2 - 30);
    logout.mouseclick = () => askToSignOut(this._controller);
    this._btnLogout = this.addChild(logout);
  }

  override show(): void {
    if (this._btnLogout) this._btnLogout.visible = AppInfo.myInfo.userID !== 0;
    for (const row of this._rows) row.refresh();
    super.show();
  }

  /** A line with a contact; a tap leaves the app for its page. */
  addMail(info: { number?: string; link?: string }): void {
    if (!info.number) return;
    this._ctnMail?.destroy({ children: true });
    const style = toTextStyle({
      fontFamily: 'Arial',
      fontSize: 25,
      fontWeight: 'bold',
      fill: 0xffffff,
      dropShadow: true,
      dropShadowAngle: 1.6,
      dropShadowAlpha: 0.5,
      dropShadowDistance: 3,
    });
    const text = new Text({ text: info.number, style, anchor: 0.5 });
    const [width, height] = [text.width + 50, 65];
    const box = texture(ATLAS, 'bgText');
    text.position.set(width / 2, height / 2);
    this._ctnMail = this.addChild(new Container({ label: 'mail' }));
    this._ctnMail.addChild(new NineSliceSprite({ texture: box, width, height, ...sliceBorders(26) }), text);
    this._ctnMail.position.set((this._w - width) / 2, 85);
    this._ctnMail.interactButtonMode = true;
    this._ctnMail.mouseclick = () => {
      if (info.link) AppInfo.openLink(info.link, undefined, undefined, '_self');
    };
  }
}
