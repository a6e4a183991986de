import { getEventListeners } from 'node:events';
import { vi } from 'vitest';
import { silent } from './benchParts.ts';
import type { LocalNetwork } from './LocalNetwork.ts';

/** The page's sound player. */
export class BenchAudio {
  static readonly made: BenchAudio[] = [];
  loop = false;
  muted = false;
  paused = true;
  ended = false;
  volume = 1;
  currentTime = 0;
  duration = 60;
  /** How often it was started. */
  starts = 0;

  constructor(readonly address: string) {
    BenchAudio.made.push(this);
  }
  play(): Promise<void> {
    this.paused = false;
    this.starts++;
    return Promise.resolve();
  }
  pause(): void {
    this.paused = true;
  }
  removeAttribute(): void {}
}

/** Loads whatever it is given. */
class BenchImage extends EventTarget {
  readonly width = 100;
  readonly height = 80;
  onload?: () => void;
  private _address = '';

  get src(): string {
    return this._address;
  }
  set src(address: string) {
    this._address = address;
    queueMicrotask(() => {
      this.onload?.();
      this.dispatchEvent(new Event('load'));
    });
  }

  decode(): Promise<void> {
    return Promise.resolve();
  }
}

/** Tells who listens to it. */
class BenchTarget extends EventTarget {
  private readonly _types = new Set<string>();

  override addEventListener(...listening: Parameters<EventTarget['addEventListener']>): void {
    const [type, listener, options] = listening;
    this._types.add(type);
    super.addEventListener(...listening);
    // Node's own removal may be lost to the garbage collector.
    const signal = typeof options === 'object' ? options.signal : undefined;
    signal?.addEventListener('abort', () => this.removeEventListener(type, listener, options));
  }

  get awaited(): string[] {
    return [...this._types].flatMap((type) => getEventListeners(this, type).map(() => type)).toSorted();
  }
}

const none = (): null => null;

function makeDocument(network: LocalNetwork): BenchTarget {
  const document = Object.assign(new BenchTarget(), {
    hidden: false,
    baseURI: 'http://localhost/',
    fonts: silent(),
    body: silent(),
    createElement: () => silent({ content: { querySelectorAll: () => [] } }),
    execCommand: none,
    getElementById: none,
    querySelector: none,
    querySelectorAll: () => [],
  });
  Object.defineProperty(document, 'cookie', {
    get: () => network.cookie,
    set(written: string) {
      network.cookie = written;
    },
  });
  network.cookie = 'lang=en';
  return document;
}

/** The events that the window and the document are listened to for, one entry for each listener. */
export let pageListeners: () => string[];

/** Puts in place what the app uses of a browser's page. Its requests and sockets go through the network. */
export function openPage(network: LocalNetwork): void {
  BenchAudio.made.length = 0;
  const page = new BenchTarget();
  const listening = {
    addEventListener: page.addEventListener.bind(page),
    removeEventListener: page.removeEventListener.bind(page),
    dispatchEvent: page.dispatchEvent.bind(page),
  };
  const document = makeDocument(network);
  pageListeners = () => [...page.awaited, ...document.awaited];
  const FontFace = class {
    load = (): Promise<void> => Promise.resolve();
  };
  const connect = Object.assign(
    function connect(address: string) {
      return network.connect(address);
    },
    { CONNECTING: 0, OPEN: 1, CLOSED: 3 },
  );
  const globals = {
    ...listening,
    window: globalThis,
    document,
    location: Object.assign(new URL('http://localhost/'), { reload: () => void network.said.push('page again') }),
    open: (address: string, target = '') => void network.said.push(`page ${address} ${target}`),
    screen: { width: 1280, height: 720 },
    CSS: { escape: (text: string) => text },
    Audio: BenchAudio,
    HTMLInputElement: class {},
    HTMLTextAreaElement: class {},
    Image: BenchImage,
    FontFace,
    WebSocket: connect,
    fetch: network.fetch.bind(network),
    createImageBitmap: () => Promise.resolve({ width: 1, height: 1, close: () => {} }),
  };
  for (const [name, value] of Object.entries(globals)) vi.stubGlobal(name, value);
}

export function hidePage(isHidden: boolean): void {
  Object.assign(document, { hidden: isHidden });
  document.dispatchEvent(new Event('visibilitychange'));
}

export function setOnline(isOnline: boolean): void {
  Object.assign(navigator, { onLine: isOnline });
  dispatchEvent(new Event(isOnline ? 'online' : 'offline'));
}
