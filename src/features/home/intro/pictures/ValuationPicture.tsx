import { Circle, Path, Rect } from 'react-native-svg';
import { At, Badge, Card, Line, pen, Scene, Sparkle, useInks } from './scene';

const BELL = 'M5 17h14l-2-3v-4a5 5 0 0 0-10 0v4zM10.5 20.5h3';
const CURVE = 'M14 76l22-12 18 5 22-18 16 4 20-19';

/** A house, its rising value and the bell that tells of it. */
export function ValuationPicture() {
  const ink = useInks();

  return (
    <Scene tint={ink.red}>
      <Card x={88} y={160} width={140} height={104} radius={4}>
        <Rect x={16} y={-62} width={18} height={44} rx={3} fill={ink.slate} />
        <Path d="M0 6L70-58 140 6z" fill={ink.paper} />
        <Path d="M-12 10L70-62 152 10" {...pen} stroke={ink.red} strokeWidth={16} />
        <Circle cx={70} cy={-8} r={12} fill={ink.blue} />
        <Path d="M70-20V4M58-8h24" stroke={ink.paper} strokeWidth={2.5} />
        <Path d="M20 104V54a17 17 0 0 1 34 0v50z" fill={ink.red} />
        <Circle cx={46} cy={74} r={2.5} fill={ink.white} />
        <Rect x={74} y={36} width={48} height={38} rx={5} fill={ink.blue} />
        <Path d="M98 36v38M74 55h48" stroke={ink.paper} strokeWidth={3} />
        <Line x={70} y={76} width={56} />
      </Card>
      <Tree x={272} scale={1} />
      <Tree x={62} scale={0.65} />
      <Path d="M42 265h262M124 279h52M190 279h22" {...pen} stroke={ink.faint} strokeWidth={5} />
      <Card x={208} y={40} width={126} height={94}>
        <Line x={14} y={14} width={46} color={ink.strong} />
        <Line x={14} y={26} width={28} />
        <Path d={`${CURVE}v46H14z`} fill={ink.green} opacity={0.18} />
        <Path d={CURVE} {...pen} stroke={ink.green} strokeWidth={3.5} />
        <Circle cx={112} cy={36} r={5} fill={ink.paper} stroke={ink.green} strokeWidth={3} />
      </Card>
      <Badge x={62} y={92} color={ink.amber} strokes={BELL} />
      <Sparkle x={170} y={54} color={ink.red} />
    </Scene>
  );
}

function Tree({ x, scale }: { x: number; scale: number }) {
  const ink = useInks();

  return (
    <At x={x} y={264} scale={scale}>
      <Rect x={-23} y={-96} width={46} height={72} rx={23} fill={ink.green} />
      <Path d="M0 0v-64M0-38l11-11M0-48l-9-9" {...pen} stroke={ink.slate} strokeWidth={4} />
    </At>
  );
}
