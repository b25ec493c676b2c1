import type { GradientTextProps } from './interface';

/** A browser has no masked view, but can clip a background to its text. */
export function GradientText({ children, fontFamily, size, colors }: GradientTextProps) {
  const backgroundImage = `linear-gradient(to right, ${colors.join(', ')})`;

  return (
    <span style={{ fontFamily, fontSize: size, color: 'transparent', backgroundImage, backgroundClip: 'text' }}>
      {children}
    </span>
  );
}
