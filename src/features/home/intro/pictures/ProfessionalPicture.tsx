import { Circle, Path, Rect } from 'react-native-svg';
import { Badge, Card, Line, Portrait, pen, Scene, Sparkle, useInks } from './scene';

const BRIEFCASE = 'M3.5 8h17v12h-17zM9 8V4.5h6V8M3.5 13.5h17';
const CURVE = 'M100 74l18-16 16 8 20-22 14 6 22-24';
const DAYS = Array.from({ length: 12 }, (_, day) => day);
const BOOKED_DAY = 6;

/** A professional's desk: the market on a laptop, a calendar and a customer. */
export function ProfessionalPicture() {
  const ink = useInks();
  const shares = [
    ['M48 22a28 28 0 0 1 9.6 54.3', ink.red],
    ['M43.1 77.6A28 28 0 0 1 20.4 45.1', ink.blue],
    ['M26.6 32a28 28 0 0 1 7.4-6.2', ink.amber],
  ];

  return (
    <Scene tint={ink.red}>
      <Card x={70} y={92} width={220} height={144} radius={12} fill={ink.slate} />
      <Card x={76} y={98} width={208} height={130} radius={7}>
        {shares.map(([arc, color]) => (
          <Path key={arc} d={arc} {...pen} stroke={color} strokeWidth={11} />
        ))}
        <Path d={`${CURVE}v60h-90z`} fill={ink.green} opacity={0.18} />
        <Path d={CURVE} {...pen} stroke={ink.green} strokeWidth={3.5} />
        <Line x={16} y={98} width={58} color={ink.strong} />
        <Line x={16} y={110} width={38} />
        <Line x={100} y={98} width={90} />
      </Card>
      <Path d="M48 234h264a14 14 0 0 1-14 14H62a14 14 0 0 1-14-14z" fill={ink.faint} />
      <Rect x={158} y={234} width={44} height={5} rx={2.5} fill={ink.slate} opacity={0.4} />
      <Card x={246} y={32} width={82} height={80} radius={12} turn={7}>
        <Path d="M0 22V12A12 12 0 0 1 12 0h58a12 12 0 0 1 12 12v10z" fill={ink.red} />
        <Path d="M22-4v11M60-4v11" {...pen} stroke={ink.strong} strokeWidth={4} />
        {DAYS.map((day) => (
          <Circle
            key={day}
            cx={17 + (day % 4) * 16}
            cy={36 + Math.floor(day / 4) * 15}
            r={4.5}
            fill={day === BOOKED_DAY ? ink.blue : ink.faint}
          />
        ))}
      </Card>
      <Card x={186} y={216} width={136} height={56}>
        <Portrait x={29} y={28} scale={0.62} color={ink.blue} />
        <Line x={57} y={18} width={62} color={ink.strong} />
        <Line x={57} y={32} width={38} color={ink.green} />
      </Card>
      <Badge x={62} y={84} color={ink.blue} strokes={BRIEFCASE} />
      <Sparkle x={176} y={58} scale={1.2} color={ink.amber} />
      <Sparkle x={116} y={274} color={ink.red} />
    </Scene>
  );
}
