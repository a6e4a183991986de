/*
 * Builds two scrollable columns of tappable rows, each with a bar beside it and a log for what the
 * user does. Both entries make their rows with the same helper, and the tap callback they pass in
 * carries each tap back to their log. One entry assembles a viewport, a stack and a drawn track
 * and handle; the other wraps a layout group in an area.
 */
import { Container, Text } from 'pixi.js';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { UIScrollBar } from '../../ui/kit/UIScrollBar.ts';
import { UIScrolling } from '../../ui/kit/UIScrolling.ts';
import { UIStackContainer } from '../../ui/kit/UIStackContainer.ts';
import { LayoutGroup } from '../../ui/themed/LayoutGroup.ts';
import { ScrollArea } from '../../ui/themed/ScrollArea.ts';
import { ScrollBar } from '../../ui/themed/ScrollBar.ts';
import type { Entries } from '../Entries.ts';
import { log } from '../pieces.ts';

/**
 * The colour follows the parity of index, so rows 3 and 4 differ and neighbours stay
 * distinguishable.
 */
function row(index: number, onTap: (line: string) => void, width = 400, height = 44): Container {
  const node = new Container({ label: `row ${index}` });
  node.addChild(Graphics.RoundedRect(0, 0, width, height, 8, index % 2 ? 0x3b1a61 : 0x4b2178));
  node.addChild(new Text({ text: `Row ${index}`, x: 14, y: 10, style: { fill: 0xffffff, fontSize: 18 } }));
  node.interactButtonMode = true;
  node.pointerTap(() => onTap(`row ${index}`));
  return node;
}

export const scrolling: Entries = {
  UIScrolling(place) {
    const tell = log(place, 560, 0);
    // The address sets the count, as in ?rows=50, and 1000 is the default. Text that is not a
    // number gives NaN, which Array.from treats as length 0.
    const rows = Number(new URLSearchParams(location.search).get('rows') ?? 1000);
    const scroll = place.addChild(new UIScrolling({ width: 400, height: 560, radius: 12 }));
    scroll.name = 'scroll';
    const stack = scroll.addChildToInner(new UIStackContainer(true));
    stack.space = 4;
    stack.addChild(...Array.from({ length: rows }, (_, index) => row(index, tell)));
    const track = Graphics.RoundedRect(0, 0, 12, 560, 6, 0x2b0b42);
    const handle = Graphics.RoundedRect(0, 0, 12, 80, 6, 0xffd34d);
    handle.name = 'handle';
    const bar = new UIScrollBar({ scrolling: scroll, track, handle });
    // addChild returns the bar itself, and 412 is the viewport's width of 400 plus a gap of 12.
    place.addChild(bar).x = 412;
    for (const event of ['dragStart', 'dragEnd', 'stopScrolling']) scroll.on(event, () => tell(event));
  },

  ScrollArea(place) {
    const tell = log(place, 560, 0);
    const group = new LayoutGroup('vertical', 4);
    group.addChild(...Array.from({ length: 40 }, (_, index) => row(index, tell)));
    const area = place.addChild(new ScrollArea(group));
    area.name = 'area';
    area.width = 400;
    area.height = 560;
    area.onScrollStop = (_x, y) => tell(`stop ${y}`);
    const bar = place.addChild(new ScrollBar(area));
    bar.name = 'bar';
    bar.x = 412;
  },
};
