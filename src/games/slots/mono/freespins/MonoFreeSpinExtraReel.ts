import { Container } from 'pixi.js';
import type { Sprite } from 'pixi.js';
import { NumberUtils } from '../../../../core/utilities/NumberUtils.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { outline } from '../../../../ui/extensions/text.ts';
import { centredSprite, centredText } from '../../../shared/sceneParts.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { lettering } from '../looks.ts';
import { NumberReel } from '../NumberReel.ts';
import type { ReelPlate } from '../NumberReel.ts';

const FILLERS = [3, 3, 3, 3, 3, 5, 5, 5, 5, 8, 8, 8, 10, 10, 20, 50];
const ON_BIG_PLATE = [20, 50];

interface PlateLook {
  value: number;
  /** Small plates alternate between upright and upside down. */
  isTurned: boolean;
}

class MonoFreeSpinExtraItem extends Container implements ReelPlate<PlateLook> {
  private readonly _plate = this.addChild(centredSprite(texture(atlas.free, 'itemScrollSmall')));
  private readonly _txtNumber = this.addChild(
    centredText('', { ...lettering('RozivovoSlotNumberFreeExtra', 100), ...outline('#c40f0f', 8) }),
  );
  private _look: PlateLook = { value: 0, isTurned: false };

  get look(): PlateLook {
    return this._look;
  }

  set look(look: PlateLook) {
    const isBig = ON_BIG_PLATE.includes(look.value);
    this._look = look;
    this._plate.texture = texture(atlas.free, isBig ? 'itemScrollBig' : 'itemScrollSmall');
    this._plate.rotation = look.isTurned && !isBig ? Math.PI : 0;
    this._txtNumber.text = look.value;
  }
}

/** The number reel, which gives a run its extra spins. */
export class MonoFreeSpinExtraReel extends NumberReel<PlateLook> {
  /** The fillers that have not passed by since the list was last used up. */
  private _unused: number[] = [];
  protected readonly pitch: number = texture(atlas.free, 'itemScrollSmall').height;

  showSpinExtra(): void {
    this.slideIn(() => game().requestController.sendFreeSpinExtra());
  }

  playEffectScrollExtra(value: number): void {
    this.turnTo({ value, isTurned: false }, {}, () => game().componentController.compoFreeSpin.showMoreFree());
  }

  getValueRandom(): number {
    if (this._unused.length === 0) this._unused = [...FILLERS];
    return this._unused.splice(NumberUtils.randRange(0, this._unused.length - 1), 1)[0]!;
  }

  protected makePlate(): ReelPlate<PlateLook> {
    return new MonoFreeSpinExtraItem({ x: 550 });
  }

  protected makeMarker(): Sprite {
    return centredSprite(texture(atlas.free, 'indexWin'), 540);
  }

  protected fillerFor(index: number, passes: number): PlateLook {
    return { value: this.getValueRandom(), isTurned: (index + passes) % 2 === 0 };
  }
}
