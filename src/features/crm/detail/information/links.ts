import { encodeText } from '@/core/http';

// A contact's fields come from other people's address cards. Unencoded, they could add recipients or a text.

export const mailLink = (email: string) => `mailto:${encodeText(email.trim()).replace('%40', '@')}`;

export const messageLink = (phone: string) => `sms:${encodeText(phone).replace('%2B', '+')}`;
