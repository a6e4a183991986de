import type { CommandContent } from '../../../../net/game/KingReceiveController.ts';
import type { Command } from '../../../../net/protocol/jsonBuilders.ts';
import { commandOf } from '../../../../net/protocol/jsonFrame.ts';

export interface MessageHandler {
  /** The content is unchecked: a handler reads all of it before it changes anything. */
  handleMessage(content: CommandContent): void;
}

/** Hands each message to the handler of its command. A message without a handler is dropped. */
export abstract class BaccaratMessageDispatcherBase {
  protected readonly listClasses = new Map<Command, new () => MessageHandler>();
  protected readonly listInstancedClasses = new Map<Command, MessageHandler>();

  handleMessage({ command, content }: { command: Command; content: CommandContent }): void {
    this.getClass(command)?.handleMessage(content);
  }

  playMove(move: CommandContent): void {
    this.handleMessage({ command: commandOf(move), content: move });
  }

  /** The one handler of a command, made at first use. */
  getClass(command: Command): MessageHandler | undefined {
    const Handler = this.listClasses.get(command);
    if (Handler && !this.listInstancedClasses.has(command)) this.listInstancedClasses.set(command, new Handler());
    return this.listInstancedClasses.get(command);
  }

  dispose(): void {
    this.listClasses.clear();
    this.listInstancedClasses.clear();
  }
}
