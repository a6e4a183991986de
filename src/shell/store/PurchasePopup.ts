import { Container, NineSliceSprite, Text } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import type { Popup, PopupOwner } from '../../core/ports/popups.ts';
import { languageText, listText, messageText } from '../../core/texts.ts';
import { ErrorCode } from '../../net/protocol/ErrorCode.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { platform } from '../../platform/Platform.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import { hideBehindPages } from '../../ui/isOutOfSight.ts';
import { sliceBorders } from '../../ui/sliceBorders.ts';
import { BuiltCompo } from '../../ui/widgets/BuiltCompo.ts';
import { SpriteButton } from '../../ui/widgets/SpriteButton.ts';
import { CoinPackages } from './CoinPackages.ts';
import { PurchaseTabs } from './PurchaseTabs.ts';
import { portalPage, sellers } from './sellers.ts';
import type { Seller } from './sellers.ts';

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
    this._tabs = this.addChild(new PurchaseTabs((seller) => this._open(seller)));
    this._tabs.position.set(WIDTH - 70, 42);
    this._packages = this.addChild(new CoinPackages());
    this._packages.position.set(35, 130);
    const close = this.addChild(new SpriteButton(texture(ATLAS, 'btnClose'), 'btnClose'));
    close.position.set(WIDTH - close.width, 0);
    close.pointerTap(() => this.hide());
    this.position.set((AppInfo.appRealWidth - WIDTH) / 2, (AppInfo.appRealHeight - HEIGHT) / 2);
  }

  override show(): void {
    const open = openSellers();
    this._tabs?.setTabs(open);
    const [first] = open;
    if (!first) {
      this.hide();
      AppInfo.preLoader.popUpController.showPopupNotify(messageText('NoData'));
      return;
    }
    this.visible = true;
    this._open(first);
    // A page lies above the canvas by itself.
    const shown = open.find(({ packages }) => packages);
    if (!shown) this.hide();
    else if (shown !== first) this._open(shown);
  }

  override hide(): void {
    this.visible = false;
    this._owner.onHidePopup(this);
  }

  override dispose(): void {
    super.dispose();
    if (!this.destroyed) this.destroy({ children: true });
  }

  private _open(seller: Seller): void {
    const list = this._packages;
    const { packages } = seller;
    if (!packages) seller.openPage?.();
    if (!list || !packages) return;
    list.visible = false;
    packages.ask(({ Code, Message, Data }) => {
      if (this.destroyed) return;
      if (Code !== ErrorCode.WEBHelper.SUCCESS) return AppInfo.preLoader.popUpController.showPopupNotify(Message);
      if (Data.length === 0) AppInfo.preLoader.popUpController.showPopupNotify(messageText('NoData'));
      this._tabs?.activate(seller);
      list.visible = true;
      list.showProducts(Data, packages.buy);
    });
  }
}

/** In the order of the configuration. */
function openSellers(): Seller[] {
  const listed = (PreLoaderConfig.ListTabPopupPurchase ?? []).flatMap((name) =>
    sellers.filter((seller) => seller.isHere() && [seller.text, languageText(seller.text)].includes(name)),
  );
  if (listed.length === 0 && platform.isBrowser) return [portalPage];
  return [...new Set(listed)];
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
