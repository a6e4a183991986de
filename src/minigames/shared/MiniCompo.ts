import '../../ui/extensions/display.ts';
import { gsap } from 'gsap';
import { Container } from 'pixi.js';

/** A component whose animations have names: starting one ends the earlier one of that name. */
export class MiniCompo extends Container {
  private readonly _timelines = new Map<string, gsap.core.Timeline>();

  /** Puts unfinished animations back on the clock if a host has taken them off. Running ones are left alone. */
  reTween(): void {
    const clock = gsap.globalTimeline;
    for (const timeline of this._timelines.values()) {
      if (!timeline.parent && timeline.totalProgress() < 1) clock.add(timeline, clock.time() - timeline.totalTime());
    }
    reTweenWithin(this);
  }

  protected play(name: string, vars?: gsap.TimelineVars): gsap.core.Timeline {
    this.stop(name);
    const timeline = gsap.timeline(vars);
    this._timelines.set(name, timeline);
    return timeline;
  }

  /** Builds the animation at its first use and plays it from the start every later time. */
  protected replay(name: string, build: (timeline: gsap.core.Timeline) => void): void {
    const built = this._timelines.get(name);
    if (built) built.restart();
    else build(this.play(name));
  }

  protected animation(name: string): gsap.core.Timeline | undefined {
    return this._timelines.get(name);
  }

  protected later(name: string, seconds: number, call: () => void): void {
    this.play(name).call(call, [], seconds);
  }

  protected stop(...names: string[]): void {
    for (const name of names) {
      this._timelines.get(name)?.kill();
      this._timelines.delete(name);
    }
  }
}

export function reTweenWithin(parent: Container): void {
  for (const child of parent.children) {
    if (child instanceof MiniCompo) child.reTween();
    else reTweenWithin(child);
  }
}
