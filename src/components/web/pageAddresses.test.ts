import { inAppPageAddress, supportPageAddress } from './pageAddresses';

jest.mock('@/core/settings', () => ({
  settings: {
    ...jest.requireActual('@/core/settings').settings,
    websiteUrl: 'https://beta.site.example',
    productionWebsiteUrl: 'https://site.example',
  },
}));

const tokens = {
  accessToken: 'a+b',
  accessTokenExpiration: '1:00',
  refreshToken: 'r&t=',
  refreshTokenExpiration: '2:00',
};
const SIGNED_IN = 'at=a%2Bb&at_exp=1%3A00&rt=r%26t%3D&rt_exp=2%3A00&device=mobile&theme=dark';

test.each([
  ['https://site.example/terms', `https://site.example/terms?${SIGNED_IN}`],
  ['https://beta.site.example/lead?id=7#top', `https://beta.site.example/lead?id=7&${SIGNED_IN}#top`],
  ['https://site.example/report?at=forged&id=7&rt_exp=9', `https://site.example/report?id=7&${SIGNED_IN}`],
  ['https://site.example/report?%61t=forged&r%74=forged&id=%zz', `https://site.example/report?id=%zz&${SIGNED_IN}`],
  ['https://site.example\\@evil.example/', `https://site.example/@evil.example/?${SIGNED_IN}`],
])('%s opens signed in', (url, uri) => {
  expect(inAppPageAddress(url, 'dark', tokens)).toEqual({ uri, hasTokens: true });
});

test.each([
  'http://site.example/terms',
  'https://site.example:8443/terms',
  'https://site.example.evil.example/',
  'https://site.example@evil.example/',
  'https://evil.example/https://site.example',
  'site.example/terms',
])('%s gets no tokens', (url) => {
  expect(inAppPageAddress(url, 'dark', tokens)).toEqual({ uri: `${url}?device=mobile&theme=dark`, hasTokens: false });
});

test('the support page is told who asks, and nothing of a user when nobody is signed in', () => {
  const information = {
    id: { value: '7' },
    email: 'a+b@c.example',
    role: 1,
    profile: { name: 'Ayşe', surName: 'A&B' },
  };
  const request = { languageCode: 'tr', theme: 'light', type: 'support' } as const;

  expect(supportPageAddress({ ...request, user: { information } }, tokens).uri).toBe(
    'https://site.example/support.html?lang=tr&id=7&email=a%2Bb%40c.example&name=Ay%C5%9Fe&surname=A%26B&theme=light&type=support' +
      '&accessToken=a%2Bb&accessTokenExpiration=1%3A00&refreshToken=r%26t%3D&refreshTokenExpiration=2%3A00',
  );
  expect(supportPageAddress({ ...request, user: null }, null).uri).toBe(
    'https://site.example/support.html?lang=tr&theme=light&type=support',
  );
});
