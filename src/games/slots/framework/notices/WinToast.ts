import type { Container } from 'pixi.js';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { ToastChat } from '../../../../ui/chat/ToastChat.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';

const longestName = 7;

/** Shows other players' wins as toasts while their list is folded away. */
export class WinToast extends ToastChat {
  override generalStyleContent: TextStyleRecord = {
    fontFamily: 'Arial',
    fontSize: 13,
    fontWeight: 'bold',
    fill: 0xffffff,
    wordWrap: true,
    wordWrapWidth: 150,
  };

  protected override makeLine(nickName: string, message: string): Container {
    return this.makePlate(`${StringUtils.splitTextLong(nickName, longestName)} `, message);
  }

  protected override exitX(view: Container): number {
    return view.x + view.width + 100;
  }
}
