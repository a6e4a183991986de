import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { CatchReplies } from '../../../net/protocol/fish/catchReplies.ts';
import { RoomReplies } from '../../../net/protocol/fish/roomReplies.ts';
import { isBoss, isBossFish, MOON_ANGEL } from '../../../rules/fish/fishTypes.ts';
import type { PathPoint } from '../../../rules/fish/paths.ts';
import type { BanCa } from '../room/BanCa.ts';
import { reads } from './Reader.ts';
import type { Reader } from './Reader.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** The server's stage size; its centre maps to ours. */
    ServerScreenWidth?: number;
    ServerScreenHeight?: number;
  }
}

type Path = Record<'x0' | 'y0' | 'x1' | 'y1' | 'x2' | 'y2', number>;

/** Arriving fish and bosses. Great bosses have messages of their own. */
export const fishReaders = (room: BanCa): Reader[] => [
  reads(RoomReplies.fishTrace, ({ fish }) => {
    const { arrivals, bossProcess } = room.displayController;
    const offset = deltaPoint();
    for (const { id, type, ...points } of fish) {
      const path = pathOf(points, offset);
      // Later types have no swim frames: they would stop bullets unseen.
      if (type > MOON_ANGEL) continue;
      if (isBossFish(type)) bossProcess.addBossFish({ id, type, path });
      else if (isBoss(type)) bossProcess.addBossMini({ id, type, path });
      else if (!room.gameBoard.medusaDie) arrivals.addGroupFish({ id, type, path });
    }
  }),
  reads(CatchReplies.redFish, ({ id, type, ...points }) =>
    room.displayController.arrivals.addGroupFish({ id, type, path: pathOf(points) }, true),
  ),
];

export function pathOf({ x0, y0, x1, y1, x2, y2 }: Path, offset: PathPoint = { x: 0, y: 0 }): PathPoint[] {
  return [
    { x: x0 - offset.x, y: y0 - offset.y },
    { x: x1 - offset.x, y: y1 - offset.y },
    { x: x2 - offset.x, y: y2 - offset.y },
  ];
}

/** From the server's stage to ours. */
function deltaPoint(): PathPoint {
  const { appRealWidth, appRealHeight } = AppInfo;
  const { ServerScreenWidth = appRealWidth, ServerScreenHeight = appRealHeight } = PreLoaderConfig;
  return { x: (ServerScreenWidth - appRealWidth) / 2, y: (ServerScreenHeight - appRealHeight) / 2 };
}
