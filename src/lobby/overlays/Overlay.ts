/** Something that lies over every screen and outlives them. */
export interface Overlay {
  /** A game was left and all tweens were stopped: gets back into order whatever was half-way. */
  settle(): void;
}
