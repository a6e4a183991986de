import { Container3D } from '../../../../ui/space/Container3D.ts';
import { Sprite3D } from '../../../../ui/space/Sprite3D.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { game, isMobileLayout } from '../game.ts';
import { makeSprite, TablePart } from '../parts.ts';
import { BaccaratBetBoardMobile } from './BaccaratBetBoardMobile.ts';
import { BaccaratBetBoardWeb } from './BaccaratBetBoardWeb.ts';

const CARDS_IN_SHOE = 5;

/** The bet board in the layout for this device, the card box and the shoe. */
export class BaccaratBoard extends TablePart {
  readonly backgroundBoard = isMobileLayout() ? new BaccaratBetBoardMobile() : new BaccaratBetBoardWeb();

  private readonly _shoe = new Container3D().setPose({ x: 406, y: 240 });
  private _typeWin: string[] = [];

  constructor() {
    super();
    this.init();
  }

  init(): void {
    const { camera, cardManager } = game();
    const { atlas } = this.backgroundBoard;
    this.backgroundBoard.init();
    this.addChild(this.backgroundBoard, makeSprite(atlas, 'CardBox', { anchor: 0.5, x: 825, y: 215 }));

    camera.addChildAt(this._shoe, 0).addChild(new Sprite3D(texture(atlas, 'CardFake')));
    for (let i = 0; i < CARDS_IN_SHOE; i++) this._shoe.addChildAt(cardManager.getCardFake().setPose({ x: 5, y: i }), 1);
    cardManager.onFlipCardCompletedObservable.add(() => this.backgroundBoard.highLightTypeWin(this._typeWin));
  }

  updateDataTypeWin(result: string): void {
    this._typeWin = result.split(',');
  }

  override dispose(): void {
    this.backgroundBoard.dispose();
    this._shoe.destroy({ children: true });
    super.dispose();
  }
}
