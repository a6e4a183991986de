import type { PageSettings } from './pageSettings.ts';

interface ExtraGlobals {
  dataLayer?: unknown[];
  gtag?: (...entry: unknown[]) => void;
  /** The controller of the portal's buy-coin popup, once its script has come. */
  pou?: new () => { init(): void };
}

const extras = globalThis as ExtraGlobals;

/** Lets the portal's styles tell the phones apart. */
export function markPlatform(): void {
  const { classList } = document.documentElement;
  if (navigator.userAgent.toLowerCase().includes('samsung')) classList.add('samsung');
  if (/iPad|iPhone|iPod/.test(navigator.platform)) classList.add('ios');
}

/** The page can be served with the portal's policy in it; it belongs into the frame of the canvas. */
export function movePolicy(): void {
  const policy = document.getElementById('ContainerPolicy');
  if (policy) document.getElementById('wrap')?.append(policy);
}

export function startAnalytics({ analytics }: PageSettings, startTime: number): void {
  if (!analytics.script || !analytics.id) return;
  const entries = (extras.dataLayer ??= []);
  // The analytics script ignores an entry that is a plain array.
  extras.gtag = function () {
    // oxlint-disable-next-line prefer-rest-params
    entries.push(arguments);
  };
  extras.gtag('js', new Date(startTime));
  extras.gtag('config', analytics.id);
  const script = document.createElement('script');
  script.async = true;
  script.src = `${analytics.script}?id=${encodeURIComponent(analytics.id)}`;
  document.head.append(script);
}

/** A browser runs every script whose digest it can't read. */
const DIGEST = /^sha(256|384|512)-[A-Za-z\d+/]+=*$/;

/** The portal's buy-coin popup. The browser itself refuses a script that doesn't match the digest. */
export function loadBuyCoin({ portal, buyCoinDigest }: PageSettings, startTime: number): void {
  const folder = `${portal}/Content/buy-coin/`;
  for (const name of ['fs-buy', 'popup']) {
    const styles = document.createElement('link');
    styles.rel = 'stylesheet';
    styles.href = `${folder}${name}.css?v=${startTime}`;
    document.head.append(styles);
  }
  if (!buyCoinDigest) return;
  if (!DIGEST.test(buyCoinDigest)) return console.error(`buyCoinDigest has the wrong form: ${buyCoinDigest}`);
  const script = document.createElement('script');
  script.integrity = buyCoinDigest;
  script.crossOrigin = 'anonymous';
  script.src = `${folder}popup.js`;
  script.addEventListener('load', () => {
    if (extras.pou) new extras.pou().init();
  });
  document.body.append(script);
}

/** True for an address that asks for the portal's events: "/?su-kien=1", "/#top=1". Whoever shares it may add to it. */
export function asksForEvents(address: string): boolean {
  const { search, hash } = new URL(address);
  return /[?#&](su-kien|top)=/.test(search + hash);
}
