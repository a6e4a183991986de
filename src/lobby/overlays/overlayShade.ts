import { AppInfo } from '../../core/AppInfo.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';

let shade: Graphics | undefined;

/** Darkens the whole stage. One for all: games draw it into the pictures of their own shades. */
export function overlayShade(): Graphics {
  return (shade ??= Graphics.Rectangle(0, 0, AppInfo.appRealWidth, AppInfo.appRealHeight, 0, 0.8));
}
