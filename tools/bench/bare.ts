import 'pixi.js/unsafe-eval';
import { gsap } from 'gsap';
import { Container, Sprite, Texture, WebGLRenderer } from 'pixi.js';

// As many sprites as the app shows, moved and drawn by the scene graph alone.
const asked = new URLSearchParams(location.search);
const count = Number(asked.get('sprites'));
/** As in a game: all turn as well, and on each frame one comes and one goes. */
const isLively = asked.has('lively');
const renderer = new WebGLRenderer();
await renderer.init({ canvas: document.querySelector('canvas')!, width: 1280, height: 720 });
const stage = new Container();
for (let i = 0; i < count; i++) stage.addChild(new Sprite({ texture: Texture.WHITE, x: i % 1280, y: i % 720 }));
let frame = 0;

gsap.ticker.add(() => {
  for (const sprite of stage.children) {
    sprite.x = (sprite.x + 1) % 1280;
    if (isLively) sprite.rotation += 0.01;
  }
  if (isLively) {
    stage.children[frame % count]!.visible = true;
    stage.children[++frame % count]!.visible = false;
  }
  renderer.render(stage);
});
Object.assign(globalThis, { __PIXI_DEVTOOLS__: { stage, renderer }, gsap });
