import { test, withMotion } from './support/fixtures';
import { travelMainRoad } from './support/mainRoad';

test.use(withMotion);

test('a newcomer signs up, studies a district, values a flat, gets its report and asks for an agent', async ({
  app,
  sandbox,
}) => {
  test.setTimeout(240_000);
  await travelMainRoad(app, sandbox);
});
