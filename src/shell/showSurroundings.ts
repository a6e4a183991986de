import { AppInfo } from '../core/AppInfo.ts';
import { Timer } from '../core/Timer.ts';

/** Milliseconds between two looks at the stage. Each takes a cheap phone a few, so they are rare. */
const PAUSE = 2_000;
/** Pixels of the copy: so few that only soft colours are left when the browser stretches them. */
const [WIDTH, HEIGHT] = [16, 8];
/** The page's style gives each side a quarter of the stage, which is enough for the longest phone. */
const [SIDE_X, SIDE_Y] = [WIDTH / 4, HEIGHT / 4];

/** In a window of another shape than the stage, the colours at the stage's edge run out into the dark beside it. */
export function showSurroundings(stage: HTMLCanvasElement): void {
  const frame = document.getElementById('surroundings');
  const canvas = frame?.querySelector('canvas');
  const context = canvas?.getContext('2d');
  if (!frame || !canvas || !context) return;
  canvas.width = WIDTH + 2 * SIDE_X;
  canvas.height = HEIGHT + 2 * SIDE_Y;
  // Each pixel has the mean colour of its part of the stage.
  context.imageSmoothingQuality = 'high';
  const timer = new Timer(PAUSE, 0, () => {
    frame.hidden = AppInfo.appScaleWidth === AppInfo.appScaleHeight;
    if (!frame.hidden) paint(context, stage);
  });
  timer.outlivesGames = true;
  timer.Start();
}

function paint(context: CanvasRenderingContext2D, stage: HTMLCanvasElement): void {
  const [right, bottom] = [SIDE_X + WIDTH, SIDE_Y + HEIGHT];
  context.drawImage(stage, SIDE_X, SIDE_Y, WIDTH, HEIGHT);
  const { canvas } = context;
  context.drawImage(canvas, SIDE_X, SIDE_Y, 1, HEIGHT, 0, SIDE_Y, SIDE_X, HEIGHT);
  context.drawImage(canvas, right - 1, SIDE_Y, 1, HEIGHT, right, SIDE_Y, SIDE_X, HEIGHT);
  context.drawImage(canvas, SIDE_X, SIDE_Y, WIDTH, 1, SIDE_X, 0, WIDTH, SIDE_Y);
  context.drawImage(canvas, SIDE_X, bottom - 1, WIDTH, 1, SIDE_X, bottom, WIDTH, SIDE_Y);
}
