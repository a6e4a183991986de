import { uploadTextures } from '../../../../../net/resources/Picture.ts';
import type { Boss, Showing } from '../Boss.ts';

/** How a Medusa is seen. She is drawn anew for each side that she looks to. */
interface View {
  /** Of the atlases, which also tell what she does. */
  name: string;
  anchor: readonly [x: number, y: number];
  /** Where her arrows come from, in degrees. */
  rotationDirection: number;
  isMirrored?: boolean;
}

export const views = {
  Left: { name: 'Left', anchor: [0.25, 0.35], rotationDirection: 135 },
  Right: { name: 'Right', anchor: [0.75, 0.5], rotationDirection: 315 },
  TopLeft: { name: 'TopLeft', anchor: [0.25, 0.13], rotationDirection: 180 },
  TopRight: { name: 'TopRight', anchor: [0.8, 0.13], rotationDirection: 270 },
  BotRight: { name: 'BotRight', anchor: [0.75, 0.8], rotationDirection: 0 },
  BotLeft: { name: 'BotRight', anchor: [0.75, 0.8], rotationDirection: 0, isMirrored: true },
} satisfies Record<string, View>;

const ACTIONS = ['Attack', 'Frezze', 'Swim'] as const;

/** Sends all her atlases to the GPU before she comes, so that no change of view stalls a frame. */
export function addTextureBossAvoidLag(): void {
  const atlases = Object.values(views).flatMap(({ name }) => ACTIONS.map((action) => atlasOfView(name, action)));
  void uploadTextures(atlases);
}

const atlasOfView = (name: string, action: string): string => `AtlasBossMedusa${name}${action}`;

export function changAtlasTextute(
  boss: Boss,
  { name, anchor, isMirrored }: View,
  action: (typeof ACTIONS)[number],
  showing?: Showing,
): void {
  boss.movie.anchor.set(...anchor);
  boss.movie.scale.x = isMirrored ? -1 : 1;
  boss.show(boss.frames(`fish101${action}`, atlasOfView(name, action)), showing);
}
