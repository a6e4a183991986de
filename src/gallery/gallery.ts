import '@fontsource/noto-sans-khmer/400.css';
import '@fontsource/noto-sans-thai/400.css';
import { Container, Text } from 'pixi.js';
import { Graphics } from '../ui/extensions/Graphics.ts';
import { fitWidth } from '../ui/extensions/text.ts';
import { UIGridContainer } from '../ui/kit/UIGridContainer.ts';
import { UIScrolling } from '../ui/kit/UIScrolling.ts';
import { appPopups } from './entries/appPopups.ts';
import { baccarat } from './entries/baccarat.ts';
import { betting } from './entries/betting.ts';
import { buttons } from './entries/buttons.ts';
import { candy } from './entries/candy.ts';
import { dedOzir } from './entries/dedOzir.ts';
import { diamond } from './entries/diamond.ts';
import { goldenFang } from './entries/goldenFang.ts';
import { v88 } from './entries/v88.ts';
import { super777 } from './entries/super777.ts';
import { doanSo } from './entries/doanSo.ts';
import { indian } from './entries/indian.ts';
import { mono } from './entries/mono.ts';
import { chat } from './entries/chat.ts';
import { controls } from './entries/controls.ts';
import { inputs } from './entries/inputs.ts';
import { lobby } from './entries/lobby.ts';
import { miniGames } from './entries/miniGames.ts';
import { overlays } from './entries/overlays.ts';
import { particles } from './entries/particles.ts';
import { popups } from './entries/popups.ts';
import { scrolling } from './entries/scrolling.ts';
import { seats } from './entries/seats.ts';
import { slotHud } from './entries/slotHud.ts';
import { slots } from './entries/slots.ts';
import { texts } from './entries/texts.ts';
import { thanTai } from './entries/thanTai.ts';
import { tienLen } from './entries/tienLen.ts';
import type { Entries } from './Entries.ts';

const views: Entries = {
  ...buttons,
  ...controls,
  ...inputs,
  ...chat,
  ...scrolling,
  ...texts,
  ...popups,
  ...appPopups,
  ...seats,
  ...overlays,
  ...lobby,
  ...particles,
  ...slots,
  ...slotHud,
  ...miniGames,
  ...baccarat,
  ...tienLen,
  ...betting,
  ...doanSo,
  ...candy,
  ...dedOzir,
  ...diamond,
  ...goldenFang,
  ...v88,
  ...super777,
  ...indian,
  ...thanTai,
  ...mono,
};

/** Shows the view that the address names, or the list of all of them. */
export async function show(stage: Container): Promise<void> {
  await Promise.all([
    document.fonts.load('20px "Noto Sans Khmer"', 'ក'),
    document.fonts.load('20px "Noto Sans Thai"', 'ก'),
  ]);
  const name = new URLSearchParams(location.search).get('view') ?? '';
  const view = views[name];
  if (!view) return showList(stage);
  stage.addChild(new Text({ text: name, x: 20, y: 12, style: { fill: 0xffd34d, fontSize: 22, fontWeight: 'bold' } }));
  const place = stage.addChild(new Container({ label: 'view', x: 40, y: 70 }));
  view(place);
}

function showList(stage: Container): void {
  const list = stage.addChild(new UIScrolling({ width: 1240, height: 680 }));
  list.position.set(20, 20);
  const grid = list.addChildToInner(new UIGridContainer(true));
  grid.space = 12;
  grid.addColumn(5);
  for (const name of Object.keys(views)) {
    const link = new Container({ label: name });
    link.addChild(Graphics.RoundedRect(0, 0, 236, 52, 12, 0x4b2178, 1, 2, 0x8a45bd));
    const text = link.addChild(new Text({ text: name, anchor: 0.5, style: { fill: 0xffffff, fontSize: 18 } }));
    fitWidth(text, 220);
    text.position.set(118, 26);
    link.interactButtonMode = true;
    link.pointerTap(() => location.replace(`/gallery.html?view=${name}`));
    grid.addChild(link);
  }
}
