import { gsap } from 'gsap';

type FrameCallback = () => void;

/** Frame timing and the callbacks that run once for every frame, before the stage is drawn. */
export const EnterFrameInfo = {
  fps: 30,
  /** Milliseconds of a frame at the target rate. */
  mlpf: 1000 / 30,
  lastTimeTick: 0,
  elapsedMS: 0,
  /** The time passed counted in frames: 2 when one frame was skipped. */
  elapsedFrame: 0,
  listEnterFrameFunc: [] as FrameCallback[],
  stopped: true,

  changeFPS(fps: number): void {
    this.fps = fps;
    this.mlpf = 1000 / fps;
    this.lastTimeTick = performance.now();
    gsap.ticker.fps(fps);
  },

  addEventEnterFrame(callback: FrameCallback): void {
    this.listEnterFrameFunc.push(callback);
  },

  removeEventEnterFrame(callback: FrameCallback): void {
    const index = this.listEnterFrameFunc.indexOf(callback);
    if (index >= 0) this.listEnterFrameFunc.splice(index, 1);
  },

  startEventEnterFrame(): void {
    if (!this.stopped) return;
    this.stopped = false;
    this.lastTimeTick = performance.now();
    gsap.ticker.add(runFrame, false, true);
  },

  stopEventEnterFrame(): void {
    this.stopped = true;
    gsap.ticker.remove(runFrame);
  },

  onEventEnterFrame(): void {
    const now = performance.now();
    this.elapsedMS = now - this.lastTimeTick;
    this.elapsedFrame = this.elapsedMS / this.mlpf;
    this.lastTimeTick = now;
  },
};

function runFrame(): void {
  EnterFrameInfo.onEventEnterFrame();
  const { listEnterFrameFunc } = EnterFrameInfo;
  // Callbacks remove each other: one that is gone by its turn must not run any more.
  for (const callback of listEnterFrameFunc.slice()) {
    if (listEnterFrameFunc.includes(callback)) callback();
  }
}
