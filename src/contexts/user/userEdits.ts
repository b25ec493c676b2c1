import type { UserInformation, UserRecord } from '@/core/records/user';
import type { RecordOwner, SavedFields } from './recordOwner';

/** One of the profile's texts, such as "slogan 3". The number is the `Languages` value of the text's language. */
export type ProfileTextKey = `${'about' | 'slogan'} ${number}`;

/** What the user has entered, by form. For a missing or `undefined` field, the record's value counts. */
export interface UserEdits {
  account: { name?: string; surName?: string; userType?: number; email?: string; phoneNumber?: string };
  agency: { officeName?: string; logoUrl?: string };
  about: Partial<Record<ProfileTextKey, string>>;
  /** Whether the user serves clients in a language, by its `Languages` value. */
  spokenLanguages: Partial<Record<number, boolean>>;
}

type Form = keyof UserEdits;

export interface EditHolder {
  /**
   * The user's edits that the service has not confirmed. Forms show them in place of the record's values, so they
   * survive a closed form and a failed save. They are dropped when the user signs out.
   */
  userEdits: UserEdits;
  /** Adds to a form's edits. After an `await`, pass a function, because the user may have typed more meanwhile. */
  editUser: <Name extends Form>(
    form: Name,
    changes: UserEdits[Name] | ((held: UserEdits[Name], stored: UserInformation) => UserEdits[Name]),
  ) => void;
  /** Sends a form's edits on top of the stored record, as `changeUser` does. They are kept unless they were saved. */
  saveEdits: <Name extends Form>(
    form: Name,
    send: (stored: UserInformation, edits: UserEdits[Name]) => Promise<SavedFields | undefined>,
    /** The edits to send. By default, all that the form has when the request's turn comes. */
    edits?: UserEdits[Name],
  ) => Promise<void>;
}

/** The part of the user's store that the edits need. */
interface EditStore {
  get: () => { user: UserRecord | null; userEdits: UserEdits };
  set: (changes: Pick<EditHolder, 'userEdits'>) => void;
}

export const noEdits: UserEdits = { account: {}, agency: {}, about: {}, spokenLanguages: {} };

export function createEditHolder({ get, set }: EditStore, { changeUser }: RecordOwner): EditHolder {
  function hold(form: Form, edits: object) {
    set({ userEdits: { ...get().userEdits, [form]: edits } });
  }

  return {
    userEdits: noEdits,
    editUser(form, changes) {
      const { user, userEdits } = get();
      if (!user) return;
      const held = userEdits[form];
      hold(form, { ...held, ...(typeof changes === 'function' ? changes(held, user.information) : changes) });
    },
    async saveEdits(form, send, edits) {
      const entered = Object.values(edits ?? get().userEdits[form]);
      if (entered.every((value) => value === undefined)) return;

      let sent = noEdits[form];
      await changeUser((stored) => {
        sent = edits ?? get().userEdits[form];
        return send(stored, sent);
      });
      // Fields that the user has changed during the save stay unsaved.
      const saved = new Map<string, unknown>(Object.entries(sent));
      const unsaved = Object.entries(get().userEdits[form]).filter(
        ([field, value]) => !saved.has(field) || saved.get(field) !== value,
      );
      hold(form, Object.fromEntries(unsaved));
    },
  };
}
