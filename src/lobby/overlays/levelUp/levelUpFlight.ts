import { gsap } from 'gsap';
import { Sprite } from 'pixi.js';
import type { Container, PointData } from 'pixi.js';
import type { SeatPort } from '../../../core/ports/games.ts';
import { endWith } from '../../../core/tweens.ts';
import { NumberUtils } from '../../../core/utilities/NumberUtils.ts';
import { texture } from '../../../net/resources/Atlases.ts';

const COINS = 10;
/** The direction in which the flight to a seat curves, by the seat's position. */
const SWINGS: PointData[] = [
  { x: -250, y: -150 },
  { x: 250, y: -150 },
  { x: 250, y: 150 },
  { x: -250, y: 150 },
];

/** The coins' target when their winner has left. */
const NOBODYS_SEAT: PointData = { x: 110, y: 690 };

/** A curved flight to a seat's balance, for the banner and for its coins. The fish game brings the plugin for it. */
export function curveToSeat(from: PointData, layer: Container, { lblCoin, basePosition }: SeatPort): PointData[] {
  const swing = SWINGS[basePosition] ?? SWINGS[0]!;
  const { x, y } = layer.toLocal({ x: 0, y: 0 }, lblCoin);
  return [
    { x: from.x + swing.x, y: from.y + swing.y },
    { x, y },
  ];
}

/** Coins jump out of a place, fall down and fly to whoever has won them. */
export function throwCoins(
  layer: Container,
  { x, y }: PointData,
  findWay: () => PointData[] | undefined,
  onLanded: () => void,
): Container[] {
  return Array.from({ length: COINS }, () => {
    const coin = new Sprite({ texture: texture('AtlasLevel', 'IconCoinLV'), anchor: 0.5, eventMode: 'none', x, y });
    layer.addChild(coin);
    const side = Math.random() < 0.5 ? -1 : 1;
    const [near, far] = [side * NumberUtils.randRange(0, 60), side * NumberUtils.randRange(0, 100)];
    const jump = [
      { x: x + near, y: y - 150 },
      { x: x + far, y },
    ];
    endWith(coin, gsap.timeline())
      .to(coin, { motionPath: { path: jump, curviness: 1 }, duration: 0.5, ease: 'none' })
      .to(coin, { y: y - 100, duration: 0.3, ease: 'power2.out' })
      .to(coin, { y, duration: 0.7, ease: 'bounce.out' })
      .call(() => flyToSeat(coin, findWay(), onLanded), [], `+=${1 + Math.random()}`);
    return coin;
  });
}

function flyToSeat(coin: Sprite, way: PointData[] | undefined, onLanded: () => void): void {
  const path = way ?? [{ x: coin.x - 200, y: coin.y - 150 }, NOBODYS_SEAT];
  gsap.to(coin, {
    motionPath: { path, curviness: 1 },
    scaleX: 0.5,
    scaleY: 0.5,
    duration: 0.5,
    ease: 'power2.in',
    onComplete: () => {
      coin.destroy();
      onLanded();
    },
  });
}
