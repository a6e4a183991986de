import { EventBoundary, updateRenderGroupTransforms } from 'pixi.js';
import type { Container } from 'pixi.js';
import type { WebSocket } from 'ws';
import { answer } from '../sandbox/gameServer/answer.ts';
import type { Body } from '../sandbox/gameServer/Game.ts';
import type { GamePlayer } from '../sandbox/gameServer/GamePlayer.ts';
import type { GameRoom } from '../sandbox/gameServer/GameRoom.ts';
import { AppInfo } from '../src/core/AppInfo.ts';
import { usePlatform } from '../src/platform/Platform.ts';
import type { Platform } from '../src/platform/Platform.ts';

/** A stand-in whose missing methods do nothing. */
export const silent = <T extends object>(members: Partial<T> = {}): T =>
  new Proxy(members, { get: (own, key) => (key in own ? own[key as keyof T] : () => undefined) }) as T;

/** A phone that offers nothing but mute sound players. */
export const useSilentPlatform = (): void =>
  usePlatform({ media: silent({ create: () => silent() }) } as unknown as Platform);

/** The server's end of a game socket. Its frames reach the app at once, and are lost while `isCutOff` is true. */
export function socketToApp(isCutOff: () => boolean): WebSocket {
  const send = (data: Buffer): void => {
    if (!isCutOff()) AppInfo.preLoader.kingReceiveController?.onMessage(new DataView(Uint8Array.from(data).buffer));
  };
  return { send } as unknown as WebSocket;
}

/** Gives the server of a game what its app has sent. Throws when it doesn't know that, or what the test has ordered. */
export function tellRoom(room: GameRoom, player: GamePlayer, content: Body): void {
  const { portal } = room;
  if (!answer(room, player, content)) portal.reportUnknown('frame', JSON.stringify(content));
  const [unknown] = portal.unknown.splice(0);
  if (unknown) throw new Error(unknown.what);
}

export const isShown = (node: Container): boolean => node.visible && (!node.parent || isShown(node.parent));

/** False when a container above the node has switched off the touches of its children. */
export const isReachable = ({ parent }: Container): boolean =>
  !parent || (!!parent.interactiveChildren && parent.eventMode !== 'none' && isReachable(parent));

/** Taps an object of a scene, or its child that listens, and throws when it is hidden or takes no touches. */
export function tapIn(scene: Container, label: string): void {
  const named = scene.getChildByLabel(label, true);
  const node = named?.mouseclick ? named : named?.children.find((child) => child.mouseclick);
  if (!node?.mouseclick || !node.interactive || !isShown(node)) throw new Error(`${label} can't be tapped`);
  node.mouseclick({ stopPropagation() {} } as never);
}

/** The buttons that a finger can reach in the middle. */
export function buttonsOn(stage: Container): Container[] {
  stage.enableRenderGroup();
  updateRenderGroupTransforms(stage.renderGroup, true);
  const boundary = new EventBoundary(stage);
  const takesTaps = (node: Container): boolean => !!node.mouseclick || node.listenerCount('pointertap') > 0;
  const buttons = stage.getChildrenByLabel(/./, true).filter(takesTaps);
  return buttons.filter((button) => {
    if (!isShown(button)) return false;
    const { x, y, width, height } = button.getBounds();
    const hit = boundary.hitTest(x + width / 2, y + height / 2);
    return hit === button || hit?.parent === button;
  });
}

/** The texts that can be read on an object, itself included. */
export function shownTexts(node: Container): string[] {
  if (!node.visible) return [];
  const { text } = node as { text?: unknown };
  return [...(typeof text === 'string' ? [text] : []), ...node.children.flatMap(shownTexts)];
}
