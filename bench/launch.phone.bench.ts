import { setFlagsFromString } from 'node:v8';
import { sampleAccounts, test } from '../e2e/phone/fixtures';
import { devices } from '../e2e/support/devices';
import { buildForHandsets } from '../scripts/handsetBuild';
import { report } from './support/report';
import { WITHOUT_JIT } from './support/timing';

test.beforeAll(() => setFlagsFromString(WITHOUT_JIT));

for (const phone of [devices.androidPhone, devices.iPhone]) {
  const { os } = phone;

  test.describe(os, () => {
    test.use({ os, phone });

    for (const isEager of [false, true]) {
      const name = `Launch: ${os}${isEager ? ' without inlineRequires' : ''}, until a signed-in Home is at rest,`;

      test(name, async ({ open }) => {
        await buildForHandsets([{ os, mode: 'release', isEager }]);
        const costs = [];
        // The first launch also compiles the script, which a phone gets as bytecode.
        for (let turn = 0; turn < 3; turn++) {
          const app = await open({ as: sampleAccounts.agent, isEager });
          await app.reach('Home');
          await app.rest();
          costs.push(app.cost());
        }

        const modules = Math.max(...costs.map(({ modulesEvaluated }) => modulesEvaluated));
        const time = Math.min(...costs.map(({ processorMs }) => processorMs));
        report({ name: `${name} evaluated`, value: modules, unit: 'modules', atMost: isEager ? undefined : 1900 });
        report({ name: `${name} processor time`, value: time, unit: 'ms' });
      });
    }
  });
}
