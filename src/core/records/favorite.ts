/** A listing that can be put into a favourite list. */
export interface FavoriteCandidate {
  TavorinId?: number | string | null;
}

export interface FavoriteList {
  id: number;
  name: string;
  isDefault: boolean;
  itemIds: (number | string)[];
  itemCount: number;
  createDate?: Date;
  updateDate?: Date;
}

export interface FavoriteListSummaryEntry extends FavoriteList {
  /** The ids of the listings in the list. */
  comparables: string[];
}

export interface FavoriteListSummary {
  Count: number;
  Result: FavoriteListSummaryEntry[];
}

interface FavoriteListFields extends Omit<FavoriteList, 'createDate' | 'updateDate'> {
  Id: number;
  Name: string;
  IsDefault: boolean;
  ItemIds: (number | string)[];
  ItemCount: number;
  CreateDate: string;
  UpdateDate: string;
  Comparables: (number | string)[];
}

/** A list as the service sends it. The answer of `getFavoriteList` spells some keys in lower camel case. */
export type FavoriteListAnswer = { [Field in keyof FavoriteListFields]?: FavoriteListFields[Field] | null };
