/** The valuations tab's filter. The map uses it too, to colour regions by their number of valuations. */
export interface ValuationListFilter {
  Rooms?: string | number | null;
  PropertyCategory?: string | number | null;
  PropertyPriceType?: string | number | null;
  PropertyType?: string | number | null;
  HasContact?: boolean | null;
  ContactId?: number | null;
}
