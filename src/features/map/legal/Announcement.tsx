import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnimatedTabBar, Sheet } from '@/components';
import { useLanguageContext, useMapContext, useThemeContext } from '@/contexts';
import type { Coordinate } from '@/core/geometry';
import { system } from '@/platform/system';
import { LegalQueryFlatList } from './LegalQueryFlatList';
import { ALL_NOTICES, legalQueryTabList, type NoticeKind } from './notices';

const SNAP_POINTS = [40, 60];

/** The legal notices near the map's point. They are read anew at each opening and for each new point. */
export function Announcement({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { colors } = useThemeContext();
  const { t, labels } = useLanguageContext();
  const point = useMapContext().point?.coordinate;
  const { bottom } = useSafeAreaInsets();
  const [kind, setKind] = useState<NoticeKind>(ALL_NOTICES);

  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      label={labels.legalNotices}
      snapPoints={SNAP_POINTS}
      contentStyle={{ paddingBottom: 16 + (system.isAndroid ? bottom : 0) }}
      header={
        <AnimatedTabBar
          list={legalQueryTabList(t)}
          searchType={{ value: kind }}
          setSearchType={({ value }) => setKind(value)}
          lineColor={colors.tavorinRed}
          showEdgeFade={false}
        />
      }
    >
      <VisitedLists key={`${point?.latitude},${point?.longitude}`} point={point} kind={kind} />
    </Sheet>
  );
}

/** A tab's notices are requested when the tab is first chosen, and then kept. */
function VisitedLists({ point, kind }: { point: Coordinate | undefined; kind: NoticeKind }) {
  const [visited, setVisited] = useState([kind]);
  if (!visited.includes(kind)) setVisited([...visited, kind]);

  return visited.map((each) => <LegalQueryFlatList key={each} point={point} kind={each} isShown={each === kind} />);
}
