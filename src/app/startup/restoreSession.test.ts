import type { UserRecord } from '@/core/records/user';
import { setStorageItem } from '@/core/storage';
import { restoreLanguage } from './restoreSession';

const userWith = (language: number | null) => ({ information: { language } }) as UserRecord;

test("a user's language comes from their record, and from the device's storage if the record has none", async () => {
  await setStorageItem('language', '4');
  expect(await restoreLanguage(userWith(2))).toMatchObject({ value: 2 });
  expect(await restoreLanguage(userWith(null))).toMatchObject({ value: 4 });
  expect(await restoreLanguage(userWith(99))).toBeUndefined();
});
