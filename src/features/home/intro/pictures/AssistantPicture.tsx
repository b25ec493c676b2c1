import { Circle, Path, Rect } from 'react-native-svg';
import { Badge, Card, Line, pen, Scene, Sparkle, useInks } from './scene';

const MICROPHONE = 'M9 6a3 3 0 0 1 6 0v5a3 3 0 0 1-6 0zM5.5 11a6.5 6.5 0 0 0 13 0M12 18v3';
const LOUDNESS = [4, 12, 22, 10, 18, 26, 14, 6, 16, 8];
const WAVE = LOUDNESS.map((height, at) => `M${17 + at * 10} ${22 - height / 2}v${height}`).join('');

/** A spoken question on a phone, and the assistant's answer. */
export function AssistantPicture() {
  const ink = useInks();

  return (
    <Scene tint={ink.blue}>
      <Card x={112} y={26} width={136} height={268} radius={26} fill={ink.slate}>
        <Rect x={5} y={5} width={126} height={258} rx={21} fill={ink.paper} />
        <Rect x={50} y={12} width={36} height={8} rx={4} fill={ink.slate} />
        <Circle cx={68} cy={62} r={31} fill={ink.red} opacity={0.15} />
        <Circle cx={68} cy={62} r={24} fill={ink.red} />
        <Sparkle x={65} y={64} scale={1.3} color={ink.white} />
        <Sparkle x={78} y={52} scale={0.55} color={ink.white} />
      </Card>
      <Card x={178} y={128} width={124} height={44} radius={18} fill={ink.blue}>
        <Path d={WAVE} {...pen} stroke={ink.white} strokeWidth={4} />
      </Card>
      <Card x={48} y={182} width={156} height={62} radius={16}>
        <Rect x={11} y={11} width={40} height={40} rx={10} fill={ink.red} opacity={0.15} />
        <Path d="M21 30l10-9 10 9v11h-7v-7h-6v7h-7z" fill={ink.red} />
        <Line x={61} y={15} width={62} color={ink.strong} />
        <Line x={61} y={28} width={82} />
        <Line x={61} y={41} width={40} color={ink.green} />
      </Card>
      {[168, 180, 192].map((x, at) => (
        <Circle key={x} cx={x} cy={268} r={3.5} fill={ink.blue} opacity={1 - at * 0.3} />
      ))}
      <Badge x={284} y={244} color={ink.red} strokes={MICROPHONE} />
      <Sparkle x={70} y={104} scale={1.7} color={ink.blue} />
      <Sparkle x={48} y={134} scale={0.8} color={ink.red} />
      <Sparkle x={284} y={76} color={ink.amber} />
    </Scene>
  );
}
