import type { Container, Renderer } from 'pixi.js';

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A visible object of the page, measured in CSS pixels. */
export interface Found {
  name: string;
  box: Box;
  /** Where a finger hits it. */
  point: { x: number; y: number };
  /** The object that covers it, if any. */
  coveredBy?: string;
  /** An ancestor takes no input at the moment, as while it slides in. */
  waits?: boolean;
}

export interface SceneScript {
  /** "label", "text", "outer > inner" for one inside the other, "name#2" for the second of its name. */
  find(name: string): Found | undefined;
  /** The same as soon as it can be seen; undefined if that takes longer than a few seconds. */
  watch(name: string): Promise<Found | undefined>;
  /** All labels and texts that can be seen, in drawing order. */
  names(): string[];
  tree(name?: string): string;
  /** A point of the 1280×720 stage as a point of the page. */
  toPage(x: number, y: number): { x: number; y: number };
  ready(): boolean;
  /** Lets all animations and time-outs run this many times as fast, and returns the last speed; 1 is the usual one. */
  playAt(speed: number): number;
  /** Until a phone's keyboard has come or gone, and the app has moved the picture for it. */
  keyboardRests(): Promise<void>;
}

/** Runs inside the page, before its own scripts; it must not use anything from outside this function. */
export function installScene(): void {
  type Labelled = Container & { text?: unknown };
  const devtools = () =>
    (globalThis as unknown as { __PIXI_DEVTOOLS__?: { stage?: Container; renderer?: Renderer } }).__PIXI_DEVTOOLS__;

  const clean = (text: string): string => text.replace(/\s+/g, ' ').trim();
  const textOf = (node: Labelled): string => (typeof node.text === 'string' ? clean(node.text) : '');

  function canvasBox(): { rect: DOMRect; width: number; height: number; turned: boolean } {
    const renderer = devtools()?.renderer;
    if (!renderer) throw new Error('the page has no scene');
    const rect = renderer.canvas.getBoundingClientRect();
    const { width, height } = renderer.screen;
    return { rect, width, height, turned: rect.width < rect.height !== width < height };
  }

  function toPage(x: number, y: number): { x: number; y: number } {
    const { rect, width, height, turned } = canvasBox();
    return turned
      ? { x: rect.right - (y / height) * rect.width, y: rect.top + (x / width) * rect.height }
      : { x: rect.left + (x / width) * rect.width, y: rect.top + (y / height) * rect.height };
  }

  /** The objects below `from` that can be seen, in drawing order. */
  function visible(from: Container, faintest = 0.02): Labelled[] {
    const nodes: Labelled[] = [];
    const visit = (node: Container, alpha: number): void => {
      if (!node.visible || !node.renderable || alpha * node.alpha < faintest) return;
      nodes.push(node as Labelled);
      for (const child of node.children) visit(child, alpha * node.alpha);
    };
    visit(from, 1);
    return nodes;
  }

  function boxOnStage(node: Container): Box | undefined {
    const { width, height } = canvasBox();
    const bounds = node.getBounds();
    const x = Math.max(0, bounds.x);
    const y = Math.max(0, bounds.y);
    const right = Math.min(width, bounds.x + bounds.width);
    const bottom = Math.min(height, bounds.y + bounds.height);
    return right - x > 0.5 && bottom - y > 0.5 ? { x, y, width: right - x, height: bottom - y } : undefined;
  }

  /** An amount counts only whole: "7.000" isn't found in "7.000.000". */
  function contains(text: string, wanted: string): boolean {
    for (let at = text.indexOf(wanted); at >= 0; at = text.indexOf(wanted, at + 1)) {
      const startsInside = /^\d/.test(wanted) && /\d[.,]?$/.test(text.slice(0, at));
      const endsInside = /\d$/.test(wanted) && /^[.,]?\d/.test(text.slice(at + wanted.length));
      if (!startsInside && !endsInside) return true;
    }
    return false;
  }

  function named(from: Container, name: string): { node: Container; box: Box }[] {
    const nodes = visible(from).filter((node) => node !== from);
    const wanted = clean(name).toLowerCase();
    const tests: ((node: Labelled) => boolean)[] = [
      (node) => node.label === name,
      (node) => textOf(node).toLowerCase() === wanted,
      (node) => contains(textOf(node).toLowerCase(), wanted),
    ];
    for (const test of tests) {
      const found = nodes.filter(test).flatMap((node) => {
        const box = boxOnStage(node);
        return box ? [{ node, box }] : [];
      });
      if (found.length > 0) return found;
    }
    return [];
  }

  function lookUp(name: string): { node: Container; box: Box } | undefined {
    const stage = devtools()?.stage;
    if (!stage) return undefined;
    let from = stage;
    let last: { node: Container; box: Box } | undefined;
    for (const step of name.split(' > ')) {
      const [, plain = step, number] = step.match(/^(.*)#(\d+)$/) ?? [];
      const all = named(from, plain);
      last = number ? all[Number(number) - 1] : all.at(-1);
      if (!last) return undefined;
      from = last.node;
    }
    return last;
  }

  const describe = (node: Labelled): string => {
    const text = textOf(node);
    return (node.label || node.constructor.name) + (text ? ` "${text}"` : '');
  };

  function related(a: Container, b: Container): boolean {
    const above = (node: Container, other: Container): boolean => {
      for (let at: Container | null = node; at; at = at.parent) if (at === other) return true;
      return false;
    };
    return above(a, b) || above(b, a);
  }

  function waits(node: Container): boolean {
    // It isn't seen, and nobody is that quick.
    if (devtools()?.stage?.getChildByLabel('lateTaps', true)) return true;
    for (let at = node.parent; at; at = at.parent) if (!at.interactiveChildren) return true;
    return false;
  }

  /** What a finger hits at a point of the stage, if that isn't the object and lies above it. */
  function coverAt(node: Container, x: number, y: number): string | undefined {
    const { stage, renderer } = devtools() ?? {};
    if (!stage || !renderer) return undefined;
    const page = toPage(x, y);
    const element = document.elementFromPoint(page.x, page.y);
    if (element && element !== renderer.canvas && !element.contains(renderer.canvas)) {
      return `<${element.tagName.toLowerCase()}${element.id ? ` #${element.id}` : ''}>`;
    }
    const boundary = renderer.events.rootBoundary;
    boundary.rootTarget = stage;
    const hit = boundary.hitTest(x, y) as Container | null;
    if (!hit || related(hit, node)) return undefined;
    // What has almost faded still takes the tap.
    const order = visible(stage, 0);
    return order.indexOf(hit) > order.indexOf(node) ? describe(hit) : undefined;
  }

  function findInScene(name: string): Found | undefined {
    const found = lookUp(name);
    if (!found) return undefined;
    const { node, box } = found;
    let point = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
    let coveredBy = coverAt(node, point.x, point.y);
    // Taps the uncovered part of a partly covered button.
    for (const [dx, dy] of [
      [0.2, 0.5],
      [0.8, 0.5],
      [0.5, 0.2],
      [0.5, 0.8],
    ] as const) {
      if (!coveredBy) break;
      const other = { x: box.x + box.width * dx, y: box.y + box.height * dy };
      if (!coverAt(node, other.x, other.y)) {
        point = other;
        coveredBy = undefined;
      }
    }
    const a = toPage(box.x, box.y);
    const b = toPage(box.x + box.width, box.y + box.height);
    return {
      name: describe(node),
      box: {
        x: Math.min(a.x, b.x),
        y: Math.min(a.y, b.y),
        width: Math.abs(a.x - b.x),
        height: Math.abs(a.y - b.y),
      },
      point: toPage(point.x, point.y),
      ...(coveredBy ? { coveredBy } : {}),
      waits: waits(node),
    };
  }

  const elementNames = (element: Element): string[] =>
    [
      element.id && `#${element.id}`,
      element.getAttribute('aria-label'),
      element.getAttribute('placeholder'),
      element.getAttribute('name'),
      element instanceof HTMLInputElement && /button|submit/.test(element.type) && element.value,
      element.children.length === 0 && element.textContent,
    ].flatMap((name) => (name ? [clean(name)] : []));

  function visibleElements(): Element[] {
    const canvas = devtools()?.renderer?.canvas;
    // The body doesn't exist yet while the page starts loading.
    return [...(document.body?.querySelectorAll('*') ?? [])].filter(
      (element) =>
        element !== canvas &&
        !element.contains(canvas ?? null) &&
        element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
        element.getBoundingClientRect().width > 0,
    );
  }

  function findElement(name: string): Found | undefined {
    const wanted = clean(name).toLowerCase();
    const all = visibleElements();
    const has = (test: (text: string) => boolean) =>
      all.findLast((element) => elementNames(element).some((text) => test(text.toLowerCase())));
    const element = has((text) => text === wanted) ?? has((text) => wanted.length > 2 && contains(text, wanted));
    if (!element) return undefined;
    const { x, y, width, height } = element.getBoundingClientRect();
    const point = { x: x + width / 2, y: y + height / 2 };
    const top = document.elementFromPoint(point.x, point.y);
    const covered = top && !element.contains(top) && !top.contains(element);
    return {
      name: `<${element.tagName.toLowerCase()}> ${elementNames(element)[0] ?? ''}`,
      box: { x, y, width, height },
      point,
      ...(covered ? { coveredBy: `<${top.tagName.toLowerCase()}${top.id ? ` #${top.id}` : ''}>` } : {}),
    };
  }

  /** Milliseconds. */
  const keyboardSlides = 400;
  let focusMovedAt = -Infinity;
  for (const change of ['focusin', 'focusout']) {
    addEventListener(change, () => (focusMovedAt = performance.now()), true);
  }

  function playAt(speed: number): number {
    const clock = globalThis.gsap?.globalTimeline;
    if (clock === undefined) return 1;
    const last = clock.timeScale();
    const frame = clock.startTime() + clock.totalTime() / last;
    clock.timeScale(speed);
    // The library reckons by a ticker that the app doesn't follow, and the picture would leap in time.
    clock.startTime(frame - clock.totalTime() / speed);
    return last;
  }

  const script: SceneScript = {
    ready: () => Boolean(devtools()?.stage && devtools()?.renderer),
    playAt,
    keyboardRests: () =>
      new Promise((resolve) => setTimeout(resolve, focusMovedAt + keyboardSlides - performance.now())),
    toPage,
    find(name) {
      const inScene = findInScene(name);
      if (inScene && !inScene.coveredBy) return inScene;
      return findElement(name) ?? inScene;
    },
    async watch(name) {
      let found = script.find(name);
      for (let looks = 0; !found && looks < 100; looks++) {
        await new Promise((resolve) => setTimeout(resolve, 50));
        found = script.find(name);
      }
      return found;
    },
    names() {
      const stage = devtools()?.stage;
      const nodes = stage ? visible(stage) : [];
      const own = nodes.flatMap((node) => [node.label, textOf(node) && `"${textOf(node)}"`]);
      const html = visibleElements().flatMap((element) => elementNames(element).slice(0, 1));
      return [...new Set([...own, ...html])].filter(
        (name) => Boolean(name) && !/^(Container|Graphics|Mesh|\w*Sprite)$/.test(name),
      );
    },
    tree(name) {
      const from = name ? lookUp(name)?.node : devtools()?.stage;
      const lines: string[] = [];
      const visit = (node: Container, depth: number): void => {
        const { x, y, width, height } = node.getBounds();
        const place = `${Math.round(x)},${Math.round(y)} ${Math.round(width)}×${Math.round(height)}`;
        const flags = `${node.visible ? '' : ' hidden'}${node.eventMode === 'static' ? ' listens' : ''}`;
        lines.push(`${'  '.repeat(depth)}${describe(node)} (${node.constructor.name}) ${place}${flags}`);
        if (node.visible) for (const child of node.children) visit(child, depth + 1);
      };
      if (from) visit(from, 0);
      return lines.join('\n');
    },
  };
  Object.assign(globalThis, { sceneScript: script });
}

/**
 * Without a graphics card a frame costs more than everything else together, and nobody looks at most of them:
 * the screen is drawn only while `drawing` is set. Pictures that the app draws for itself are always made.
 */
export function drawOnDemand(): void {
  const page = globalThis as { drawing?: boolean };
  const offScreen = new WeakSet<object>();
  const gl = WebGL2RenderingContext.prototype as unknown as Record<string, (...values: unknown[]) => unknown>;
  const replace = (name: string, allow: (context: object, values: unknown[]) => boolean): void => {
    const call = gl[name];
    gl[name] = function (this: object, ...values: unknown[]) {
      if (allow(this, values)) call?.apply(this, values);
    };
  };
  replace('bindFramebuffer', (context, [, framebuffer]) => {
    if (framebuffer) offScreen.add(context);
    else offScreen.delete(context);
    return true;
  });
  for (const name of ['drawArrays', 'drawElements', 'drawArraysInstanced', 'drawElementsInstanced', 'clear']) {
    replace(name, (context) => page.drawing === true || offScreen.has(context));
  }
}
