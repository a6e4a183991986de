import { Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { toTextStyle } from '../../../ui/extensions/text.ts';
import { SlotButton } from '../framework/bar/SlotButton.ts';
import { atlas } from './atlases.ts';
import { headerStyle, numberStyle } from './textStyles.ts';

/** Bets on so many great symbols. */
export class SymbolBetButton extends SlotButton {
  constructor(
    readonly count: number,
    private readonly choose: (count: number) => void,
  ) {
    super({ atlas: atlas.button, up: 'BGBtnBetUp', hover: 'BGBtnBetHover', disable: 'BGBtnBetDisable' }, `bet${count}`);
    this.addLabel(String(count), 36, 38, headerStyle(34));
    this.addLabel('SYMBOLS', 106, 28, numberStyle(16));
    this.addLabel(`${PreLoaderConfig.BetRateCompo[count - 1]} CREDITS`, 106, 50, numberStyle(13));
  }

  showChosen(isChosen: boolean): void {
    this.upSprite.texture = texture(atlas.button, isChosen ? 'BGBtnBetSelect' : 'BGBtnBetUp');
  }

  protected act(): void {
    this.choose(this.count);
  }

  private addLabel(text: string, x: number, y: number, style: ReturnType<typeof numberStyle>): void {
    this.addChild(new Text({ text, style: toTextStyle(style), anchor: 0.5, x, y, eventMode: 'none' }));
  }
}
