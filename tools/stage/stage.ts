import type { Container } from 'pixi.js';
import { openStage } from './openStage.ts';

/** What a module exports to be seen here: it puts something on the 1280×720 stage. */
export type Show = (stage: Container) => void | Promise<void>;

// A bare stage for one module, without the app around it:
// /tools/stage/?show=/src/gallery/gallery.ts&lang=km
const asked = new URLSearchParams(location.search);
const { href, origin } = new URL(asked.get('show') ?? '', location.origin);
if (origin !== location.origin) throw new Error('Only modules of this project are shown');
const { stage, renderer } = await openStage(asked.get('lang') ?? undefined);
const module = (await import(/* @vite-ignore */ href)) as { show: Show };
await module.show(stage);
// Tells the driver that there is something to see.
Object.assign(globalThis, { __PIXI_DEVTOOLS__: { stage, renderer } });
