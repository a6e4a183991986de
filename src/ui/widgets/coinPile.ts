import { Container, Sprite } from 'pixi.js';
import { texture } from '../../net/resources/Atlases.ts';

const COIN = 84;
const MOST = 6;

/** Coins beside and behind each other, the largest in the middle: the dearer a gift or package, the more of them. */
export function coinPile(count: number): Container {
  const pile = new Container({ label: 'coins' });
  for (let i = Math.min(count, MOST) - 1; i >= 0; i--) {
    const away = Math.ceil(i / 2);
    const coin = pile.addChild(new Sprite({ texture: texture('AtlasLobby', 'HDIconCoin'), anchor: 0.5 }));
    coin.position.set((i % 2 ? 1 : -1) * away * 36, away * 5);
    coin.setSize(COIN - away * 12);
  }
  const { x, width } = pile.getLocalBounds();
  pile.pivot.x = x + width / 2;
  return pile;
}
