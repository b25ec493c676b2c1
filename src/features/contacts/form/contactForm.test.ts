import { completeContact } from '@/services/contacts';
import { changesSince, objectionTo } from './contactForm';

test.each([
  [{ Name: ' ', Surname: ' ' }, 'contact_name_required'],
  [{ Name: '', Surname: 'Kurt', Email: 'no at sign' }, undefined],
  [{ Phone1: ' ' }, 'contact_phone_required'],
  [{ Phone1: '+90532' }, 'contact_phone_invalid'],
  [{ Phone1: '-' }, 'contact_phone_invalid'],
  [{ Phone1: '+34612345606', Phone2: '12' }, 'contact_phone2_invalid'],
])('a form with %j meets the objection %s', (fields, objection) => {
  expect(objectionTo(completeContact({ Name: 'Ali', Phone1: '0532 111 22 33', ...fields }))).toBe(objection);
});

test('only a number that was changed is judged', () => {
  const stored = completeContact({ Name: 'Lucía', Phone1: '612 34 56 06' });
  expect(objectionTo({ ...stored, Name: 'Lucia', Phone1: '612345606' }, stored)).toBeUndefined();
  expect(objectionTo({ ...stored, Phone1: '61234560' }, stored)).toBe('contact_phone_invalid');
});

test('a number that its field has only written anew is no change', () => {
  const opened = completeContact({ Name: 'Ali', Phone1: '0532 111 22 33', Phone2: '0212 444 55 66' });
  const form = { ...opened, Surname: 'Kurt', Phone1: '+905321112233', Phone2: '' };
  expect(changesSince(opened, form)).toEqual({ Surname: 'Kurt', Phone2: '' });
});
