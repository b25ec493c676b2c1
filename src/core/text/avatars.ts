/** Two initials, or "UN" for someone without a name. */
export function getLetters({ Name, Surname }: { Name?: string | null; Surname?: string | null }): string {
  // By code point, so that a name that begins with an emoji does not show half of it.
  const [name, surname] = [[...(Name ?? '')], [...(Surname ?? '')]];
  const letters = Name && Surname ? [name[0], surname[0]] : [...name, ...surname].slice(0, 2);
  return letters.join('').toUpperCase() || 'UN';
}

/** The same text always gets the same hue. Saturation and lightness are in percent. */
export function stringToColor(
  text: string | null | undefined,
  saturation: number,
  lightness: number,
  alpha = 1,
): string {
  const hash = (text ?? '').split('').reduce((sum, unit) => (Math.imul(sum, 31) + unit.charCodeAt(0)) | 0, 0);
  return `hsla(${hash % 360}, ${saturation}%, ${lightness}%, ${alpha})`;
}
