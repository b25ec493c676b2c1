export interface CameraError {
  message: string;
  code?: string;
  /** What the system itself reported, in words. */
  cause?: string;
}

/** The back camera's picture, which fills its parent and zooms by a pinch. It runs while mounted, and needs the permission. */
export interface QrScannerProps {
  /** Called again and again while a code is in view. Of several, only the first is reported. */
  onCode(text: string): void;
  onError(error: CameraError): void;
}
