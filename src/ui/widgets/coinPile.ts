import { Container, Sprite } from 'pixi.js';
import { texture } from '../../net/resources/Atlases.ts';
import { OWN_ATLAS } from '../../net/resources/ownPictures.ts';

const COIN = 66;
/** What each gift or package holds: a vessel, and the coins in each row before it, from its foot up. */
const HEAPS: [vessel: string, ...rows: number[]][] = [
  ['', 1],
  ['', 3],
  ['', 3, 2, 1],
  ['coinBag'],
  ['coinBag', 3],
  ['coinChest'],
  ['coinChest', 6],
];

/** The coins of the first, second, … gift or package, as large as the box allows. Each looks like more than the last. */
export function coinPile(place: number, boxWidth: number, boxHeight: number): Container {
  const pile = new Container({ label: 'coins' });
  const [vessel, ...rows] = HEAPS[Math.min(place, HEAPS.length) - 1] ?? [''];
  const foot = { x: 0.5, y: 0.9 };
  if (vessel) pile.addChild(new Sprite({ texture: texture(OWN_ATLAS, vessel), anchor: foot, scale: 1.5 }));
  for (const [row, count] of [...rows.entries()].toReversed()) {
    for (let i = 0; i < count; i++) {
      const coin = pile.addChild(new Sprite({ texture: texture('AtlasLobby', 'HDIconCoin'), anchor: 0.5 }));
      coin.position.set((i - (count - 1) / 2) * 46, row * -17);
      coin.setSize(COIN);
    }
  }
  const { x, y, width, height } = pile.getLocalBounds();
  pile.pivot.set(x + width / 2, y + height / 2);
  pile.scale.set(Math.min(1.1, boxWidth / width, boxHeight / height));
  return pile;
}
