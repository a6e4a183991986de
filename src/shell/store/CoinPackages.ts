import { Container, NineSliceSprite, Text } from 'pixi.js';
import { languageText } from '../../core/texts.ts';
import { Coin } from '../../core/utilities/coins.ts';
import { texture } from '../../net/resources/Atlases.ts';
import type { StoreProductRecord } from '../../portal/ClientInstantHelper.ts';
import { fitFontSize, toTextStyle } from '../../ui/extensions/text.ts';
import { UIScrolling } from '../../ui/kit/UIScrolling.ts';
import { sliceBorders } from '../../ui/sliceBorders.ts';
import { coinPile } from '../../ui/widgets/coinPile.ts';
import { LabelButton } from '../../ui/widgets/LabelButton.ts';
import { prices } from './PurchaseSession.ts';

const ATLAS = 'AtlasPopupBrisa';
const COLUMNS = 3;
const CARD = { width: 346, height: 222 };
const GAP = 16;
const MIDDLE = CARD.width / 2;
const AMOUNT_WIDTH = 300;

/** The packages of coins that one seller has. */
export class CoinPackages extends UIScrolling {
  private readonly _cards: Container[] = [];

  constructor() {
    super({ width: COLUMNS * (CARD.width + GAP) - GAP, height: 2 * CARD.height + GAP });
    this.label = 'packages';
  }

  showProducts(products: StoreProductRecord[], onBuy: (productId: string) => void): void {
    for (const card of this._cards.splice(0)) card.destroy({ children: true });
    products.forEach((product, index) => {
      const card = this.addChildToInner(makeCard(product, index, () => onBuy(product.ProductID)));
      card.x = (index % COLUMNS) * (CARD.width + GAP);
      card.y = Math.floor(index / COLUMNS) * (CARD.height + GAP);
      this._cards.push(card);
    });
    // A shorter list than the last one could lie above the window.
    this.focusPosition({ x: 0, y: 0 });
  }
}

function makeCard({ ProductID, Amount }: StoreProductRecord, index: number, onBuy: () => void): Container {
  const card = new Container({ label: ProductID, eventMode: 'static' });
  const pile = coinPile(index + 1, 190, 90);
  pile.position.set(MIDDLE, 60);
  card.addChild(
    new NineSliceSprite({
      texture: texture(ATLAS, 'bgItem'),
      ...sliceBorders(36),
      width: CARD.width,
      height: CARD.height,
    }),
    pile,
  );
  const style = toTextStyle({
    fontFamily: 'Arial',
    fontWeight: 'bold',
    fontSize: 32,
    fill: [0xfff6c0, 0xffc21f],
    stroke: 0x3a1200,
    strokeThickness: 4,
  });
  const amount = card.addChild(new Text({ text: Coin(Amount), style, anchor: 0.5 }));
  amount.position.set(MIDDLE, 126);
  fitFontSize(amount, AMOUNT_WIDTH);

  const caption = prices.get(ProductID) ?? languageText('key_buy_coins');
  const buy = new LabelButton(texture(ATLAS, 'btnBrisa'), caption, {
    fontFamily: 'Arial',
    fontWeight: 'bold',
    fontSize: 30,
    fill: 0xffffff,
    stroke: 0x0c4a1a,
    strokeThickness: 4,
  });
  buy.resizeTextName(190);
  buy.scale.set(0.7);
  buy.position.set(MIDDLE, 177);
  card.addChild(buy);
  card.pointerTap(onBuy);
  return card;
}
