import { Atlas, texture } from '../../../../net/resources/Atlases.ts';
import { Container3D, scale3d } from '../../../../ui/space/Container3D.ts';
import type { Pose3D } from '../../../../ui/space/Container3D.ts';
import { Sprite3D } from '../../../../ui/space/Sprite3D.ts';
import { settings } from '../game.ts';
import { BaccaratChipValue } from './BaccaratChipValue.ts';

/** By level. */
const CHIP_X = [0, -90, 44, 88, -45];
/** Takes the chips of the levels that have no place of their own in the box. */
const SPARE_LEVEL = 2;

/** The top chip of one of the box's rows. */
export class BaccaratBoxChip extends BaccaratChipValue {
  constructor(index: number) {
    super(index);
    this.setPose({ x: CHIP_X[index]!, y: 40, z: 400, eulerX: Math.PI / 8, ...scale3d(0.8) });
    this.visible = index < settings().betLevels.length;
  }
}

/** The dealer's chips: losing stakes go into it, payouts come out of it. */
export class BaccaratChipsBox extends Container3D {
  private readonly _chips = CHIP_X.map((_, index) => new BaccaratBoxChip(index));

  constructor() {
    super();
    const atlas = Atlas.has('AtlasBaccaratBoard') ? 'AtlasBaccaratBoard' : 'AtlasBaccaratMBBoard';
    this.addChild(new Sprite3D(texture(atlas, 'ChipsBox')).setPose({ y: 130 }), ...this._chips);
  }

  updateBetLimit(minBet: number): void {
    const values = settings().betLevels.map((level) => level * minBet);
    for (const chip of this._chips) chip.updateValueChip(values);
  }

  /** The pose, in the camera's space, in which a chip of this level lies in the box. */
  getInfoChip(index: number): { pose: Pose3D; chip: BaccaratBoxChip } {
    const chip = this._chips[index] ?? this._chips[SPARE_LEVEL]!;
    const place = { x: this.x + chip.x, y: this.y + chip.y, z: chip.z };
    return { pose: { ...place, eulerX: chip.eulerX, eulerY: 0, eulerZ: 0, ...scale3d(chip.scale3dX) }, chip };
  }

  dispose(): void {
    this.destroy({ children: true });
  }
}
