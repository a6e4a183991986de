import { Container, Sprite } from 'pixi.js';
import { texture } from '../../net/resources/Atlases.ts';

const COIN = 66;
/** The coins in each row of a heap, from its foot up. Each gift or package has a larger heap than the one before. */
const HEAPS = [[1], [2], [3], [3, 1], [3, 2], [3, 2, 1], [4, 3, 2]];

/** A heap of coins for the first, second, … gift or package. */
export function coinPile(place: number): Container {
  const pile = new Container({ label: 'coins' });
  const rows = HEAPS[Math.min(place, HEAPS.length) - 1] ?? [];
  for (const [row, count] of [...rows.entries()].toReversed()) {
    for (let i = 0; i < count; i++) {
      const coin = pile.addChild(new Sprite({ texture: texture('AtlasLobby', 'HDIconCoin'), anchor: 0.5 }));
      coin.position.set((i - (count - 1) / 2) * 46, row * -17);
      coin.setSize(COIN);
    }
  }
  const { x, y, width, height } = pile.getLocalBounds();
  pile.pivot.set(x + width / 2, y + height / 2);
  return pile;
}
