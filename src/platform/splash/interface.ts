/** The picture that the system shows while the app loads. */
export interface Splash {
  /** Keeps the picture up past the first frame, until `hide`. */
  hold(): void;
  hide(): void;
}
