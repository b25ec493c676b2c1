import { type PropsWithChildren, useState } from 'react';
import type { Coordinate } from '@/core/geometry';
import type { CalendarEventItem, CategoryCalendarMap } from '@/core/records/calendarEvent';
import type { FavoriteCandidate } from '@/core/records/favorite';
import type { InformationBoxItem } from '@/core/records/informationBox';
import type { SellerLeadGeoInfo, SellerLeadSource } from '@/core/records/sellerLead';
import type { TimezoneInfo } from '@/core/records/timezone';
import { createStore, type Store, type WithSetters } from './createStore';
import { createStoreContext } from './createStoreContext';
import type { MarkerGroup } from './map/markers';
import { useOnSignOut } from './useOnSignOut';

export type SupportType = 'support' | 'sales' | 'consultancy';

export interface EventViewerHandlers {
  onEdit: (event: CalendarEventItem) => void;
  /** Answers whether the event was deleted. */
  onDelete: (event: CalendarEventItem) => Promise<boolean>;
  onGoToProfile?: (contactId: number) => void;
}

export interface EventViewerRequest {
  event: CalendarEventItem;
  handlers: EventViewerHandlers;
  calendars: CategoryCalendarMap;
  timezoneInfo: TimezoneInfo | null;
}

interface SettableState {
  isSupportModalVisible: boolean;
  supportType: SupportType;
  isWebViewModalVisible: boolean;
  isShowCheckbox: boolean;
  isCheckboxCheckedForWebViewModal: boolean;
  /** Setting a source opens the seller lead; setting none closes it and clears the four members below. */
  urlForSellerModal: SellerLeadSource | null;
  agentIdForSellerModal: string | null;
  markersForSellerModal: MarkerGroup[] | null;
  markerForSellerModal: { coordinate: Coordinate } | null;
  geoInformationForSellerModal: SellerLeadGeoInfo | null;
  isIlvarHistoryModalVisible: boolean;
}

interface ModalState extends SettableState {
  urlForWebViewModal: string | null;
  /** Each of these three is shown for as long as it is held. */
  eventViewer: EventViewerRequest | null;
  infoBoxContent: readonly InformationBoxItem[] | null;
  favoriteListItem: FavoriteCandidate | null;
}

export interface ModalManagerContextValue extends ModalState, WithSetters<SettableState> {
  setUrlFormWebViewModal: (url: string | null) => void;
  /** Opens a page in the web-view modal, without the check box. */
  showWebView: (url: string) => void;
  showEventViewer: (
    event: CalendarEventItem,
    handlers: EventViewerHandlers,
    calendars?: CategoryCalendarMap | null,
    timezoneInfo?: TimezoneInfo | null,
  ) => void;
  hideEventViewer: () => void;
  showInfoBox: (content: readonly InformationBoxItem[]) => void;
  hideInfoBox: () => void;
  showFavoriteListActionSheet: (item: FavoriteCandidate) => void;
  hideFavoriteListActionSheet: () => void;
  closeAll: () => void;
  /** Closes those that only show something: not a form, whose text would be lost. */
  closePages: () => void;
}

const noSellerLead = {
  urlForSellerModal: null,
  agentIdForSellerModal: null,
  markersForSellerModal: null,
  markerForSellerModal: null,
  geoInformationForSellerModal: null,
};

const noPages = {
  isSupportModalVisible: false,
  isWebViewModalVisible: false,
  urlForWebViewModal: null,
  isIlvarHistoryModalVisible: false,
  eventViewer: null,
  infoBoxContent: null,
};

const allClosed: ModalState = {
  ...noPages,
  ...noSellerLead,
  supportType: 'support',
  isShowCheckbox: false,
  isCheckboxCheckedForWebViewModal: false,
  favoriteListItem: null,
};

function createModalState({ set, setter }: Store<ModalManagerContextValue>): ModalManagerContextValue {
  return {
    ...allClosed,

    setIsSupportModalVisible: setter('isSupportModalVisible'),
    setSupportType: setter('supportType'),

    setIsWebViewModalVisible: setter('isWebViewModalVisible'),
    setUrlFormWebViewModal: setter('urlForWebViewModal'),
    setIsShowCheckbox: setter('isShowCheckbox'),
    setIsCheckboxCheckedForWebViewModal: setter('isCheckboxCheckedForWebViewModal'),
    showWebView: (url) => set({ isShowCheckbox: false, urlForWebViewModal: url, isWebViewModalVisible: true }),

    // Left in place, the agent would receive the next lead, whoever that one is meant for.
    setUrlForSellerModal: (source) => set(source === null ? noSellerLead : { urlForSellerModal: source }),
    setAgentIdForSellerModal: setter('agentIdForSellerModal'),
    setMarkersForSellerModal: setter('markersForSellerModal'),
    setMarkerForSellerModal: setter('markerForSellerModal'),
    setGeoInformationForSellerModal: setter('geoInformationForSellerModal'),

    setIsIlvarHistoryModalVisible: setter('isIlvarHistoryModalVisible'),

    showEventViewer: (event, handlers, calendars, timezoneInfo) =>
      set({
        eventViewer: {
          event,
          handlers,
          calendars: calendars ?? {},
          timezoneInfo: timezoneInfo ? { ...timezoneInfo, timezoneOptions: [] } : null,
        },
      }),
    hideEventViewer: () => set({ eventViewer: null }),

    showInfoBox: setter('infoBoxContent'),
    hideInfoBox: () => set({ infoBoxContent: null }),

    showFavoriteListActionSheet: setter('favoriteListItem'),
    hideFavoriteListActionSheet: () => set({ favoriteListItem: null }),

    closeAll: () => set(allClosed),
    closePages: () => set(noPages),
  };
}

const [ModalManagerContext, useModalManagerContext] = createStoreContext<ModalManagerContextValue>(
  'useModalManagerContext',
  'ModalManagerContextProvider',
);

export { useModalManagerContext };

/** Holds what the app-wide modals show. `app/AppModals` draws them. */
export function ModalManagerProvider({ children }: PropsWithChildren) {
  const [store] = useState(() => createStore(createModalState));

  useOnSignOut(() => store.get().closeAll());

  return <ModalManagerContext value={store}>{children}</ModalManagerContext>;
}
