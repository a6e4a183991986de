import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { WebMedia } from './WebMedia.ts';

/** A phone's way to its loudspeaker. */
class Context {
  static all: Context[] = [];
  static isAllowed = true;
  state = 'suspended';
  currentTime = 0;
  destination = {};
  constructor() {
    Context.all.push(this);
  }
  async resume(): Promise<void> {
    if (Context.isAllowed) this.state = 'running';
  }
  async close(): Promise<void> {
    this.state = 'closed';
  }
}

class Source {
  static all: Source[] = [];
  isStopped = false;
  output?: Gain;
  onended?: () => void;
  constructor(
    readonly context: Context,
    readonly options: { buffer: { file: string }; loop: boolean },
  ) {}
  connect = (next: Gain): unknown => (this.output = next);
  start(): void {
    Source.all.push(this);
  }
  stop(): void {
    this.isStopped = true;
  }
}

class Gain {
  static latest?: Gain;
  readonly gain: { value: number; setTargetAtTime(value: number): void };
  constructor(
    readonly context: Context,
    { gain }: { gain: number },
  ) {
    this.gain = { value: gain, setTargetAtTime: (value) => (this.gain.value = value) };
    Gain.latest = this;
  }
  connect = (next: unknown): unknown => next;
}

class Decoder {
  decodeAudioData = async (data: ArrayBuffer): Promise<object> => ({
    file: new TextDecoder().decode(data),
    duration: 2,
  });
}

let page = new EventTarget();
let isOnline = true;
let now = 0;

const settle = (): Promise<void> => new Promise((resolve) => void setTimeout(resolve, 5));
/** What sounds at the moment. */
const heard = (): string[] =>
  Source.all
    .filter(({ context, isStopped }) => context.state === 'running' && !isStopped)
    .map(({ options }) => options.buffer.file);

/** Time goes by, and with it the clock of a context that runs. */
function pass(seconds: number): void {
  now += seconds * 1000;
  for (const context of Context.all) if (context.state === 'running') context.currentTime += seconds;
}

async function tap(): Promise<void> {
  Context.isAllowed = true;
  for (const type of ['touchend', 'click']) page.dispatchEvent(new Event(type));
  await settle();
}

beforeEach(() => {
  page = new EventTarget();
  Context.all = [];
  Source.all = [];
  Context.isAllowed = isOnline = true;
  now = 10_000;
  vi.spyOn(performance, 'now').mockImplementation(() => now);
  const fetch = async (file: string): Promise<Response> => {
    if (!isOnline) throw new TypeError('Failed to fetch');
    return new Response(file);
  };
  const globals = {
    AudioContext: Context,
    AudioBufferSourceNode: Source,
    GainNode: Gain,
    OfflineAudioContext: Decoder,
    fetch,
    navigator: { vendor: 'Apple Computer, Inc.' },
    addEventListener: page.addEventListener.bind(page),
  };
  for (const [name, value] of Object.entries(globals)) vi.stubGlobal(name, value);
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test('a sound that plays follows its volume', async () => {
  const music = new WebMedia().create('lobby.mp3');
  music.play({ loop: true, volume: 0.5 });
  await settle();
  const volumes = [0.5, 0.2, 3].map((volume) => (music.setVolume(volume), Gain.latest?.gain.value));
  expect(volumes).toEqual([0.5, 0.2, 1]);
});

test('each play starts a sound anew and cuts off the last one', async () => {
  const shot = new WebMedia().create('shot.mp3');
  shot.play({ volume: 0.5 });
  await settle();
  for (let i = 0; i < 3; i++) shot.play();
  expect(Source.all).toHaveLength(4);
  expect(heard()).toEqual(['shot.mp3']);
  Source.all[3]!.onended!();
  expect(shot.isPlaying()).toBe(false);
});

test('a sound that was stopped has its volume again when it is played the next time', async () => {
  const music = new WebMedia().create('music.mp3');
  music.setVolume(0.5);
  for (let time = 0; time < 2; time++) {
    music.play({ loop: true });
    await settle();
    expect([heard(), Source.all.at(-1)!.output?.gain.value]).toEqual([['music.mp3'], 0.5]);
    music.stop();
  }
});

test('a sound that its screen gives up falls silent', async () => {
  const music = new WebMedia().create('music.mp3');
  music.play({ loop: -1 });
  await settle();
  expect(heard()).toEqual(['music.mp3']);
  music.release();
  expect(heard()).toEqual([]);
});

test('the first tap starts the music and its own sound, but not those of before', async () => {
  Context.isAllowed = false;
  const media = new WebMedia();
  media.create('music.mp3').play({ loop: -1 });
  media.create('early.mp3').play();
  await settle();
  pass(5);
  media.create('click.mp3').play();
  await settle();
  expect(heard()).toEqual([]);
  await tap();
  expect(heard()).toEqual(['music.mp3', 'click.mp3']);
});

test('after a call the next tap opens a new way for the music, also where the old one says that it runs', async () => {
  const music = new WebMedia().create('music.mp3');
  music.play({ loop: -1 });
  await settle();
  pass(5);
  await tap();
  expect(Context.all).toHaveLength(1);
  now += 60_000;
  await tap();
  expect(Context.all.map(({ state }) => state)).toEqual(['closed', 'running']);
  expect(heard()).toEqual(['music.mp3']);
  music.stop();
  expect(heard()).toEqual([]);
});

test('a silent app keeps nothing open, and its music comes back with the sound', async () => {
  const media = new WebMedia();
  media.create('music.mp3').play({ loop: true });
  const win = media.create('win.mp3');
  await settle();
  media.rest(true);
  win.play();
  await settle();
  pass(5);
  expect(Context.all.map(({ state }) => state)).toEqual(['closed']);
  media.rest(false);
  await settle();
  expect(heard()).toEqual(['music.mp3']);
});

test('what could not be loaded in a dead spot is heard again: a sound when it is due, music after the next tap', async () => {
  const media = new WebMedia();
  const win = media.create('win.mp3');
  isOnline = false;
  media.create('music.mp3').play({ loop: -1 });
  win.play();
  await settle();
  isOnline = true;
  pass(5);
  await tap();
  expect(heard()).toEqual(['music.mp3']);
  win.play();
  await settle();
  expect(heard()).toEqual(['music.mp3', 'win.mp3']);
});
