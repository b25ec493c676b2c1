import { completeContact } from '@/services/contacts';
import { shareWithEach } from './shareRun';

test('a run that another sign-in has overtaken is not reported as a failed one', async () => {
  const step = () => Promise.reject(new Error('Somebody else has signed in.'));
  const draft = { listings: [], MainTitle: '', ShowSellerAgent: true, UserId: 'me' };
  const run = shareWithEach([completeContact({ Id: 1 })], draft, { code: 'en', value: 1 }, [], step);
  await expect(run).rejects.toThrow('Somebody else');
});
