/** The picture that the system shows while the app loads. */
export interface Splash {
  /** Keeps it up past the first frame, until `hide`. */
  hold(): void;
  hide(): void;
}
