import { Circle, Ellipse, Path, Rect } from 'react-native-svg';
import { At, Badge, Card, Line, pen, Scene, Sparkle, useInks } from './scene';

const RISING = 'M3 17l6-6 4 4 8-8M15 7h6v6';
const BARS = [16, 26, 21, 36, 48];

/** A map coloured by price, the user's place on it, and the area's figures. */
export function MarketPicture() {
  const ink = useInks();
  const regions = [
    ['M10 10h62l-8 52-54 12z', ink.green],
    ['M72 10h84l10 40-48 26-54-14z', ink.sand],
    ['M156 10h74v62l-64-22z', ink.green],
    ['M10 74l54-12 20 48-18 40H10z', ink.blue],
    ['M64 62l54 14 48-26 8 56-46 18-44-14z', ink.pink],
    ['M166 50l64 22v78h-44l-12-44z', ink.amber],
    ['M84 110l44 14 46-18 12 44H66z', ink.sand],
  ];

  return (
    <Scene tint={ink.green}>
      <Card x={44} y={112} width={240} height={160} turn={-5}>
        {regions.map(([outline, color]) => (
          <Path key={outline} d={outline} {...pen} fill={color} fillOpacity={0.75} stroke={ink.paper} strokeWidth={5} />
        ))}
      </Card>
      <At x={170} y={198}>
        <Ellipse rx={26} ry={10} fill={ink.red} opacity={0.25} />
        <Ellipse rx={11} ry={4.5} fill={ink.red} opacity={0.5} />
        <Path d="M0 0C-14-22-34-42-34-66a34 34 0 0 1 68 0C34-42 14-22 0 0z" fill={ink.red} />
        <Circle cy={-66} r={14} fill={ink.white} />
      </At>
      <Card x={222} y={44} width={112} height={98}>
        <Line x={14} y={14} width={42} color={ink.strong} />
        <Line x={14} y={26} width={26} />
        {BARS.map((height, at) => (
          <Rect
            key={height}
            x={14 + at * 18}
            y={85 - height}
            width={12}
            height={height}
            rx={4}
            fill={ink.blue}
            opacity={0.4 + at * 0.15}
          />
        ))}
      </Card>
      <Badge x={288} y={252} color={ink.green} strokes={RISING} />
      <Sparkle x={84} y={74} scale={1.3} color={ink.green} />
    </Scene>
  );
}
