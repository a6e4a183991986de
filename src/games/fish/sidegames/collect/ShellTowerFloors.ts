/*
 * Stacks the floors with the highest number on top and passes changes on to them by number.
 */
import { Container } from 'pixi.js';
import { ShellTowerFloor } from './ShellTowerFloor.ts';

export const MAX_FLOOR = 4;
const TOP = 10;

/** How high the player has come. Floors are counted from 1, at the bottom. */
export class ShellTowerFloors extends Container {
  private readonly _floors: ShellTowerFloor[] = [];

  constructor() {
    super({ label: 'tower', eventMode: 'none' });
    for (let number = 1; number <= MAX_FLOOR; number++) {
      const floor = this.addChild(new ShellTowerFloor(number));
      // Uses the floor's own measured height: floor 4 is at 10, floor 1 three heights lower.
      floor.y = TOP + (MAX_FLOOR - number) * floor.height;
      this._floors.push(floor);
    }
  }

  floor(number: number): ShellTowerFloor | undefined {
    // Numbers outside 1 to 4 give undefined, which `setActiveFloorItem` ignores.
    return this._floors[number - 1];
  }

  setActiveFloorItem(number: number, isActive: boolean): void {
    this.floor(number)?.setActiveFloor(isActive);
  }
}
