export interface RecognitionError {
  /** "denied": a permission is missing. "unavailable": the device has no recogniser. "noMatch": nothing was heard. */
  code: 'denied' | 'unavailable' | 'noMatch' | 'other';
  message: string;
}

export interface RecognitionListener {
  /** Ends the recognition. Nothing is reported afterwards. */
  signal: AbortSignal;
  /** The microphone is open. */
  onStart(): void;
  /** Receives everything said so far. `texts` are the recogniser's guesses, the most likely first. */
  onResults(texts: string[]): void;
  /** The recogniser has stopped by itself, for instance after a pause in the speech. */
  onEnd(): void;
  onError(error: RecognitionError): void;
}

export interface SpeechRecognition {
  /**
   * Listens in a language such as "tr-TR". iOS asks for its permissions here; on Android ask for "microphone" first.
   */
  start(language: string, listener: RecognitionListener): Promise<void>;
}
