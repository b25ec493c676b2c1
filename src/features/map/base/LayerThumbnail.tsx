import Svg, { Path, Rect } from 'react-native-svg';

const looks = {
  'standart-light': { ground: '#EFEDE6', green: '#C4E3BD', water: '#A5D3F2', street: '#FFFFFF', highway: '#F6CF65' },
  'standart-dark': { ground: '#2B3038', green: '#24403A', water: '#14273D', street: '#4A535F', highway: '#8A7748' },
  hybrid: { ground: '#7C7A5C', green: '#3E5C33', water: '#1D4258', street: '#B9B6A5', highway: '#E3C56B' },
};

/** One invented stretch of coast, in the colours of a map type. */
export function LayerThumbnail({ look }: { look: keyof typeof looks }) {
  const { ground, green, water, street, highway } = looks[look];

  return (
    <Svg width="100%" height="100%" viewBox="0 0 160 100" preserveAspectRatio="xMidYMid slice" aria-hidden>
      <Rect width={160} height={100} fill={ground} />
      <Path d="M12 6h38l-4 26H8zM66 56l30-6 4 22-30 8zM108 0h52v18l-48 8z" fill={green} />
      <Path
        d="M0 38l160-14M0 76l110-18M56 0l-10 100M102 0l6 84M22 36l-4 64M78 0l-4 32"
        stroke={street}
        strokeWidth={3}
      />
      <Path d="M160 36c-30 6-44 26-46 40s-14 20-26 24h72z" fill={water} />
      <Path d="M0 56c40 4 70-8 96-20s40-26 44-36" stroke={highway} strokeWidth={5} fill="none" />
    </Svg>
  );
}
