import type { FederatedPointerEvent, PointData } from 'pixi.js';

/** Milliseconds: the last ones count, and after such a rest a pointer has no speed any more. */
const LAST = 50;
const REST = 40;

interface Place extends PointData {
  time: number;
}

/** By the times of the pointer's own events, since a flick may begin and end within one frame of a slow phone. */
export class PointerSpeed {
  private _places: Place[] = [];

  press(event: FederatedPointerEvent): void {
    this._places = [placeOf(event)];
  }

  move(event: FederatedPointerEvent): void {
    const place = placeOf(event);
    this._places.push(place);
    while (this._places.length > 2 && place.time - this._places[1]!.time >= LAST) this._places.shift();
  }

  /** Pixels in a millisecond at the release. */
  release(event: FederatedPointerEvent): PointData {
    const [first, last] = [this._places[0]!, this._places.at(-1)!];
    const time = last.time - first.time;
    if (time <= 0 || placeOf(event).time - last.time > REST) return { x: 0, y: 0 };
    return { x: (last.x - first.x) / time, y: (last.y - first.y) / time };
  }
}

function placeOf({ global: { x, y }, nativeEvent }: FederatedPointerEvent): Place {
  // The scene graph's own time is that of the event's handling.
  return { x, y, time: (nativeEvent as PointerEvent).timeStamp };
}
