import { gsap } from 'gsap';
import { Container, Sprite, Texture, WebGLRenderer } from 'pixi.js';

// The same number of objects as the app shows, moved and drawn by the scene graph alone.
const count = Number(new URLSearchParams(location.search).get('objects'));
const renderer = new WebGLRenderer();
await renderer.init({ canvas: document.querySelector('canvas')!, width: 1280, height: 720 });
const stage = new Container();
for (let i = 0; i < count; i++) stage.addChild(new Sprite({ texture: Texture.WHITE, x: i % 1280, y: i % 720 }));

gsap.ticker.add(() => {
  for (const sprite of stage.children) sprite.x = (sprite.x + 1) % 1280;
  renderer.render(stage);
});
Object.assign(globalThis, { __PIXI_DEVTOOLS__: { stage, renderer }, gsap });
