// MPEG-1 layer III, mono, 32 kbit/s at 32 kHz: a frame of 144 bytes lasts 36 ms.
const FRAME_HEADER = '11111111111110110001100011000000';
const FRAME_BYTES = 144;
const FRAMES_PER_NOTE = 5;
const LOUDNESS = 192;

const bits = (value: number, width: number) => value.toString(2).padStart(width, '0');

/** One frequency line, 111 Hz for each step of the pitch; pitch 0 is a rest. That needs no encoder. */
function frame(pitch: number): Buffer {
  // In the second table of small values, "1111" is four silent lines, and "0111" with a sign one that sounds and three silent.
  const lines = pitch ? `${'1111'.repeat(pitch)}01110` : '';
  const granule = `${bits(lines.length, 12)}${bits(0, 9)}${bits(LOUDNESS, 8)}${bits(1, 30)}`;
  const whole = `${FRAME_HEADER}${bits(0, 18)}${granule}${granule}${lines}${lines}`.padEnd(FRAME_BYTES * 8, '0');
  return Buffer.from(whole.match(/.{8}/g)?.map((byte) => Number.parseInt(byte, 2)) ?? []);
}

/** An MP3 file of short notes with a rest after each. */
export function melody(pitches: number[]): Buffer {
  return Buffer.concat(pitches.flatMap((pitch) => [...Array<Buffer>(FRAMES_PER_NOTE).fill(frame(pitch)), frame(0)]));
}
