// Must come before the mixins: it defines the `on…` properties that they replace.
import 'pixi.js/events';
import { Container, extensions } from 'pixi.js';
import type { ContainerChild, DestroyOptions } from 'pixi.js';
import { stopTweensOf } from '../../core/tweens.ts';
import { dragMixin } from './drag.ts';
import type { DragMembers } from './drag.ts';
import { installNineSliceMargins } from './nineSlice.ts';
import { placementMixin } from './placement.ts';
import type { PlacementMembers } from './placement.ts';
import { pointerMixin } from './pointer.ts';
import type { PointerMembers } from './pointer.ts';
import { installTextExtensions } from './text.ts';

export { stopTweensOf };

type DisplayMembers = PointerMembers & DragMembers & PlacementMembers;

declare global {
  namespace PixiMixins {
    // eslint-disable-next-line typescript/no-empty-object-type, no-unused-vars
    interface Container<C extends ContainerChild = ContainerChild> extends DisplayMembers {}
  }
}

/** A tween that still writes to a destroyed node would throw in the ticker and freeze the picture. */
function killTweens(node: Container): void {
  // Reads the fields, because the accessors would allocate the points.
  for (const target of [node, node._position, node._scale, node._pivot, node._skew]) stopTweensOf(target);
}

// oxlint-disable-next-line typescript/unbound-method -- called with its node below
const destroyNode = Container.prototype.destroy;

const lifeMixin: object & ThisType<Container> = {
  destroy(options?: DestroyOptions) {
    if (!this.destroyed) killTweens(this);
    destroyNode.call(this, options);
  },
};

extensions.mixin(Container, pointerMixin, dragMixin, placementMixin, lifeMixin);
installTextExtensions();
installNineSliceMargins();
