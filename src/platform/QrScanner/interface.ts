export interface CameraError {
  message: string;
  code?: string;
  /** The system's own error message. */
  cause?: string;
}

/**
 * The back camera's picture, which fills its parent and zooms by a pinch. The camera runs while this is mounted, and
 * needs the permission "camera".
 */
export interface QrScannerProps {
  /** Called again and again while a code is in view. If there are several codes, Android reports only the first. */
  onCode(text: string): void;
  onError(error: CameraError): void;
}
