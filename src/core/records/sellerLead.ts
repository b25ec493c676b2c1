/** The screen from which a lead was sent, under the name that the service records. */
export type SellerLeadSource = 'mobile_agents' | 'mobile_agentList' | 'mobile_properties';

/** The place of the property that a lead is about, sent unchanged as `geoInfo`. */
export interface SellerLeadGeoInfo {
  /** A `ValuationType` code. */
  propertyType?: number;
  countryId?: number;
  cityId?: number;
  countyId?: number;
  districtId?: number;
  countryName?: string;
  cityName?: string;
  countyName?: string;
  districtName?: string;
  level: number;
  /** The coordinates of a stored property may be decimal texts. */
  latitude?: number | string;
  longitude?: number | string;
}

/** The body of `sellerLead.consultancy`. */
export interface SellerLeadRecord {
  description: string;
  language: number;
  url: SellerLeadSource;
  phone: string;
  name: string;
  surname: string;
  email?: string | null;
  fingerPrint: string | null;
  geoInfo: SellerLeadGeoInfo | null;
  permissions: number[];
  /** The agent from whose page it was sent. */
  consultancySourceUserId?: string;
}
