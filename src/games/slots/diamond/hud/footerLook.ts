import { texture } from '../../../../net/resources/Atlases.ts';
import { outline } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import type { FooterLook } from '../../parts/hud/CompoFooter.ts';
import { atlas } from '../atlases.ts';
import { novecento } from '../textStyles.ts';

export function diamondFooterLook(): FooterLook {
  const background = texture(atlas.button, 'BgInfo');
  const edge = outline('#020305', 2);
  const label = {
    x: 15,
    y: 90,
    style: { ...novecento(16), ...edge, fill: ['#ffffff', '#ffffff', '#ffd200', '#fff976'] },
  };
  const kindStyle = { ...edge, fontFamily: fontName('fontAdobeGurmukhi'), fontSize: 16, fill: ['#ffffff', '#abd9ea'] };
  return {
    background: texture(atlas.button, 'Footer'),
    isNineSlice: true,
    place: { x: 85, y: 605 },
    user: {
      background,
      nameField: 'NickName',
      longestName: 12,
      name: { x: 2, y: 8, style: { ...novecento(12), ...outline('#004694', 2), fill: 'white' } },
      label,
      picture: { x: 20, y: 16, size: 60, covers: 70 },
      defaultPicture: texture(atlas.button, 'Avatar'),
    },
    vip: { background, kind: { x: 0, y: 75, style: kindStyle }, label, medalY: 38 },
  };
}
