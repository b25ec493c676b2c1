/** The part of an address-book entry that the app reads. */
export interface DeviceContact {
  /** The entry's id, which is valid on this device only. */
  recordID: string;
  /** Absent when the entry has no personal name, as when it is a company. */
  givenName?: string;
  familyName?: string;
  displayName?: string;
  phoneNumbers: { id: string; label?: string; number: string }[];
  emailAddresses: { id: string; label?: string; email: string }[];
}

export interface NewDeviceContact {
  givenName: string;
  familyName: string;
  phoneNumbers: { label: string; number: string }[];
  emailAddresses: { label: string; email: string }[];
}

/** An edit of one phone number or e-mail address. A changed one keeps its label and its place. */
export type ValueEdit =
  | { kind: 'add'; label: string; value: string }
  | { kind: 'change'; id: string; value: string }
  | { kind: 'remove'; id: string };

/** The changes to an entry. Fields that are left out stay as they are. */
export interface EntryEdit {
  givenName?: string;
  familyName?: string;
  phoneNumbers: ValueEdit[];
  emailAddresses: ValueEdit[];
}

/** Needs the permission "contacts". There is deliberately no way to replace a whole entry or a whole list. */
export interface AddressBook {
  getAll(): Promise<DeviceContact[]>;
  /** Null when no entry has this id. */
  getById(recordID: string): Promise<DeviceContact | null>;
  /** Returns the new entry's id. */
  add(entry: NewDeviceContact): Promise<string>;
  update(recordID: string, edit: EntryEdit): Promise<void>;
  remove(recordID: string): Promise<void>;
}
