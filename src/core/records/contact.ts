export const ContactType = {
  Buyer: 10,
  Seller: 20,
  Related: 30,
  Consultant: 40,
  BusinessPartner: 50,
  Other: 60,
} as const;
export type ContactType = (typeof ContactType)[keyof typeof ContactType];

/**
 * A contact that the user follows on the service, or one that is only in the address book. A text that is not known is
 * an empty string.
 */
export interface ContactRecord {
  /** The service's id; 0 for a contact that is not followed. */
  Id: number;
  /** The id of the address-book entry that belongs to the contact. */
  RecordId?: string;
  Name: string;
  Surname: string;
  Phone1: string;
  Phone2: string;
  Email: string;
  Note: string;
  /** `ContactType` codes. The first decides the badge on the cards of properties and alerts. */
  Types: number[];
  UserId: string;
  Following: boolean;
  PropertyCount: number;
  AlertCount: number;
  CreateDate?: string;
}

/** A contact as the service sends it: any field may be missing or null. */
export type ReceivedContact = { [Field in keyof ContactRecord]?: ContactRecord[Field] | null };

/** An element of the body of `contacts.addRange`. */
export type NewContact = Omit<ContactRecord, 'Id' | 'Following' | 'CreateDate'> & { CreateDate: string };

/** A followed contact becomes a favourite when it is created, edited or opened. Only the newest favourites are kept. */
export interface FavoriteContact extends ContactRecord {
  Update: string;
}

/** The answer of `contacts.getContacts`: the contacts whose numbers turned up in new listings. */
export interface ContactNotificationRecord {
  CreateDate?: string | null;
  ContactNotificationMatches?: (ContactNotificationMatch | null)[] | null;
}

export interface ContactNotificationMatch extends ReceivedContact {
  MatchedPhoneNumber?: string | null;
}

export interface PropertyContactLink {
  /** The link's own id, by which it is removed. */
  Id: number;
  ContactId: number;
  Name?: string | null;
  Surname?: string | null;
  Types?: number[] | null;
}

/** The fields of a listing that are used when it is shared. */
export interface ShareableListing {
  Id?: number | string | null;
  TavorinId?: number | string | null;
  PropertyCategory?: number | null;
  Title?: string | null;
}

export interface SharedListingEntry {
  Category: ShareableListing['PropertyCategory'];
  TavorinId: ShareableListing['TavorinId'];
  ShowSellerAgent: boolean;
  Title: ShareableListing['Title'];
}

/** The body of `contacts.shared`: one list of listings for one contact. */
export interface ContactShareRequest {
  ContactId: number;
  ContactRegionId: 0;
  SharedList: SharedListingEntry[];
  ShowSellerAgent: boolean;
  MainTitle: string;
  UserId: string;
}

/** One listing of a shared list. The rows of one list have the same `SharedId`. */
export interface SharedListRecord {
  SharedId: string;
  MainTitle?: string | null;
  Title?: string | null;
  CreateDate?: string | null;
}
