import { Container, Texture } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { HandResult } from '../../../../net/protocol/mono.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { outline } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { centredSprite, centredText } from '../../../shared/sceneParts.ts';
import { atlas } from '../atlases.ts';
import { centredMovie, lettering } from '../looks.ts';

const RESULT_TEXTS: Record<HandResult, string> = {
  [HandResult.Spin]: 'txtSpinOnBonusHand',
  [HandResult.Collect]: 'txtCollectOnBonusHand',
  [HandResult.Collectx2]: 'txtCollectX2OnBonusHand',
};

const ITEMS = {
  handLeft: 'handLeftNormal',
  handLeftActive: 'handLeftActive',
  handRight: 'handRightNormal',
  handRightActive: 'handRightActive',
};

const handStyle = (fontSize: number): TextStyleRecord => ({
  ...lettering('fontHanzel', fontSize, '#000000'),
  ...outline('#ffffff', 8),
});

/** One of the old man's hands: closed until it shows a result. */
export class MonoHandItem extends Container {
  private readonly _hand = this.addChild(centredSprite(Texture.EMPTY));
  private readonly _light = this.addChild(centredMovie(textures(atlas.hands, 'lightEffect'), 0.5));
  private readonly _prompt = this.addChild(centredText(messageText('txtChooseHand'), handStyle(60), 0, -160));
  private readonly _result = this.addChild(centredText('', handStyle(50)));

  constructor(
    private readonly _side: 'handLeft' | 'handRight',
    onTap: () => void,
  ) {
    super();
    this._hand.label = _side;
    this._hand.mouseclick = onTap;
    this.resetHand();
  }

  resetHand(): void {
    this._hand.texture = texture(atlas.hands, ITEMS[this._side]);
    this._light.visible = this._result.visible = false;
    this._light.gotoAndStop(0);
    this.enableHand(true);
  }

  enableHand(enabled: boolean): void {
    this._hand.interactButtonMode = this._prompt.visible = enabled;
  }

  showResult(result: HandResult): void {
    this._hand.texture = texture(atlas.hands, ITEMS[`${this._side}Active`]);
    this._light.visible = this._result.visible = true;
    this._light.gotoAndPlay(0);
    this._result.text = messageText(RESULT_TEXTS[result]);
  }
}
