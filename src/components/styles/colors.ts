const HEX = /^#([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})$/i;

function channelsOf(color: string): number[] {
  const digits = HEX.exec(color)?.[1];
  if (digits) {
    const full = digits.length > 4 ? digits : digits.replace(/./g, '$&$&');
    return [0, 2, 4].map((at) => Number.parseInt(full.slice(at, at + 2), 16));
  }
  const numbers = color.startsWith('rgb') ? (color.match(/[\d.]+/g) ?? []) : [];
  return numbers.length >= 3 ? numbers.slice(0, 3).map(Number) : [0, 0, 0];
}

/** Returns a hex or rgb colour with another opacity (0 to 1). A colour name counts as black. */
export function withOpacity(color: string, opacity: number): string {
  return `rgba(${channelsOf(color).join(',')},${opacity})`;
}

interface Shadow {
  opacity: number;
  radius: number;
  /** How far the shadow is moved down. */
  offset?: number;
}

/** Returns a shadow style that looks the same on iOS and Android. */
export function dropShadow(color: string, { opacity, radius, offset = 0 }: Shadow) {
  // `radius` is meant like React Native's `shadowRadius`. A box shadow needs twice that blur to look as soft.
  return { boxShadow: `0 ${offset}px ${radius * 2}px ${withOpacity(color, opacity)}` };
}

/** Returns a mix of two colours as "#rrggbb". `fraction` runs from 0, the first colour, to 1, the second. */
export function blendColors(from: string, to: string, fraction: number): string {
  const target = channelsOf(to);
  const channels = channelsOf(from).map((start, i) => Math.round(start + ((target[i] ?? start) - start) * fraction));
  return `#${channels.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
}
