import type { ReactNode } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { useThemeContext } from '@/contexts';

// What the five pictures have in common. They hold no words, and take their colours from the theme.

export function useInks() {
  const { colors, theme } = useThemeContext();
  const isDark = theme === 'dark';

  return {
    red: colors.tavorinRed,
    pink: colors.pink,
    blue: colors.tavorinBlue,
    green: colors.green100,
    amber: colors.neutral,
    sand: colors.yellow,
    slate: colors.gray1000,
    white: colors.alwaysWhite,
    shadow: colors.realBlack,
    paper: isDark ? colors.iconBackground : colors.alwaysWhite,
    faint: isDark ? colors.gray850 : colors.borderLight,
    strong: isDark ? colors.gray300 : colors.gray1000,
  };
}

export const pen = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

interface Spot {
  x: number;
  y: number;
}

interface Placed extends Spot {
  children?: ReactNode;
}

/** Draws its children with the point at `x` and `y` as their origin. */
export function At({ x, y, scale = 1, turn = 0, children }: Placed & { scale?: number; turn?: number }) {
  return <G transform={`translate(${x} ${y}) rotate(${turn}) scale(${scale})`}>{children}</G>;
}

/** A canvas of 360 by 320 with a tinted disc behind the subject. It fits itself into its parent. */
export function Scene({ tint, children }: { tint: string; children: ReactNode }) {
  const ink = useInks();

  return (
    <Svg aria-hidden width="100%" height="100%" viewBox="0 0 360 320">
      <Circle
        cx={180}
        cy={160}
        r={152}
        {...pen}
        stroke={tint}
        strokeOpacity={0.35}
        strokeWidth={1.5}
        strokeDasharray="1 8"
      />
      <Circle cx={180} cy={160} r={136} fill={tint} opacity={0.09} />
      <Circle cx={180} cy={160} r={100} fill={tint} opacity={0.08} />
      <Circle cx={112} cy={24} r={5} fill={ink.amber} />
      <Circle cx={326} cy={202} r={4} fill={tint} />
      {children}
    </Svg>
  );
}

export function Card({ width, height, radius = 14, fill, children, ...spot }: Placed & CardShape) {
  const ink = useInks();

  return (
    <At {...spot}>
      {[2, 4, 7].map((spread) => (
        <Rect
          key={spread}
          x={-spread / 2}
          y={spread / 2}
          width={width + spread}
          height={height + spread / 2}
          rx={radius + spread / 2}
          fill={ink.shadow}
          opacity={0.035}
        />
      ))}
      <Rect width={width} height={height} rx={radius} fill={fill ?? ink.paper} stroke={fill ?? ink.faint} />
      {children}
    </At>
  );
}

interface CardShape {
  width: number;
  height: number;
  radius?: number;
  fill?: string;
  turn?: number;
}

/** Stands for a line of text. */
export function Line({ x, y, width, color }: Spot & { width: number; color?: string }) {
  const ink = useInks();
  return <Rect x={x} y={y} width={width} height={6} rx={3} fill={color ?? ink.faint} />;
}

/** A coloured disc with its centre at `x` and `y`. `strokes` is a path on a grid of 24 by 24, drawn in white. */
export function Badge({ color, strokes, ...spot }: Spot & { color: string; strokes: string; scale?: number }) {
  const ink = useInks();

  return (
    <At {...spot}>
      <Circle r={28} fill={color} opacity={0.2} />
      <Circle r={22} fill={color} />
      <Path d={strokes} transform="translate(-12 -12)" {...pen} stroke={ink.white} strokeWidth={2.2} />
    </At>
  );
}

export function Sparkle({ color, ...spot }: Spot & { color: string; scale?: number }) {
  return (
    <At {...spot}>
      <Path d="M0-10Q1.5-1.5 10 0Q1.5 1.5 0 10Q-1.5 1.5-10 0Q-1.5-1.5 0-10z" fill={color} />
    </At>
  );
}

/** A head and shoulders in a disc of radius 30, with its centre at `x` and `y`. */
export function Portrait({
  color,
  hasLongHair,
  ...spot
}: Spot & { color: string; scale?: number; hasLongHair?: boolean }) {
  const ink = useInks();

  return (
    <At {...spot}>
      <Circle r={30} fill={color} opacity={0.22} />
      {hasLongHair && <Path d="M-14-7a14 15 0 0 1 28 0l2 19h-32z" fill={ink.slate} />}
      <Path d="M-21 21.4Q-18 10 0 10T21 21.4a30 30 0 0 1-42 0z" fill={color} />
      <Path d="M-7 10.5L0 22l7-11.5z" fill={ink.white} />
      <Path d="M-4 2h8v9l-4 4-4-4z" fill={ink.sand} />
      <Circle cy={-6} r={11} fill={ink.sand} />
      <Path d="M-11.5-5C-15-24 15-24 11.5-5Q8-9 5-12Q-3-7-11.5-5z" fill={ink.slate} />
    </At>
  );
}
