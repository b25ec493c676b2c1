import type { MapNavigation } from '@/contexts';
import type { AnalyticsEvent } from '@/core/analytics';
import { navigate } from '@/core/navigation';
import type { ChatWidget } from '@/core/records/chatThread';
import { LandValuationType, ValuationType } from '@/core/reference';
import type { LanguageFile } from '@/locales';
import type { MoveOutcome } from '@/services/geography';

type MapMoves = Pick<MapNavigation, 'goToLevel' | 'goToPoint'>;

/** What a card can open besides a screen. */
export interface WidgetTargets {
  showMap(): void;
  showSupport(): void;
}

export interface WidgetKind {
  face: 'map' | 'photo' | 'support' | 'agent' | 'listing';
  label(widget: ChatWidget, t: LanguageFile): string;
  /** The analytics event that is reported for each card of this kind in an answer. */
  event?: AnalyticsEvent;
  /**
   * Moves the map to the card's place. A tap on the card calls it before `open`. In the split screen it is also called
   * without a tap, as soon as an answer ends, for the answer's first card that has a place.
   */
  moveMap?(widget: ChatWidget, map: MapMoves): Promise<MoveOutcome>;
  open?(widget: ChatWidget, targets: WidgetTargets): void;
}

/** Leaves out the country if there is a district. */
function regionLabel({ countryName, cityName, countyName, districtName }: ChatWidget, subject: string): string {
  const place = [!districtName && countryName, cityName, countyName, districtName].filter(Boolean).join(', ');
  return `${place} ${subject}`.trim();
}

function realEstateTypeOf({ result }: ChatWidget): string {
  if (result?.PropertyCategory === ValuationType.Commercial) return 'commercial';
  if (result?.PropertyCategory !== ValuationType.LandPlot) return 'house';
  return Number(result.PropertyType) === LandValuationType.Plot ? 'plot' : 'land';
}

const toRegion = (widget: ChatWidget, map: MapMoves) => map.goToLevel(widget, widget.level, { withBlocks: true });

export function coordinateOf({ latitude, longitude }: ChatWidget) {
  return typeof latitude === 'number' && typeof longitude === 'number' ? { latitude, longitude } : undefined;
}

const kinds = new Map(
  Object.entries<WidgetKind>({
    valuation: {
      face: 'photo',
      label: ({ name }) => name ?? '',
      event: 'ilvar_widget_valuation',
      open: ({ PropertyId }) => PropertyId && navigate('ValuationDetail', { Id: PropertyId, First: true }),
    },
    trend: {
      face: 'map',
      label: (widget, t) => regionLabel(widget, t.locale.trend_analysis),
      event: 'ilvar_widget_trend',
      moveMap: toRegion,
      open: (widget) => navigate('Analysis', { activeTab: 'trend', realEstateType: realEstateTypeOf(widget) }),
    },
    demographics: {
      face: 'map',
      label: (widget, t) => regionLabel(widget, t.locale.demography_analysis),
      event: 'ilvar_widget_demographics',
      moveMap: toRegion,
      open: () => navigate('Analysis', { activeTab: 'demography' }),
    },
    location: {
      face: 'map',
      label: ({ address }) => address ?? '',
      event: 'ilvar_widget_location',
      moveMap: (widget, map) => map.goToPoint(coordinateOf(widget), { withBlocks: true }),
      open: (_, { showMap }) => showMap(),
    },
    agents: {
      face: 'agent',
      label: ({ name, surname }) => [name, surname].filter(Boolean).join(' '),
      event: 'ilvar_widget_agents',
      open: ({ id }) => id && navigate('AgentDetail', { item: id }),
    },
    comparable: {
      face: 'listing',
      label: ({ title }) => title ?? '',
      event: 'ilvar_widget_comparable',
      open: ({ result }) => result?.TavorinId && navigate('ComparableDetail', { TavorinId: result.TavorinId }),
    },
    support: {
      face: 'support',
      label: (_, t) => `Tavorin ${t.locale.valuation_credit_list_10}`,
      event: 'ilvar_widget_support',
      open: (_, { showSupport }) => showSupport(),
    },
  }),
);

/** Used for kinds of cards that the service has added since this version was built. */
const unknownKind: WidgetKind = { face: 'map', label: () => 'Tavorin' };

export const kindOf = ({ type }: ChatWidget): WidgetKind => kinds.get(type) ?? unknownKind;

/** Moves the map to the first of the cards that names a place. */
export function moveMapToWidget(widgets: readonly ChatWidget[], map: MapMoves): void {
  const widget = widgets.find((each) => kindOf(each).moveMap);
  if (widget) void kindOf(widget).moveMap?.(widget, map);
}
