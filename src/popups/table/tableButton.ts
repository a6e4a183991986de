import { texture } from '../../net/resources/Atlases.ts';
import type { TextStyleRecord } from '../../ui/extensions/text.ts';
import { Button } from '../../ui/themed/Button.ts';

/** A button of the popups at a table; its frames are those at rest, under the pointer and pressed. */
export function tableButton(
  name: string,
  frames: readonly string[],
  caption: string,
  style: TextStyleRecord = {},
): Button {
  const [up, hover, down] = frames.map((frame) => texture('AtlasButtonFunny', frame));
  const button = Button.FromTexture(up!, hover, down);
  button.name = name;
  button.createLabel(caption, { fontFamily: 'Arial', fontSize: 14, fontWeight: 'bold', fill: 0, ...style });
  return button;
}
