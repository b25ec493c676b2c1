export interface Base64 {
  encode(bytes: Uint8Array): string;
  decode(text: string): Uint8Array;
}
