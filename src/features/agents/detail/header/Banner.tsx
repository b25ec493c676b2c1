import Svg, { Path, Rect } from 'react-native-svg';
import { useThemeContext } from '@/contexts';

const HEIGHT = 50;
const STREET = 'h14v-16h20v-12h18v20h10v-10l13-10 13 10v18h8v-36h22v14h14v22h10v-20h24v8h12v12h6v-14l10-8 10 8v14h6';
/** The outline of the houses. The street is repeated often enough to fill a tablet's width. */
const SKYLINE = `M0 44${STREET.repeat(8)}V${HEIGHT}H0z`;

/** A row of houses that continues the top bar into the page. */
export function Banner() {
  const { colors } = useThemeContext();

  return (
    <Svg aria-hidden width="100%" height={HEIGHT}>
      <Rect width="100%" height={HEIGHT} fill={colors.tavorinRed} />
      <Path d={SKYLINE} fill={colors.realBlack} opacity={0.14} />
    </Svg>
  );
}
