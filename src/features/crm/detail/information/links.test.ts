import { chatLink } from '@/core/links';
import { settings } from '@/core/settings';
import { mailLink, messageLink } from './links';

test.each([
  [mailLink, 'nil@example.com', 'mailto:nil@example.com'],
  [mailLink, 'nil@example.com?bcc=spy@example.org', 'mailto:nil@example.com%3Fbcc%3Dspy%40example.org'],
  [messageLink, '+905324101101', 'sms:+905324101101'],
  [messageLink, '532,555&body=Hi', 'sms:532%2C555%26body%3DHi'],
  [chatLink, '+90 (532) 410-11-01', `${settings.messagingUrl}/905324101101`],
  [chatLink, '../send?text=Hi', `${settings.messagingUrl}/..%2Fsend%3Ftext%3DHi`],
  [chatLink, '', undefined],
])('%p of "%s" is %s', (linkOf, text, link) => {
  expect(linkOf(text)).toBe(link);
});

test.each([
  ['05324101101', 'TR', '905324101101'],
  ['612345606', 'ES', '34612345606'],
  ['+905324101101', 'ES', '905324101101'],
  ['05324101101', 'ES', '05324101101'],
])('the chat link of %s on a device in %s ends in %s', (phone, region, digits) => {
  expect(chatLink(phone, region)).toBe(`${settings.messagingUrl}/${digits}`);
});
