import { gsap } from 'gsap';
import { Container, Text } from 'pixi.js';
import type { DestroyOptions } from 'pixi.js';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { Graphics } from '../extensions/Graphics.ts';
import { toTextStyle } from '../extensions/text.ts';
import type { TextStyleRecord } from '../extensions/text.ts';
import { CompoBase } from '../widgets/CompoBase.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Seconds that a line of the chat stays over a game. */
    TimeShowToastChat?: number;
  }
}

const TIME = 0.4;
/** How far a new line rises into its place. */
const RISE = 40;

interface Toast {
  view: Container;
  height: number;
  removal: gsap.core.Tween;
}

/** The latest lines of the chat over a game whose chat box is closed. The oldest leaves first and the others move up. */
export class ToastChat extends CompoBase {
  readonly containerBox = this.addChild(new Container());
  generalStyleNickName: TextStyleRecord = {
    fontFamily: 'Arial',
    fontSize: 13,
    fontWeight: 'bold',
    align: 'left',
    fill: 0xffe400,
  };
  generalStyleContent: TextStyleRecord = {
    fontFamily: 'Arial',
    fontSize: 13,
    fill: 0xffffff,
    align: 'left',
    wordWrap: true,
    wordWrapWidth: 170,
  };

  private toasts: Toast[] = [];
  private window?: Graphics;

  constructor(_owner?: unknown) {
    super();
    this.containerBox.y = RISE;
    this.eventMode = 'none';
  }

  /** Later lines take these styles. */
  setStyleContentChat(nickName: TextStyleRecord, content: TextStyleRecord): void {
    this.generalStyleNickName = nickName;
    this.generalStyleContent = content;
  }

  creatMaskInContainer(x: number, y: number, width: number, height: number): void {
    this.window?.destroy();
    this.window = this.addChild(Graphics.Rectangle(x, y, width, height, 0xffffff));
    this.containerBox.mask = this.window;
  }

  addToastMessage(nickName: string, message: string): void {
    const view = this.makeLine(nickName, message.trim());
    const place = this.toasts.reduce((y, toast) => y + toast.height, 0);
    view.y = place + RISE;
    this.containerBox.addChild(view);
    const toast: Toast = {
      view,
      height: view.height,
      removal: gsap.delayedCall(PreLoaderConfig.TimeShowToastChat ?? 5, () => this.remove(toast)),
    };
    this.toasts.push(toast);
    gsap.to(view, { y: place, duration: TIME });
  }

  hide(): void {
    const { containerBox } = this;
    const onComplete = () => (containerBox.visible = false);
    this.slide({ x: -containerBox.width, alpha: 0, onComplete });
  }

  show(): void {
    this.containerBox.visible = true;
    this.slide({ x: 0, alpha: 1 });
  }

  /** Forgets all lines at once. */
  hideNow(): void {
    this.containerBox.visible = false;
    for (const { removal, view } of this.toasts) {
      removal.kill();
      view.destroy({ children: true });
    }
    this.toasts = [];
  }

  override destroy(options?: DestroyOptions): void {
    this.hideNow();
    super.destroy(options);
  }

  protected makeLine(nickName: string, message: string): Container {
    const view = new Container();
    const nick = view.addChild(new Text({ text: `${nickName}: `, style: toTextStyle(this.generalStyleNickName) }));
    const content = view.addChild(new Text({ text: message, style: toTextStyle(this.generalStyleContent) }));
    content.x = nick.width;
    return view;
  }

  /** Where a line goes when its time is over. */
  protected exitX(view: Container): number {
    return -view.width - view.x - 100;
  }

  private remove(toast: Toast): void {
    this.toasts = this.toasts.filter((other) => other !== toast);
    const { view } = toast;
    gsap.to(view, {
      x: this.exitX(view),
      alpha: 0,
      duration: TIME,
      ease: 'none',
      onComplete: () => view.destroy({ children: true }),
    });
    let y = 0;
    for (const other of this.toasts) {
      gsap.to(other.view, { y, duration: TIME, delay: TIME, overwrite: 'auto' });
      y += other.height;
    }
  }

  private slide(to: gsap.TweenVars): void {
    gsap.killTweensOf(this.containerBox);
    gsap.to(this.containerBox, { ...to, duration: TIME, ease: 'none' });
  }
}
