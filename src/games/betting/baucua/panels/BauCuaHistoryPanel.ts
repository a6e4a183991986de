import { gsap } from 'gsap';
import { Container, Sprite, Texture } from 'pixi.js';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { DICE } from '../../../../rules/betting/baucua.ts';
import type { Dice } from '../../../../rules/betting/baucua.ts';
import { drawnPlate } from '../../../../ui/drawnTexture.ts';
import { makeOverlay } from '../../framework/makeOverlay.ts';
import { animalPicture, makeButton, picture, playClick } from '../game.ts';

const ROWS = 11;
const PITCH = 60;
const MARGIN = 15;
const plate = drawnPlate(194, 670, { fill: '#091815', edge: '#a4cd49', radius: 10 });

/** The three dice of one round. */
export class BauCuaHistoryItem extends Container {
  static readonly BACKGROUND = { texture: Texture.WHITE, tint: 0xfeffdb, width: 55, height: 55, y: -8 };

  private readonly _icons = Array.from({ length: DICE }, (_, index) => {
    const x = PITCH * index + MARGIN;
    this.addChild(new Sprite({ ...BauCuaHistoryItem.BACKGROUND, x }));
    return this.addChild(new Sprite({ x, scale: 0.4 }));
  });

  updateData(dice: Dice = []): void {
    this.alpha = 1;
    dice.forEach((face, index) => (this._icons[index]!.texture = animalPicture(face)));
  }
}

/** The last results, newest first. While it is closed only the top row shows. */
export class BauCuaHistoryPanel extends GameCompo {
  static readonly FROM_POS = { x: 1080, y: 635 };
  static readonly TO_POS = { x: 1080, y: 45 };

  readonly listItem: BauCuaHistoryItem[] = [];
  private readonly _panel = new Container(BauCuaHistoryPanel.FROM_POS);
  private readonly _overlay = makeOverlay('historyOverlay', () => this._slide(false));
  private readonly _button = makeButton(picture('BtnHistoryUp'), 'btnHistoryPanel', 152, -47, () =>
    this._slide(!this.isShow),
  );
  private _shift?: gsap.core.Tween;

  get isShow(): boolean {
    return this._overlay.visible;
  }

  protected build(): void {
    const background = new Sprite({ texture: plate(), eventMode: 'static' });
    this._button.useTween = this._button.useTweenDown = false;
    this._panel.addChild(background, this._button);
    this.addChild(this._overlay, this._panel);
    for (let index = 0; index < ROWS; index++) {
      const row = this._panel.addChild(Object.assign(new BauCuaHistoryItem(), { alpha: 0.05 }));
      row.y = PITCH * index + MARGIN;
      this.listItem.push(row);
    }
    this._showRows();
  }

  parseDataHistory([newest]: readonly Dice[]): void {
    this._shift?.progress(1);
    this._shift = this.keep(
      gsap.to([...this.listItem], {
        y: `+=${PITCH}`,
        duration: 0.4,
        ease: 'expo.out',
        onComplete: () => this._recycleLastRow(newest),
      }),
    );
  }

  private _recycleLastRow(dice?: Dice): void {
    const row = this.listItem.pop()!;
    row.y = MARGIN;
    row.updateData(dice);
    this.listItem.unshift(row);
    this._showRows();
  }

  /** The screen's edge would cut the second one of a closed panel. */
  private _showRows(): void {
    this.listItem.forEach((row, index) => (row.visible = this.isShow || index === 0));
  }

  private _slide(opens: boolean): void {
    const { y } = opens ? BauCuaHistoryPanel.TO_POS : BauCuaHistoryPanel.FROM_POS;
    playClick();
    this._overlay.visible = opens;
    this._showRows();
    this._button.texture = picture(opens ? 'BtnHistoryDown' : 'BtnHistoryUp');
    gsap.to(this._panel, { y, duration: 0.2, ease: 'none', overwrite: true });
  }
}
