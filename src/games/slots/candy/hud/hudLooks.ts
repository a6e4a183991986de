import { texture, textures } from '../../../../net/resources/Atlases.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import type { FooterLook } from '../../parts/hud/CompoFooter.ts';
import type { SettingLook } from '../../framework/hud/CompoSetting.ts';
import type { HudArt } from '../../framework/hud/HudArt.ts';
import { SHADE_ALPHA } from '../../framework/shade.ts';
import { atlas } from '../atlases.ts';
import { pony } from '../textStyles.ts';

export const hudArt: HudArt = { background: atlas.background, top: atlas.top, button: atlas.button, font: 'fontPony' };

export const settingLook = (): SettingLook => ({ shade: SHADE_ALPHA, label: pony(14) });

export function footerLook(): FooterLook {
  const background = texture(atlas.button, 'BgInfo');
  const stroke = '#020305';
  const golden: TextStyleRecord = { ...pony(20, 2), stroke, fill: ['#ffffff', '#ffffff', '#ffd200', '#fff976'] };
  const label = { x: 0, y: 85, style: golden };
  return {
    background: texture(atlas.background, 'BgFooter'),
    place: { x: 170, y: 615 },
    user: {
      background,
      nameField: 'NickName',
      longestName: 12,
      name: { x: 2, y: 5, style: pony(12, 1) },
      label,
      picture: { x: 20, y: 12, size: 60, covers: 60 },
    },
    vip: {
      background,
      kind: { x: 0, y: 70, style: { ...pony(12, 2), stroke } },
      label,
      medalY: 38,
      defaultMedal: textures('AtlasPopupVIPLobby', 'iconVip')[0],
    },
  };
}
