import { useRef } from 'react';
import { useUserContext } from '@/contexts';
import type { UserInformation } from '@/core/records/user';
import { useStableHandler } from '@/core/requests';
import { type ProfileInfoUpdate, saveProfileInfo } from '../api';
import { useTurns } from '../parts/useTurns';
import { currentProfileInfo } from './accountChanges';

type Changes = (stored: ProfileInfoUpdate) => Partial<ProfileInfoUpdate> | undefined;

/** Sends nothing when there are no changes, and rejects unless they were saved. */
export type SaveAccount = (changes: Changes, options?: { reloadsUser?: boolean }) => Promise<void>;

/** Every request carries the whole account, so each waits for the one before it and builds on what that saved. */
export function useAccountSave(information: UserInformation): SaveAccount {
  const { reloadUser, fingerPrint } = useUserContext();
  const inTurn = useTurns();
  /** Stands in for the record that was held when it ended, until that has been reloaded. */
  const lastSave = useRef<{ madeOn: UserInformation; account: ProfileInfoUpdate }>(undefined);

  const latestRecord = useStableHandler(() => information);
  const save = useStableHandler(async (changesTo: Changes, reloadsUser: boolean) => {
    const last = lastSave.current;
    const stored = last?.madeOn === information ? last.account : currentProfileInfo(information, fingerPrint);
    const changes = changesTo(stored);
    if (!changes) return;

    const update = { ...stored, ...changes };
    const answer = await saveProfileInfo(update);
    const userType = update.userType ?? stored.userType;
    const lastModifiedDate = answer.lastModifiedDate ?? stored.lastModifiedDate;
    // The record may have been reloaded meanwhile, and perhaps from before the change.
    lastSave.current = { madeOn: latestRecord(), account: { ...update, userType, lastModifiedDate } };
    if (reloadsUser) await reloadUser();
  });

  return (changes, options) => inTurn(changes, (changesTo) => save(changesTo, options?.reloadsUser ?? true));
}
