/** What the service knows of the market in an agent's area. Marketing times are in days. */
export interface AgentFigures {
  /** The currency of the medians. */
  CurrencyId?: number | null;
  All_Sale_Median?: number | null;
  All_House_Sale_Median?: number | null;
  All_Land_Sale_Median?: number | null;
  All_Commercial_Sale_Median?: number | null;
  AllMarketingTime?: number | null;
  HouseMarketingTime?: number | null;
  LandMarketingTime?: number | null;
  CommercialMarketingTime?: number | null;
}

/** An agent's work region, as lists of agents send it. */
export interface AgentRegion {
  CityName?: string | null;
  CountyName?: string | null;
  CenterLat?: string | number | null;
  CenterLon?: string | number | null;
  /** True if the agent drew the region, false if it was derived from the agent's listings. */
  isManuelRegion?: boolean | null;
}

export interface AgentRegionProperties extends AgentRegion, AgentFigures {
  CountryId?: number | null;
  CityId?: number | null;
  CountyId?: number | null;
  DistrictId?: number | null;
  CountryName?: string | null;
  DistrictName?: string | null;
  /** The `ValuationType` that the agent mostly sells here. */
  CategoryId?: number | null;
  HousePortfolioRatio?: number | null;
  LandPortfolioRatio?: number | null;
  CommercialPortfolioRatio?: number | null;
}

/** An agent's work region, as `agents.detail` sends it. */
export interface AgentRegionFeature {
  type: 'Feature';
  /** Rings of longitude and latitude. */
  geometry?: { type: 'Polygon'; coordinates?: number[][][] | null } | null;
  properties?: AgentRegionProperties | null;
}

interface AgentRegionCollection {
  type: 'FeatureCollection';
  features?: AgentRegionFeature[] | null;
}

/** A real-estate professional, as a row of a list or as the one result of `agents.detail`. */
export interface AgentRecord extends AgentFigures {
  /** The agent's user id. `agentsOf` drops a row that comes without one. */
  Id: string;
  Name?: string | null;
  Surname?: string | null;
  AvatarUrl?: string | null;
  LogoUrl?: string | null;
  OfficeName?: string | null;
  /** Up to 5; 0 without a rating. */
  UserScore?: number | null;
  UserCommentCount?: number | null;
  HasListingRocket?: boolean | null;
  /** Lists of agents send an array here, `agents.detail` sends a feature collection. */
  Regions?: AgentRegion[] | AgentRegionCollection | null;

  // Only `agents.detail` sends the rest.
  PhoneNumber?: string | null;
  SharePhone?: boolean | null;
  ShareProfile?: boolean | null;
  Slogan?: string | null;
  /** HTML, in the language of the request. */
  About?: string | null;
}

/** The answer of `agents.detail`. */
export interface AgentDetailAnswer {
  Results?: AgentRecord[] | null;
}

/** The answer of `agents.list`. */
export interface AgentListAnswer extends AgentDetailAnswer {
  TotalCount?: number | null;
  Category?: number | null;
}

interface AgentListingFeature {
  geometry?: { coordinates?: number[] | null } | null;
  properties?: { PropertyTypeId?: number | null } | null;
}

/** The recent listings in an agent's regions. `agents.comparables` sends them as a string that holds JSON. */
export interface AgentComparablesAnswer {
  features?: AgentListingFeature[] | null;
  /** The transactions of the last three months. */
  count?: Partial<Record<`Total${'House' | 'Land' | 'Commercial'}Count`, number | null>> | null;
}

export interface AgentCommentRecord {
  /** A comment that comes without an id is dropped. */
  commentId: number;
  commentText?: string | null;
  createDate?: string | null;
  creatorName?: string | null;
  creatorSurname?: string | null;
  creatorAvatarURL?: string | null;
  /** The overall rating, from 1 to 5. */
  score?: number | null;
  /** One `score` for each criterion, 0 if it was not rated. `scoreType` is the criterion's `type` in `pointTypes`. */
  scores?: { scoreType?: number | null; score?: number | null }[] | null;
  likeCount?: number | null;
  isMyLike?: boolean | null;
  isMyComment?: boolean | null;
  /** 10 while it awaits approval. */
  status?: number | null;
}

/** The answer of `userComment.list`. */
export interface AgentCommentPage {
  results?: AgentCommentRecord[] | null;
  totalCount?: number | null;
  scoreStat?: Partial<Record<`count${'Five' | 'Four' | 'Three' | 'Two' | 'One'}`, number | null>> | null;
}
