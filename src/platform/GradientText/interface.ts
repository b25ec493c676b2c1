export interface GradientTextProps {
  children: string;
  fontFamily: string;
  size: number;
  /** From left to right. */
  colors: readonly [string, string];
}
