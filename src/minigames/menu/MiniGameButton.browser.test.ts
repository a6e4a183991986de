import { Container, RenderTexture } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { pageRenderer } from '../../../test/pageRenderer.ts';
import { Configs } from '../../core/Configs.ts';
import { Atlas } from '../../net/resources/Atlases.ts';
import { MiniGameButton } from './MiniGameButton.ts';

const renderer = pageRenderer();

test('a tap counts also when the animation arrives under the finger', () => {
  Object.assign(Configs, { GeneralConfig: { Skin: { OmbrelSkin: { ID: 1 } } } });
  const picture = RenderTexture.create({ width: 90, height: 90 });
  Atlas.set('AtlasGeneralMini', { frames: new Map([['ButtonMiniGame', picture]]), lists: new Map() });
  Atlas.set('AtlasGeneralMiniAnimation', { frames: new Map(), lists: new Map([['iconMiniGame', [picture]]]) });
  const root = new Container();
  const button = root.addChild(new MiniGameButton());
  button.position.set(500, 300);
  const onTap = vi.fn();
  button.pointerTap(onTap);
  renderer.render(root);
  const point = (type: string): void => {
    const finger = { pointerId: 1, isPrimary: true, pointerType: 'touch', bubbles: true, clientX: 500, clientY: 300 };
    renderer.canvas.dispatchEvent(new PointerEvent(type, finger));
  };
  point('pointerdown');
  button.addAnimation();
  point('pointerup');
  expect(onTap).toHaveBeenCalledOnce();
});
