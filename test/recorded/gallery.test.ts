import { Container, Texture, TextureSource } from 'pixi.js';
import type { GenerateTextureOptions, Renderer } from 'pixi.js';
import { tables } from '../../sandbox/art/atlases/index.ts';
import type { ConfigRecord } from '../../sandbox/config/ConfigPart.ts';
import { AppInfo } from '../../src/core/AppInfo.ts';
import type { Entries } from '../../src/gallery/Entries.ts';
import { appPopups } from '../../src/gallery/entries/appPopups.ts';
import { buttons } from '../../src/gallery/entries/buttons.ts';
import { chat } from '../../src/gallery/entries/chat.ts';
import { controls } from '../../src/gallery/entries/controls.ts';
import { inputs } from '../../src/gallery/entries/inputs.ts';
import { lobby } from '../../src/gallery/entries/lobby.ts';
import { overlays } from '../../src/gallery/entries/overlays.ts';
import { particles } from '../../src/gallery/entries/particles.ts';
import { popups } from '../../src/gallery/entries/popups.ts';
import { scrolling } from '../../src/gallery/entries/scrolling.ts';
import { seats } from '../../src/gallery/entries/seats.ts';
import { slotHud } from '../../src/gallery/entries/slotHud.ts';
import { slots } from '../../src/gallery/entries/slots.ts';
import { texts } from '../../src/gallery/entries/texts.ts';
import { stage as screen } from '../../src/ui/stage.ts';
import { loadBlankArt } from '../loadBlankArt.ts';
import { Recorder } from './Recorder.ts';
import { visitTest } from './visitTest.ts';
import type { Subjects } from './visitTest.ts';

/** Of the rows of a list a few are enough. */
const TAPS = 8;

const widgets = { ...buttons, ...controls, ...inputs, ...scrolling, ...texts, ...chat, ...popups };
const parts = { ...appPopups, ...seats, ...overlays, ...lobby, ...particles, ...slots, ...slotHud };
const views: Entries = { ...widgets, ...parts };

/** A drawn picture is known by its size. */
const generateTexture = ({ frame }: GenerateTextureOptions): Texture => {
  const { width = 1, height = 1 } = frame ?? {};
  return new Texture({ source: new TextureSource({ width, height }), label: `drawn ${width}x${height}` });
};

const subjects: Subjects = {
  'its words and amounts are right, each in its place': /: "/,
  'its buttons and fields take taps, each in its place': /: button/,
  'its pictures are right, each in its place': /^ {2}[+~-] /,
};

/** Opens a view, then taps and drags what is in it. */
async function look(name: string, config: ConfigRecord = {}): Promise<Recorder> {
  const visit = await Recorder.atSignIn({ noise: /master/, config });
  const { bench } = visit;
  for (const child of bench.stage.children) child.visible = false;
  // Whatever other views have left.
  loadBlankArt(...Object.values(tables));
  AppInfo.isGamePoker = false;
  await visit.startHere();
  const place = new Container({ label: 'view', x: 40, y: 70 });
  // Fields would look for its page.
  screen.renderer = name in inputs ? undefined : ({ generateTexture } as Renderer);
  await visit.step('open', () => views[name]!(bench.stage.addChild(place)), 3);
  for (const target of bench.touchables().slice(0, TAPS)) {
    const point = target.destroyed ? undefined : bench.pointOn(target);
    if (point)
      await visit.step(`tap ${Math.round(point.x)},${Math.round(point.y)}`, () => bench.tapAt(point.x, point.y));
  }
  await visit.step('drag', async () => {
    bench.touch('pointerdown', 200, 400);
    for (let y = 380; y >= 250; y -= 20) {
      bench.touch('pointermove', 200, y);
      await bench.pass(0.02);
    }
    bench.touch('pointerup', 200, 250);
  });
  screen.renderer = undefined;
  return visit;
}

function lookTest(name: string, when = '', config?: ConfigRecord): void {
  const file = `gallery/${`${name} ${when}`.trim().replaceAll(' ', '-')}.txt`;
  visitTest(when ? `${name} in the look of ${when}` : name, file, subjects, () => look(name, config));
}

for (const name of Object.keys(views)) lookTest(name);

/** Only these popups differ. */
const dressed = ['PopupBase', 'GamePopupBase', 'PopupNotifyBase', 'PopupReceiveInviteJoinBoard', 'CompoNotifyGame'];
const looks: Record<string, ConfigRecord> = {
  'skin A': { DomainConfig: { CurrentDomain: 'A', A: 'A' } },
  'skin C': { DomainConfig: { CurrentDomain: 'C', C: 'C' } },
  'skin D': { DomainConfig: { CurrentDomain: 'D', D: 'D' } },
  'the new year': { EventSkinConfig: { LunarYear: true } },
  Christmas: { EventSkinConfig: { Noel: true } },
};

for (const [when, config] of Object.entries(looks)) for (const name of dressed) lookTest(name, when, config);
