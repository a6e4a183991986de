import { Ticker, UPDATE_PRIORITY } from 'pixi.js';

interface Playing {
  readonly playing: boolean;
  update(ticker: Ticker): void;
}

const movies: Playing[] = [];
const listed = new WeakSet<Playing>();
let isTicking = false;

/**
 * Advances a movie until it stops. All movies share one ticker listener, because adding or removing a listener is O(n)
 * and a full scene starts and stops movies on every frame.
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
  // Iterates backwards, since a stopped movie is replaced by the last one.
  for (let i = movies.length - 1; i >= 0; i--) {
    const movie = movies[i]!;
    if (movie.playing) movie.update(ticker);
    if (movie.playing) continue;
    listed.delete(movie);
    const last = movies.pop()!;
    if (last !== movie) movies[i] = last;
  }
}
