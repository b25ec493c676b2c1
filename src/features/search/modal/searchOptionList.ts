import type { ComponentType } from 'react';
import type { SearchType } from '@/contexts';
import type { BreadcrumbRecord } from '@/core/geometry';
import type { SelectOption } from '@/core/options';
import { Countries } from '@/core/reference';
import type { LanguageFile, TextKey } from '@/locales';
import { Address } from '../address/Address';
import { Uavt } from '../addressCode/Uavt';
import { City } from '../city/City';
import { Coordinate } from '../coordinate/Coordinate';
import { InvestNo } from '../listing/InvestNo';
import { Peer } from '../listing/Peer';
import { Parcel } from '../parcel/Parcel';

export interface SearchOption extends SelectOption<SearchType> {
  content: ComponentType;
}

interface Tab extends Pick<SearchOption, 'value' | 'content'> {
  caption: TextKey;
  needs?: 'turkey' | 'signIn';
}

const tabs: readonly Tab[] = [
  { value: 'address', caption: 'searchBoxTab12', content: Address },
  { value: 'city', caption: 'district', content: City },
  { value: 'parcel', caption: 'searchBoxTab42', content: Parcel, needs: 'turkey' },
  { value: 'invest', caption: 'search_listingno', content: InvestNo },
  { value: 'peer', caption: 'searchBoxTab52', content: Peer, needs: 'signIn' },
  { value: 'uavt', caption: 'searchBoxTab332', content: Uavt, needs: 'turkey' },
  { value: 'coordinate', caption: 'searchBoxTab22', content: Coordinate },
];

export function searchOptionList(t: LanguageFile, country?: BreadcrumbRecord, isLogin = false): SearchOption[] {
  const has = { turkey: country?.id === Countries.Turkey, signIn: isLogin };
  return tabs
    .filter(({ needs }) => !needs || has[needs])
    .map(({ value, caption, content }) => ({ label: t.locale[caption], value, content }));
}
