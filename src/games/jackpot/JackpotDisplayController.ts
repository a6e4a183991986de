import type { JackpotGameMovie } from './JackpotGameMovie.ts';

export class JackpotDisplayController {
  constructor(readonly gameMovie: JackpotGameMovie) {}

  updateBackGround(): void {
    this.gameMovie.updateBackground();
  }

  /** False makes the header and its plates ignore taps. */
  disableHeader(takesTaps: boolean): void {
    this.gameMovie.componentController.header.disableFocus(takesTaps);
  }
}
