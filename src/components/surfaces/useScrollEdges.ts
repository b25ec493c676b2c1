import { useRef, useState } from 'react';
import type { ScrollViewProps } from 'react-native';

/** How close to an end the scroll position must be to count as being there. */
const TOLERANCE = 5;

type ScrollProps = Required<
  Pick<ScrollViewProps, 'onLayout' | 'onContentSizeChange' | 'onScroll' | 'scrollEventThrottle'>
>;

/** Tells on which sides a horizontal scroll view hides content. Spread `scrollProps` on the scroll view. */
export function useScrollEdges() {
  const metrics = useRef({ visible: 0, content: 0, offset: 0 });
  const [hidesLeft, setHidesLeft] = useState(false);
  const [hidesRight, setHidesRight] = useState(false);

  function update(change: Partial<typeof metrics.current>) {
    const { visible, content, offset } = Object.assign(metrics.current, change);
    const isScrollable = visible > 0 && content > visible;
    setHidesLeft(isScrollable && offset > TOLERANCE);
    setHidesRight(isScrollable && offset + visible < content - TOLERANCE);
  }

  const scrollProps: ScrollProps = {
    onLayout: ({ nativeEvent }) => update({ visible: nativeEvent.layout.width }),
    onContentSizeChange: (content) => update({ content }),
    onScroll: ({ nativeEvent }) => update({ offset: nativeEvent.contentOffset.x }),
    scrollEventThrottle: 16,
  };

  return { hidesLeft, hidesRight, scrollProps };
}
