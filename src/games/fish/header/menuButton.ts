import { Sprite } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { isSkin } from '../../../core/skin.ts';
import { texture, textures } from '../../../net/resources/Atlases.ts';
import { TextureButton } from '../../../ui/widgets/TextureButton.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Snow on the buttons in winter. */
    SeasonEvent?: { EnableEvent?: boolean; EventNoel?: boolean };
  }
}

const ZOOM = { size: 60, scaleInSkinC: 0.46 };
const PLAIN = ['Up', 'Hover', 'Down'];
const CAPITAL = ['_UP', '_HOVER', '_DOWN'];

interface Look {
  frames: string;
  endings: string[];
  /** Which of the snow caps it wears, and where. */
  snow?: [cap: number, x: number, y: number];
}

const looks = {
  btnMenuInGame: { frames: 'BtnOpenMenu', endings: CAPITAL },
  btnSoundOn: { frames: 'BtnSoundOn', endings: PLAIN, snow: [0, 2, -3] },
  btnSoundOff: { frames: 'BtnSoundOff', endings: ['Up', 'Up', 'Up'], snow: [0, 2, -3] },
  btnZoomIn: { frames: 'BtnZoomIn', endings: PLAIN, snow: [1, 3, -4] },
  btnZoomOut: { frames: 'BtnZoomOut', endings: PLAIN, snow: [1, 3, -4] },
  btnRewardValue: { frames: 'BtnRewardValue', endings: CAPITAL, snow: [2, 2, -2] },
  btnBackToLobby: { frames: 'BtnBackToLobby', endings: PLAIN, snow: [3, 4, 0] },
} satisfies Record<string, Look>;

/** A button of the room's menu. */
export function menuButton(name: keyof typeof looks, onTap: () => void): TextureButton {
  const { frames, endings, snow }: Look = looks[name];
  const [up, hover, down] = endings.map((ending) => texture('AtlasButton', frames + ending));
  const button = new TextureButton(up!, hover, down, name);
  // Their pictures are larger than the others.
  if (name === 'btnZoomIn' || name === 'btnZoomOut') {
    if (isSkin('C')) button.scale.set(ZOOM.scaleInSkinC);
    else button.setSize(ZOOM.size);
  }
  button.mouseclick = () => {
    AppInfo.preLoader.soundController.playButtonClick();
    onTap();
  };
  const { EnableEvent, EventNoel } = PreLoaderConfig.SeasonEvent ?? {};
  if (!snow || !EnableEvent || !EventNoel) return button;
  const [cap, x, y] = snow;
  button.addChild(new Sprite({ texture: textures('AtlasBackgroundBrisaNoel', 'snowType')[cap], x, y }));
  return button;
}
