import { GifSource } from 'pixi.js/gif';
import { afterEach, expect, test, vi } from 'vitest';
import { GifMovie, destroyAnimationGif } from './GifMovie.ts';

/** Frames of one pixel, 50 ms each, on a picture of this size. */
function tinyGif(frames = 2, side = 1): Blob {
  const frame = (pixel: number) => [0x21, 0xf9, 4, 4, 5, 0, 0, 0, 0x2c, 0, 0, 0, 0, 1, 0, 1, 0, 0, 2, 2, pixel, 1, 0];
  const size = [side % 256, side >> 8];
  const header = [...new TextEncoder().encode('GIF89a'), ...size, ...size, 0x80, 0, 0, 255, 0, 0, 0, 0, 255];
  const pictures = Array.from({ length: frames }, (_, index) => frame(index % 2 ? 0x4c : 0x44));
  return new Blob([new Uint8Array([...header, ...pictures.flat(), 0x3b])]);
}

const ended = (movie: GifMovie) => new Promise<void>((resolve) => (movie.onLoaded = resolve));

afterEach(() => {
  destroyAnimationGif();
  vi.restoreAllMocks();
});

test('a picture is fetched once for all its sprites and plays by its own times', async () => {
  const address = URL.createObjectURL(tinyGif());
  const fetched = vi.spyOn(globalThis, 'fetch');
  const movies = [new GifMovie(), new GifMovie()];
  const bothEnded = Promise.all(movies.map(ended));
  for (const movie of movies) movie.load(address);
  await bothEnded;
  expect(fetched).toHaveBeenCalledTimes(1);

  const clock = vi.spyOn(performance, 'now').mockReturnValue(0);
  const late = new GifMovie();
  late.onLoaded = vi.fn();
  late.load(address);
  expect(late.onLoaded).toHaveBeenCalledTimes(1);

  const frameAfter = (time: number) => (clock.mockReturnValue(time), late.playAnimation(), late.currentFrame);
  expect([frameAfter(40), frameAfter(60), frameAfter(90), frameAfter(115)]).toEqual([0, 1, 1, 0]);
});

test('a picture that failed can be asked for again', async () => {
  const reply = vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('no picture'));
  const movie = new GifMovie();
  movie.onLoadError = vi.fn();
  const failed = ended(movie);
  movie.load('/avatar.gif');
  await failed;
  expect([movie.isError, vi.mocked(movie.onLoadError).mock.calls.length]).toEqual([true, 1]);

  reply.mockResolvedValueOnce(new Response(tinyGif()));
  const worked = ended(movie);
  movie.load('/avatar.gif');
  await worked;
  expect([movie.isError, movie.gifLoader?.width]).toEqual([false, 1]);
});

test('frames that would fill the memory are never unpacked', async () => {
  const movie = new GifMovie();
  const unpacked = vi.spyOn(GifSource, 'from');
  const failed = ended(movie);
  movie.load(URL.createObjectURL(tinyGif(300, 1000)));
  await failed;
  expect(movie.isError).toBe(true);
  expect(unpacked).not.toHaveBeenCalled();
});
