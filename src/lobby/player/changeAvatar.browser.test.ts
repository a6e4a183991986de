import { expect, test } from 'vitest';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { changeAvatar } from './changeAvatar.ts';

test('a screenshot of a photo is small enough to be sent', async () => {
  PreLoaderConfig.FileMaxSize = 1_048_576;
  const canvas = new OffscreenCanvas(1080, 1080);
  const context = canvas.getContext('2d')!;
  const photo = context.createImageData(1080, 1080);
  for (let i = 0; i < photo.data.length; i += 65_536) crypto.getRandomValues(photo.data.subarray(i, i + 65_536));
  for (let i = 3; i < photo.data.length; i += 4) photo.data[i] = 255;
  context.putImageData(photo, 0, 0);
  const chosen = new DataTransfer();
  chosen.items.add(new File([await canvas.convertToBlob()], 'Screenshot.png', { type: 'image/png' }));

  const sent = new Promise((resolve) => changeAvatar(resolve, resolve));
  const input = document.querySelector<HTMLInputElement>('#inputImg')!;
  input.files = chosen.files;
  input.dispatchEvent(new Event('change'));
  expect(await sent).toMatch(/^data:image\/png/);
});

test('the picture that was chosen last can be chosen again', () => {
  const chosen = new DataTransfer();
  chosen.items.add(new File(['me'], 'me.png', { type: 'image/png' }));
  const open = (): HTMLInputElement => {
    changeAvatar(
      () => {},
      () => {},
    );
    return document.querySelector<HTMLInputElement>('#inputImg')!;
  };
  open().files = chosen.files;
  // The page hears only of a change.
  expect(open().files).toHaveLength(0);
});
