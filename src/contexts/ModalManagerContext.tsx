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
  /** Returns whether the event was deleted. */
  onDelete: (event: CalendarEventItem) => Promise<boolean>;
  onGoToProfile?: (contactId: number) => void;
}

export interface EventViewerRequest {
  event: CalendarEventItem;
  handlers: EventViewerHandlers;
  calendars: CategoryCalendarMap;
  timezoneInfo: TimezoneInfo | null;
}

/** Where a seller lead comes from, and what it is about. */
export interface SellerLeadRequest {
  source: SellerLeadSource;
  /** The agents on the map behind the lead's form. */
  agents?: MarkerGroup<'agent'>['markers'];
  /** The position of a pin on the map behind the lead's form. Without it, the map has no pin. */
  coordinate?: Coordinate | null;
  geoInformation?: SellerLeadGeoInfo;
  /** The agent whose page the lead comes from. */
  agentId?: string;
}

interface SettableState {
  isWebViewModalVisible: boolean;
  isShowCheckbox: boolean;
  isCheckboxCheckedForWebViewModal: boolean;
  isIlvarHistoryModalVisible: boolean;
  /** The seller lead's unsent note. Unlike the rest of the form, it is there again at the next opening. */
  sellerLeadNote: string;
}

interface ModalState extends SettableState {
  urlForWebViewModal: string | null;
  /** Each of the following modals shows while its value is set. */
  supportType: SupportType | null;
  sellerLead: SellerLeadRequest | null;
  eventViewer: EventViewerRequest | null;
  infoBoxContent: readonly InformationBoxItem[] | null;
  favoriteListItem: FavoriteCandidate | null;
}

export interface ModalManagerContextValue extends ModalState, WithSetters<SettableState> {
  setUrlFormWebViewModal: (url: string | null) => void;
  /** Opens a page in the web-view modal, without the check box. */
  showWebView: (url: string) => void;
  showSupport: (type: SupportType) => void;
  hideSupport: () => void;
  showSellerLead: (request: SellerLeadRequest) => void;
  hideSellerLead: () => void;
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
  /** Closes the modals that only show something. Forms stay open, because their text would be lost. */
  closePages: () => void;
}

const noPages = {
  supportType: null,
  isWebViewModalVisible: false,
  urlForWebViewModal: null,
  isIlvarHistoryModalVisible: false,
  eventViewer: null,
  infoBoxContent: null,
};

const allClosed: ModalState = {
  ...noPages,
  sellerLead: null,
  sellerLeadNote: '',
  isShowCheckbox: false,
  isCheckboxCheckedForWebViewModal: false,
  favoriteListItem: null,
};

function createModalState({ set, setter }: Store<ModalManagerContextValue>): ModalManagerContextValue {
  return {
    ...allClosed,

    showSupport: setter('supportType'),
    hideSupport: () => set({ supportType: null }),

    setIsWebViewModalVisible: setter('isWebViewModalVisible'),
    setUrlFormWebViewModal: setter('urlForWebViewModal'),
    setIsShowCheckbox: setter('isShowCheckbox'),
    setIsCheckboxCheckedForWebViewModal: setter('isCheckboxCheckedForWebViewModal'),
    showWebView: (url) => set({ isShowCheckbox: false, urlForWebViewModal: url, isWebViewModalVisible: true }),

    showSellerLead: setter('sellerLead'),
    hideSellerLead: () => set({ sellerLead: null }),
    setSellerLeadNote: setter('sellerLeadNote'),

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

    showFavoriteListActionSheet: (item) => set({ favoriteListItem: { ...item } }),
    hideFavoriteListActionSheet: () => set({ favoriteListItem: null }),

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

  useOnSignOut(() => store.set(allClosed));

  return <ModalManagerContext value={store}>{children}</ModalManagerContext>;
}
