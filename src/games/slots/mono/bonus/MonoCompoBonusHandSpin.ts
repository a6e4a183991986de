import { Container } from 'pixi.js';
import type { Sprite } from 'pixi.js';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import { HAND_MULTIPLIERS } from '../../../../net/protocol/mono.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { outline } from '../../../../ui/extensions/text.ts';
import { centredSprite, centredText } from '../../../shared/sceneParts.ts';
import { writeSized } from '../../framework/fontSizeByLength.ts';
import type { SizesByLength } from '../../framework/fontSizeByLength.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { coinText, lettering } from '../looks.ts';
import { NumberReel } from '../NumberReel.ts';
import type { ReelPlate } from '../NumberReel.ts';

const USUAL_AMOUNTS = [10_000, 20_000, 50_000, 100_000];
/** A value below this is a multiplier. */
const SMALLEST_AMOUNT = 10;
const AMOUNT_SIZES: SizesByLength = { 0: 80, 5: 75, 7: 70, 9: 60, 11: 50 };

/** An amount or a multiplier. */
class MonoHandSpinItem extends Container implements ReelPlate<number> {
  private readonly _plate = this.addChild(centredSprite(texture(atlas.hands, 'itemScroll2X')));
  private readonly _amount = this.addChild(
    centredText('', { ...lettering('RozivovoSlotNumberFreeExtra', 80, '#000000'), ...outline('#ffffff', 6) }, 5, 0),
  );
  private _value = 0;

  get look(): number {
    return this._value;
  }

  set look(value: number) {
    const isAmount = value >= SMALLEST_AMOUNT;
    this._value = value;
    this._plate.texture = texture(atlas.hands, isAmount ? 'itemScrollNormal' : `itemScroll${value}X`);
    this._amount.visible = isAmount;
    if (isAmount) writeSized(this._amount, coinText(value), AMOUNT_SIZES);
  }
}

/** The reel of the hand bonus. */
export class MonoCompoBonusHandSpin extends NumberReel<number> {
  private _listValue: number[] = [];
  protected readonly pitch: number = texture(atlas.hands, 'itemScrollNormal').height;

  /** `stop` counts from 1, through the amounts and then the multipliers. */
  startSpinBonusHand(stop: number, amounts: number[]): void {
    this._listValue = [...(amounts.length > 0 ? amounts : USUAL_AMOUNTS), ...HAND_MULTIPLIERS];
    const result = this._listValue[stop - 1] ?? this._listValue[0]!;
    const leeway = Math.max(0, Math.floor(this.pitch / 2) - 5);
    const landing = { offset: NumberUtils.randRange(-leeway, leeway), restSeconds: 2 };
    this.slideIn(() =>
      this.turnTo(result, landing, () => game().componentController.compoBonusHand.updateInfoAfterSpin()),
    );
  }

  protected makePlate(): ReelPlate<number> {
    return new MonoHandSpinItem({ x: 548 });
  }

  protected makeMarker(): Sprite {
    return centredSprite(texture(atlas.hands, 'indexWinBonusHand'), 330);
  }

  /** Every second plate starts as a multiplier. */
  protected override firstLookOf(index: number): number {
    return index % 2 === 0 ? HAND_MULTIPLIERS[(index / 2) % 2]! : this.fillerFor();
  }

  protected fillerFor(): number {
    return this._listValue[NumberUtils.randRange(0, this._listValue.length - 1)]!;
  }
}
