import { fetchUser } from '@/core/domain/account';
import { watchSignIn } from '@/core/http';
import type { UserInformation, UserProfile, UserRecord } from '@/core/records/user';
import { createUserQueue } from '@/core/requests';

/** The fields of the record that a change has altered. */
export interface SavedFields extends Partial<Omit<UserInformation, 'profile'>> {
  profile?: Partial<UserProfile>;
}

/**
 * Sends a change on top of the record as it is stored, and returns the fields that it has altered. If the record
 * already is as the user wants it, sends and returns nothing. May be called again with a later record.
 */
type SendChange = (stored: UserInformation) => Promise<SavedFields | undefined>;

export interface RecordOwner {
  /** Reads the user's record again. When that fails, the old one stays. */
  reloadUser: () => Promise<void>;
  /**
   * Changes the user's record: one change after another, each on top of what the service last confirmed. If another
   * device has changed the record meanwhile, the change is sent once more, on top of the newer record. Rejects if the
   * change could not be saved.
   */
  changeUser: (
    send: SendChange,
    options?: {
      /**
       * Reads the record before the request is sent. Needed if the request also contains fields that the user has not
       * changed, and the service does not refuse outdated values in them.
       */
      readsFirst?: boolean;
    },
  ) => Promise<void>;
}

interface Holder {
  get: () => UserRecord | null;
  set: (user: UserRecord) => void;
  /** Reads the record of a stored sign-in, if start-up could not. */
  readLate: () => Promise<void> | undefined;
}

export function createRecordOwner({ get, set, readLate }: Holder): RecordOwner {
  let started = 0;
  /** Reads are numbered. Answers to reads up to this number are out of date. */
  let latest = 0;
  /** A change has failed, perhaps after the service had made it, and the record has not been read since. */
  let isInDoubt = false;

  async function read(): Promise<boolean> {
    const turn = ++started;
    try {
      const user = await fetchUser();
      if (user && turn > latest) {
        latest = turn;
        isInDoubt = false;
        set(user);
      }
      return user !== null;
    } catch (error) {
      console.error('Failed to update user:', error);
      return false;
    }
  }

  function keep({ profile, ...information }: SavedFields) {
    const user = get();
    if (!user) return;
    latest = started;
    const held = user.information;
    set({ ...user, information: { ...held, ...information, profile: { ...held.profile, ...profile } } });
  }

  async function change(send: SendChange, isSameSignIn: () => boolean, readsFirst: boolean) {
    /** Returns the record as it is held now. Call it again after each wait: the user may have signed out. */
    function stored() {
      const user = get();
      if (!user || !isSameSignIn()) throw new Error('The user who began this change has signed out.');
      return user.information;
    }

    await readLate();
    stored();
    if ((readsFirst || isInDoubt) && !(await read())) throw new Error('The record to change could not be read.');
    const before = stored();
    const saved = await send(before).catch(async (error: unknown) => {
      latest = started;
      isInDoubt = true;
      await read();
      const now = stored();
      // If the record was up to date, the change failed for another reason, and would probably fail again.
      const isOutOfDate = now.profile.lastModifiedDate !== before.profile.lastModifiedDate;
      if (!isOutOfDate) throw error;
      return send(now);
    });
    if (!saved) return;
    stored();
    keep(saved);
    void read();
  }

  const inTurn = createUserQueue();

  return {
    async reloadUser() {
      await read();
    },
    changeUser(send, { readsFirst = false } = {}) {
      const isSameSignIn = watchSignIn();
      return inTurn(() => change(send, isSameSignIn, readsFirst));
    },
  };
}
