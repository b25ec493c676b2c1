import { Path, Rect } from 'react-native-svg';
import { At, Badge, Card, Line, Portrait, Scene, Sparkle, useInks } from './scene';

const TICK = 'M5 12.5l5 5 9-10';
const KEY = 'M3 16a4.5 4.5 0 1 0 9 0a4.5 4.5 0 1 0-9 0M11 12.5L20 4M17 7l3 3';
const STAR = 'M0-8l2.4 5 5.5.8-4 3.9 1 5.5L0 4.6l-4.9 2.6 1-5.5-4-3.9 5.5-.8z';

/** Three agents' cards, the best rated in front. */
export function AgentsPicture() {
  const ink = useInks();

  return (
    <Scene tint={ink.amber}>
      <RunnerUp x={26} y={108} turn={-9} color={ink.blue} />
      <RunnerUp x={232} y={92} turn={9} color={ink.green} />
      <Card x={110} y={58} width={140} height={204} radius={18}>
        <Portrait x={70} y={58} scale={1.35} color={ink.red} hasLongHair />
        <Line x={34} y={111} width={72} color={ink.strong} />
        <Line x={46} y={124} width={48} />
        <Stars x={70} y={147} scale={1} />
        <Rect x={22} y={166} width={96} height={24} rx={12} fill={ink.red} />
        <Line x={50} y={175} width={40} color={ink.white} />
      </Card>
      <Badge x={244} y={64} scale={0.85} color={ink.blue} strokes={TICK} />
      <Badge x={92} y={266} color={ink.amber} strokes={KEY} />
      <Sparkle x={76} y={66} color={ink.red} />
      <Sparkle x={276} y={272} scale={1.2} color={ink.amber} />
    </Scene>
  );
}

function RunnerUp({ color, ...place }: { x: number; y: number; turn: number; color: string }) {
  return (
    <Card {...place} width={104} height={140}>
      <Portrait x={52} y={44} color={color} />
      <Line x={26} y={86} width={52} />
      <Line x={35} y={98} width={34} />
      <Stars x={52} y={120} scale={0.7} />
    </Card>
  );
}

function Stars(place: { x: number; y: number; scale: number }) {
  const ink = useInks();

  return (
    <At {...place}>
      {[-40, -20, 0, 20, 40].map((x) => (
        <Path key={x} d={STAR} transform={`translate(${x} 0)`} fill={ink.amber} />
      ))}
    </At>
  );
}
