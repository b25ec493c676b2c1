import { execFileSync } from 'node:child_process';
import { test } from '@playwright/test';
import { sandboxKeys } from '@sandbox/appSettings';
import { encrypted } from '@sandbox/index';
import { type BuildOptions, build } from 'esbuild';
import { report } from './support/report';

/** About 4 MB: 1,000 regions of 190 points. */
const answer = encrypted({
  type: 'FeatureCollection',
  features: Array.from({ length: 1000 }, (_, id) => ({
    properties: { DistrictId: id, District: `Caferağa ${id}` },
    geometry: {
      type: 'Polygon',
      coordinates: [
        Array.from({ length: 190 }, (_, at) =>
          [29 + Math.sin(id + at), 41 + Math.cos(id * at)].map((degrees) => Number(degrees.toFixed(6))),
        ),
      ],
    },
  })),
});

async function probe(options: BuildOptions): Promise<string> {
  const { outputFiles } = await build({
    ...options,
    entryPoints: ['bench/support/decryptionProbe.ts'],
    bundle: true,
    write: false,
  });
  return `${outputFiles[0]?.text}; measureDecryption(${JSON.stringify(answer)}, '${sandboxKeys.answer}')`;
}

const reportRatio = (path: string, value: number, atMost?: number) =>
  report({
    name: `Decryption: a 4 MB answer against parsing its plain text, ${path}`,
    value,
    unit: 'times',
    atMost,
  });

test("the phone's code, without a JIT and with Node's cipher for the native one", async () => {
  const script = await probe({
    platform: 'node',
    alias: { 'react-native-quick-crypto': './testing/phone/quickCrypto.ts' },
  });
  const input = `${script}.then((ratio) => process.stdout.write(String(ratio)))`;
  reportRatio(
    'phone',
    Number(execFileSync(process.execPath, ['--jitless'], { input, encoding: 'utf8', stdio: 'pipe' })),
    4,
  );
});

// Only equipment, so it has no target.
test("the browser's code", async ({ page }) => {
  reportRatio('browser', await page.evaluate<number>(await probe({ resolveExtensions: ['.web.ts', '.ts', '.js'] })));
});
