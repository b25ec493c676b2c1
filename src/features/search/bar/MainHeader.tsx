import { Header, type HeaderProps } from '@/components';
import { useMapContext } from '@/contexts';
import { Search } from './Search';

/** The header of the tabs and of the full-screen map, with the search bar in its folding strip. */
export function MainHeader(props: Omit<HeaderProps, 'searchBar'>) {
  const { showSplitScreenMap } = useMapContext();

  return (
    <Header
      {...props}
      isSplitScreen={props.isSplitScreen ?? showSplitScreenMap}
      searchBar={<Search isMap={props.isMap} />}
    />
  );
}
