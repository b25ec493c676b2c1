import type { IconName } from '@/core/icons';
import type { TextKey } from '@/locales';

/** A way in which a one-time code reaches the user. */
export interface Channel {
  key: 'email' | 'phone';
  /** Sent as `verificationType`. */
  value: number;
  icon: IconName;
  title: TextKey;
  description: TextKey;
  /** The text of the link that switches to this channel. */
  switchText: TextKey;
}

const verificationTypeList = [
  {
    key: 'email',
    value: 0,
    icon: 'envelope',
    title: 'a_code_title',
    description: 'a_code_description_mail',
    switchText: 'a_code_mail',
  },
  {
    key: 'phone',
    value: 1,
    icon: 'mobile',
    title: 'a_code_title_2',
    description: 'a_code_description_phone',
    switchText: 'a_code_phone',
  },
] as const satisfies Channel[];

export const [emailChannel, phoneChannel] = verificationTypeList;
