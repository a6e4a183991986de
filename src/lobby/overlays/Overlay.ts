/** Something that lies over every screen and outlives them. */
export interface Overlay {
  /** Called when a game was left and all tweens were stopped; resets whatever was interrupted. */
  settle(): void;
}
