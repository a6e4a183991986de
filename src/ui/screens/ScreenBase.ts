import { BuiltCompo } from '../widgets/BuiltCompo.ts';

/** A view that fills the stage. The screen controller shows one at a time and tells it of resizes and the player's data. */
export class ScreenBase extends BuiltCompo {}
