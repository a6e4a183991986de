import type { Journey } from '../../test/journeys/Journey.ts';
import type { AppPage } from '../AppPage.ts';

type Step = (app: AppPage, journey: Journey) => Promise<void>;

/** How the bench plays one game. Each file in `games/` exports one as `bench`; the file's name is the row's. */
export interface GameBench {
  /** The game's own code, such as "src/games/slots/thantai/". */
  folder: string;
  /** Megabytes that the first visit may load before the game can be played; 2.5 when absent. */
  megabytes?: number;
  /** From the lobby until the game can be played. */
  open: Step;
  /** Starts the game's busiest moment. The four seconds after it are measured. */
  busiest: Step;
  /** Closes what `busiest` has left over the game's buttons. */
  calmDown?: Step;
  /** Taps the way back to the lobby. */
  leave: Step;
  /** Measures something of this game's own; the result is printed under its row. */
  note?: () => string;
}
