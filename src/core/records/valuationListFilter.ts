/** The valuations tab's filter, which the map reuses for its markers. */
export interface ValuationListFilter {
  Rooms?: string | number | null;
  PropertyCategory?: string | number | null;
  PropertyPriceType?: string | number | null;
  PropertyType?: string | number | null;
  HasContact?: boolean | null;
  ContactId?: number | null;
}
