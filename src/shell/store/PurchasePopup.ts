import { Container, NineSliceSprite, Text } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import type { Popup, PopupOwner } from '../../core/ports/popups.ts';
import { languageText, listText, messageText } from '../../core/texts.ts';
import { ErrorCode } from '../../net/protocol/ErrorCode.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { platform } from '../../platform/Platform.ts';
import { ClientInstantHelper } from '../../portal/ClientInstantHelper.ts';
import { ClientWebHelper } from '../../portal/ClientWebHelper.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import { hideBehindPages } from '../../ui/isOutOfSight.ts';
import { sliceBorders } from '../../ui/sliceBorders.ts';
import { BuiltCompo } from '../../ui/widgets/BuiltCompo.ts';
import { SpriteButton } from '../../ui/widgets/SpriteButton.ts';
import { CoinPackages } from './CoinPackages.ts';
import { PurchaseHelper } from './PurchaseHelper.ts';
import { PurchaseTabs } from './PurchaseTabs.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /**
     * The ways to buy coins, by the texts of their tabs. The lobby adds those that the portal allows. Without any, a
     * phone sells nothing; a browser, which has no store, opens the portal's page.
     */
    ListTabPopupPurchase?: string[];
  }
}

const ATLAS = 'AtlasPopupBrisa';
const WIDTH = 1140;
const HEIGHT = 630;

/** Buys coins: in the phone's store, or on the portal's own page. */
export class PurchasePopup extends BuiltCompo implements Popup {
  private _tabs?: PurchaseTabs;
  private _packages?: CoinPackages;

  constructor(private readonly _owner: PopupOwner) {
    super();
    this.label = 'popupPurchase';
    hideBehindPages(this);
  }

  protected override build(): void {
    this.interactive = true;
    this.addChild(makeBox());
    this._tabs = this.addChild(new PurchaseTabs((name) => this._open(name)));
    this._tabs.position.set(WIDTH - 70, 42);
    this._packages = this.addChild(new CoinPackages());
    this._packages.position.set(35, 130);
    const close = this.addChild(new SpriteButton(texture(ATLAS, 'btnClose'), 'btnClose'));
    close.position.set(WIDTH - close.width, 0);
    close.pointerTap(() => this.hide());
    this.position.set((AppInfo.appRealWidth - WIDTH) / 2, (AppInfo.appRealHeight - HEIGHT) / 2);
  }

  override show(): void {
    const store = languageText('key_iap');
    const listed = new Set(PreLoaderConfig.ListTabPopupPurchase);
    if (platform.isBrowser) listed.delete(store);
    if (platform.isBrowser && listed.size === 0) listed.add(languageText('key_buy_coins'));
    if (listed.size === 0) {
      this.hide();
      AppInfo.preLoader.popUpController.showPopupNotify(messageText('NoData'));
      return;
    }
    const names = [...listed];
    this._tabs?.setTabs(names);
    this.visible = true;
    const [first] = names;
    this._open(first!);
    // The portal's page lies above the canvas by itself.
    if (!names.includes(store)) this.hide();
    else if (first !== store) this._open(store);
  }

  override hide(): void {
    this.visible = false;
    this._owner.onHidePopup(this);
  }

  override dispose(): void {
    super.dispose();
    if (!this.destroyed) this.destroy({ children: true });
  }

  private _open(name: string): void {
    if (!this._packages) return;
    if (name === languageText('key_iap')) {
      this._packages.visible = false;
      ClientInstantHelper.GetProductIapInstant(({ Code, Message, Data }) => {
        if (Code !== ErrorCode.WEBHelper.SUCCESS) {
          AppInfo.preLoader.popUpController.showPopupNotify(Message);
          return;
        }
        if (!Data?.length) AppInfo.preLoader.popUpController.showPopupNotify(messageText('NoData'));
        this._tabs?.activate(name);
        if (!this._packages) return;
        this._packages.visible = true;
        this._packages.showProducts(Data ?? []);
      });
      PurchaseHelper.refreshStore();
    } else if (name === languageText('key_buy_coins')) {
      ClientWebHelper.showDepositBrisaV3(PreLoaderConfig.VersionNumber);
    }
  }
}

function makeBox(): Container {
  const box = new Container({ label: 'box' });
  box.addChild(
    Graphics.RoundedRect(20, 20, 1110, 590, 20, 0x3e201d),
    Graphics.RoundedRectComplex(20, 20, 1110, 100, 20, 20, 0, 0, 0x782d45, 1, 2, 0xd82024),
    new NineSliceSprite({
      texture: texture(ATLAS, 'FrameSlicePopup'),
      ...sliceBorders(120),
      width: WIDTH,
      height: HEIGHT,
    }),
  );
  const style = toTextStyle({
    fontFamily: 'Arial',
    fontWeight: 'bold',
    fontSize: 40,
    fill: [0xffffff, 0xffd97a],
    stroke: 0x4a0f1c,
    strokeThickness: 6,
  });
  const title = box.addChild(
    new Text({
      text: `${listText('Popup_Nap')} ${PreLoaderConfig.currency ?? ''}`.trim(),
      style,
      anchor: { x: 0, y: 0.5 },
    }),
  );
  title.position.set(55, 70);
  return box;
}
