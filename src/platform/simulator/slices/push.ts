import type { InboxMessage } from '../../pushPlatform/interface';

interface Push {
  contactKey: string;
  userPermission: boolean;
  /** Set this before the launch to start the app from a pressed message. */
  lastPayload: string | null;
  inbox: InboxMessage[];
}

const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();

export const push: Push = {
  contactKey: '',
  userPermission: true,
  lastPayload: null,
  inbox: [
    {
      smsg_id: 'inbox-2',
      is_clicked: false,
      message_json: {
        title: 'Meet Ilvar',
        message: 'Ask our assistant what your home is worth.',
        receiveDate: hoursAgo(5),
        targetUrl: 'tavorin://en/ilvar',
      },
    },
    {
      smsg_id: 'inbox-1',
      is_clicked: true,
      message_json: {
        title: 'Welcome to Tavorin',
        message: 'Explore prices from whole countries down to single parcels.',
        receiveDate: hoursAgo(72),
      },
    },
  ],
};

export const badge = { count: 0 };
