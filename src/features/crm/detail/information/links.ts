import { encodeText } from '@/core/http';

// A contact's fields may come from somebody else's address card. Unless they are encoded, they could add recipients or
// a text to the message.

export const mailLink = (email: string) => `mailto:${encodeText(email.trim()).replace('%40', '@')}`;

export const messageLink = (phone: string) => `sms:${encodeText(phone).replace('%2B', '+')}`;
