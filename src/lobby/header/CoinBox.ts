import { gsap } from 'gsap';
import { Container, Sprite, Text } from 'pixi.js';
import { OUTLIVES_GAMES } from '../../core/tweens.ts';
import { Coin } from '../../core/utilities/coins.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { fitFontSize, toTextStyle } from '../../ui/extensions/text.ts';
import { goldStyle } from '../textStyles.ts';

const ATLAS = 'AtlasLobby';
const FONT_SIZE = 25;
const TEXT_WIDTH = 110;
const COUNT_SECONDS = 0.7;

/** The balance. A new amount is counted up or down to. */
export class CoinBox extends Container {
  private readonly amountText: Text;
  private readonly icon: Sprite;
  /** What is shown at the moment. */
  private readonly count = { amount: 0 };

  constructor() {
    super({ label: 'containerCoin' });
    const anchor = { x: 0, y: 0.5 };
    const plate = new Sprite({ texture: texture(ATLAS, 'HDBgCoin'), anchor });
    this.icon = new Sprite({ texture: texture(ATLAS, 'HDIconCoin'), anchor: 0.5 });
    this.icon.x = this.icon.width / 2;
    this.amountText = new Text({ style: toTextStyle(goldStyle(FONT_SIZE)), anchor, x: this.icon.width + 10, y: -2 });
    this.addChild(plate, this.icon, this.amountText);
    this.write();
  }

  updateCoin(amount: number): void {
    gsap.killTweensOf(this.count);
    if (amount === this.count.amount) return;
    gsap.to(this.count, {
      amount,
      duration: COUNT_SECONDS,
      ease: 'power2.out',
      onUpdate: () => this.write(),
      data: OUTLIVES_GAMES,
    });
    if (amount > this.count.amount) gsap.fromTo(this.icon, { rotation: 0 }, { rotation: Math.PI * 2, duration: 0.7 });
  }

  private write(): void {
    this.amountText.style.fontSize = FONT_SIZE;
    this.amountText.text = Coin(Math.round(this.count.amount));
    fitFontSize(this.amountText, TEXT_WIDTH, 5);
  }
}
