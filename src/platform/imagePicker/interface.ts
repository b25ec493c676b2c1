export interface ImageRequest {
  source: 'library' | 'camera';
  /** The longer side is scaled down to this many pixels. */
  maxSize: number;
  /** The user crops the picture to a square. */
  cropping?: boolean;
}

export interface PickedImage {
  /** An address that an image view can show. */
  path: string;
  /** Base64, without a prefix. */
  data: string;
  mime: string;
  /** Empty if the system gives no name. */
  filename: string;
  /** In bytes. */
  size: number;
}

export interface ImagePicker {
  /** Null when the user cancels. Rejects when the camera is refused. */
  pick(request: ImageRequest): Promise<PickedImage | null>;
}
