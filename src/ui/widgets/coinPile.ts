import { Container, Sprite } from 'pixi.js';
import { texture } from '../../net/resources/Atlases.ts';

const COIN = 66;
/** The places in a heap, from the middle of its foot: each further coin lies beside or behind the others. */
const PLACES = [
  [0, 0],
  [-1, 0],
  [1, 0],
  [-0.5, 1],
  [0.5, 1],
  [0, 2],
] as const;

/** A heap of coins: the dearer a gift or package, the more of them. */
export function coinPile(count: number): Container {
  const pile = new Container({ label: 'coins' });
  for (const [x, row] of PLACES.slice(0, count).toReversed()) {
    const coin = pile.addChild(new Sprite({ texture: texture('AtlasLobby', 'HDIconCoin'), anchor: 0.5 }));
    coin.position.set(x * 46, row * -22);
    coin.setSize(COIN);
  }
  const { x, y, width, height } = pile.getLocalBounds();
  pile.pivot.set(x + width / 2, y + height / 2);
  return pile;
}
