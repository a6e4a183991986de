import type { Boss } from '../Boss.ts';
import type { Showing } from '../Boss.ts';

/** How a Medusa is seen. She is drawn anew for each side that she looks to. */
interface View {
  /** Of the atlases, which also tell what she does. */
  name: string;
  anchor: readonly [x: number, y: number];
  /** Where her arrows come from, in degrees. */
  facing: number;
  isMirrored?: boolean;
}

export const views = {
  left: { name: 'Left', anchor: [0.25, 0.35], facing: 135 },
  right: { name: 'Right', anchor: [0.75, 0.5], facing: 315 },
  topLeft: { name: 'TopLeft', anchor: [0.25, 0.13], facing: 180 },
  topRight: { name: 'TopRight', anchor: [0.8, 0.13], facing: 270 },
  bottomRight: { name: 'BotRight', anchor: [0.75, 0.8], facing: 0 },
  bottomLeft: { name: 'BotRight', anchor: [0.75, 0.8], facing: 0, isMirrored: true },
} satisfies Record<string, View>;

export function showView(
  boss: Boss,
  { name, anchor, isMirrored }: View,
  action: 'Swim' | 'Attack' | 'Frezze',
  showing?: Showing,
): void {
  boss.movie.anchor.set(...anchor);
  boss.movie.scale.x = isMirrored ? -1 : 1;
  boss.show(boss.frames(`fish101${action}`, `AtlasBossMedusa${name}${action}`), showing);
}
