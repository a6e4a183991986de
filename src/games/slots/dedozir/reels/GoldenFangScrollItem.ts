import { textures } from '../../../../net/resources/Atlases.ts';
import type { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { hideMovie, makeMovie, startMovie } from '../../lineb/motion.ts';
import { LineBCellBase } from '../../lineb/reels/LineBCellBase.ts';
import { DRAGON } from '../../lineb/symbols.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';

const WILD_TURN_SPEED = 0.5;

/** One symbol of a reel. Every symbol wins with its own movie, inside a border. */
export class GoldenFangScrollItem extends LineBCellBase {
  protected readonly atlas = atlas.itemSpin;
  protected override readonly speed = 0.2;
  protected override readonly rollingSuffix = 'Spinning';

  private _border!: MovieClip;
  private _isTurningWild = false;

  protected override build(): void {
    super.build();
    this._border = this.addChild(
      makeMovie(textures(atlas.effect, 'borderItemWin'), { speed: 1 / 6, y: 3, loop: true, visible: false }),
    );
  }

  /** A wild has no border, but a cry in the first round of the wins. */
  override playEffect(seconds: number): void {
    this._endWildTurn();
    if (this.type !== DRAGON) startMovie(this._border);
    else if (!game().gameBoard.playedSoundLineWin) game().soundController.cue('playWinDragon');
    super.playEffect(seconds);
  }

  /** A hero turns wild. It counts as a wild at once. */
  playMovieInFreeSpin(): void {
    this.type = DRAGON;
    this._isTurningWild = true;
    this.showPictures(textures(this.atlas, 'effectWild'));
    this.itemIcon.animationSpeed = WILD_TURN_SPEED;
    this.playMovie();
  }

  override stopEffect(): void {
    this._endWildTurn();
    hideMovie(this._border);
    super.stopEffect();
  }

  protected override onMovieEnd(): void {
    this._endWildTurn();
    hideMovie(this._border);
    super.onMovieEnd();
  }

  private _endWildTurn(): void {
    if (this._isTurningWild) this.changeIcon(DRAGON);
    this._isTurningWild = false;
  }
}
