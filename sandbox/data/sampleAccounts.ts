export interface SampleAccount {
  id: string;
  email: string;
  password: string;
  phone: string;
  name: string;
  surName: string;
}

const password = 'Sandbox123!';

/** Every sandbox starts with these. All use the app in English, except `turkish`. */
export const sampleAccounts = {
  /** A private home owner. */
  owner: {
    id: '0a1f6c52-7d3e-4b18-9c41-5e2d8f7a1001',
    email: 'owner@example.com',
    password,
    phone: '+905320000001',
    name: 'Deniz',
    surName: 'Aydın',
  },
  /** A professional whose profile is listed and who is available for requests. */
  agent: {
    id: '1b2e7d63-8e4f-4c29-8d52-6f3e9a8b2002',
    email: 'agent@example.com',
    password,
    phone: '+905320000002',
    name: 'Selin',
    surName: 'Karaca',
  },
  admin: {
    id: '2c3d8e74-9f5a-4d3a-ae63-7a4fab9c3003',
    email: 'admin@example.com',
    password,
    phone: '+905320000003',
    name: 'Murat',
    surName: 'Tekin',
  },
  /** A home owner who uses the app in Turkish. */
  turkish: {
    id: '3d4c9f85-aa6b-4e4b-bf74-8b5abcad4004',
    email: 'turkish@example.com',
    password,
    phone: '+905320000004',
    name: 'Ayşe',
    surName: 'Yılmaz',
  },
} as const satisfies Record<string, SampleAccount>;
