import { Ticker, UPDATE_PRIORITY } from 'pixi.js';

interface Playing {
  readonly playing: boolean;
  update(ticker: Ticker): void;
}

const movies: Playing[] = [];
const listed = new WeakSet<Playing>();
let isTicking = false;

/**
 * Moves a movie on until it stops. All have one listener between them: the ticker searches its whole list
 * whenever a listener comes or goes, and in a full scene movies start and stop on every frame.
 */
export function stepWhilePlaying(movie: Playing): void {
  if (listed.has(movie)) return;
  listed.add(movie);
  movies.push(movie);
  if (isTicking) return;
  isTicking = true;
  Ticker.shared.add(step, undefined, UPDATE_PRIORITY.HIGH);
}

function step(ticker: Ticker): void {
  // From the end, as movies that have stopped make room for the last one.
  for (let i = movies.length - 1; i >= 0; i--) {
    const movie = movies[i]!;
    if (movie.playing) movie.update(ticker);
    if (movie.playing) continue;
    listed.delete(movie);
    const last = movies.pop()!;
    if (last !== movie) movies[i] = last;
  }
}
