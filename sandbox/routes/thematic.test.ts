import { propertiesOf } from '../data/properties';
import { sampleAccounts, startSandbox } from '../index';

test("the world's valuation counts add up to the user's own properties", async () => {
  const sandbox = await startSandbox();
  const { owner } = sampleAccounts;
  const query = `DataLevel=10&PropertyCategory=0&PropertyPriceType=1&UserId=${owner.id}`;
  const response = await fetch(`${sandbox.settings.apiUrl}/tasinmazthematicmap?${query}`, {
    headers: { Authorization: `Bearer ${sandbox.signIn(owner).accessToken}` },
  });
  const { Data }: { Data: { PropertyCount: number }[] } = await response.json();
  await sandbox.close();

  expect(Data.reduce((sum, row) => sum + row.PropertyCount, 0)).toBe(propertiesOf(sandbox.state, owner.id).length);
});
