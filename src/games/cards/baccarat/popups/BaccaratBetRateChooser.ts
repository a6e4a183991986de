import { Container } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { gameToShown } from '../../../../core/money.ts';
import { Observable } from '../../../../core/Observable.ts';
import { stringText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import type { BetRate } from '../../../../net/protocol/baccarat.ts';
import { fitFontSize } from '../../../../ui/extensions/text.ts';
import { keepClear } from '../../../../ui/widgets/keepClear.ts';
import { makeShade } from '../../../../ui/widgets/makeShade.ts';
import { game } from '../game.ts';
import { font, GOLDEN, makeButton, makeNineSlice, makeSprite, makeText, picture, TablePart } from '../parts.ts';

const ATLAS = 'AtlasBaccaratRate';
const ITEM_SPACE = 15;

const BaccaratBetRateIcons = ['IconBetRareSmall', 'IconBetRareNormal', 'IconBetRareBig'];

export interface BetRateChoice {
  minBet: number;
  maxBet: number;
  idBetRate: number;
}

/** The three icons are spread over the rates; halves round down. */
export const iconIndexOf = (position: number, count: number): number =>
  Math.max(0, Math.ceil((100 / count / 100) * position * 3 - 0.5));

class BaccaratBetRateItem extends TablePart {
  static readonly INFO = BaccaratBetRateIcons;

  readonly observableChooseItem = new Observable<BaccaratBetRateItem>();
  readonly background = this.addChild(makeSprite(ATLAS, 'BgItemBetRare', { anchor: 0.5 }));

  constructor(
    readonly info: BetRate,
    iconIndex: number,
  ) {
    super();
    const icon = BaccaratBetRateItem.INFO[iconIndex];
    if (icon) this.addChild(makeSprite(ATLAS, icon, { anchor: 0.5, y: -80 }));
    const style = { fontFamily: font('MyriadPro'), align: 'center', fontSize: 22, lineHeight: 18 } as const;
    const caption = { text: stringText('key_choose').toUpperCase(), size: 20 };
    const look = { name: 'btnChooseRate', face: picture('BtnAccept'), y: 135, caption };
    const button = makeButton(look, () => this.observableChooseItem.notifyObservers(this));
    button.textName.y = -3;
    const range = makeText(`${Coin(gameToShown(info.min))}\n-\n${Coin(gameToShown(info.max))}`, style, { y: 45 });
    fitFontSize(range, this.background.width - 40);
    this.addChild(range, button);
  }
}

/** Covers the table until the player has picked a range of bets. */
export class BaccaratBetRateChooser extends TablePart {
  readonly observableSetBetRate = new Observable<BetRateChoice>();

  constructor(rates: BetRate[]) {
    super({ label: 'betRateChooser' });
    const items = rates
      .sort((a, b) => a.max - b.max)
      .map((rate, i) => new BaccaratBetRateItem(rate, iconIndexOf(i, rates.length)));
    const itemWidth = items[0]?.background.width ?? 0;
    items.forEach((item, i) => {
      item.x = (itemWidth + ITEM_SPACE) * i;
      item.observableChooseItem.add(() => this.setBetRange(item));
    });

    const row = new Container({ children: items });
    const background = makeNineSlice('AtlasBaccaratPopupGeneral', 'BgPopup', 15);
    if (row.width > background.width) background.width = row.width + 30;
    const { width, height } = background;
    row.position.set((width - row.width + itemWidth) / 2, height / 2 + 25);
    const title = makeText(
      stringText('key_bet_rate').toUpperCase(),
      { ...GOLDEN, fontSize: 35, fontWeight: 'bold' },
      { x: width / 2, y: 30 },
    );

    const main = new Container({ children: [background, row, title] });
    main.position.set((AppInfo.appRealWidth - width) / 2, (AppInfo.appRealHeight - height) / 2);
    this.addChild(keepClear(makeShade(0.5, 'veil')), main);
  }

  setBetRange({ info: { min, max, idBetRate } }: BaccaratBetRateItem): void {
    game().requestManager.setBetRange(idBetRate);
    this.observableSetBetRate.notifyObservers({ minBet: min, maxBet: max, idBetRate });
    this.dispose();
  }
}
