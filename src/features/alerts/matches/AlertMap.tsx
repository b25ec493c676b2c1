import { Layout } from '@/components';
import { listingMarkers } from '@/core/domain/listings';
import { useScreenParams } from '@/core/navigation';
import { VisualMaps } from '@/features/map';

/** The matches that `AlertDetail` showed, as markers on a map. */
export function AlertMap() {
  const { listings, name } = useScreenParams('AlertMap');
  const markers = listingMarkers(listings);

  return (
    <Layout header={{ left: 'back', title: name }}>
      <VisualMaps markers={[{ group: 'comparable', markers }]} />
    </Layout>
  );
}
