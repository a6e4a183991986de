import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { uploadTextures } from '../../../../net/resources/Picture.ts';
import { platform } from '../../../../platform/Platform.ts';
import { ScreenBase } from '../../../../ui/screens/ScreenBase.ts';
import { loadAtlas } from '../resources.ts';
import { TienLenGameMovie } from './TienLenGameMovie.ts';

/** Hosts the table scene, from the first table until the card game is left. */
export class TienLenGameScreen extends ScreenBase {
  readonly game = this.addChild(new TienLenGameMovie());

  /** A copy: leaving the game frees these atlases, so the next visit needs the whole list again. */
  private readonly _atlasesToLoad = [...(PreLoaderConfig.ResourceGameLoadByList?.AtlasEffect ?? [])];
  private _isLoading = false;

  override show(): void {
    super.show();
    this.game.displayController.sendPing();
    void this.loadAtlas();
  }

  /** Loads the effects one after another while the table is shown. The phone app brings them along. */
  async loadAtlas(): Promise<void> {
    if (this._isLoading || !platform.isBrowser) return;
    this._isLoading = true;
    while (this.visible && !this.destroyed && this._atlasesToLoad.length > 0) {
      await uploadTextures([await loadAtlas(this._atlasesToLoad.shift()!)]);
    }
    this._isLoading = false;
  }

  reset(): void {
    this.game.reset();
  }

  backScreen(): void {
    this.game.backScreen();
  }

  override dispose(): void {
    this.game.dispose();
    this.destroy({ children: true });
  }
}
