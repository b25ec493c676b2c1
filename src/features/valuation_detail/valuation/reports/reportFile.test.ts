import { sandbox } from '@testing/sandbox';
import { themeColors } from '@/core/theme/palette';
import { files } from '@/platform/files';
import { simulator } from '@/platform/simulator';
import { keepReport, openReport, reportFileOf } from './reportFile';
import { viewerPage } from './viewerPage';

function fileOf(TasinmazDegeriId: number | string, userId = 'u1') {
  const file = reportFileOf({ TasinmazDegeriId, Status: 100, Name: '', CreateDate: '' }, userId);
  if (!file) throw new Error('The report has no file.');
  return file;
}

const savedIn = async (directory: string) => (await files.list(`file:///${directory}`)).map(({ name }) => name);

beforeEach(() => jest.spyOn(console, 'error').mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

test('hostile ids reach neither another path, nor another directory, nor the page', () => {
  const { name, pdfUrl, viewerUrl } = fileOf('../"><script>&x=#', '..');

  expect(name).toMatch(/^\w+\.pdf$/);
  expect(new URL(pdfUrl).pathname).toMatch(/\/reports\/[^/]+\/[^/]+\/[^/]+\.pdf$/);
  expect([...new URL(viewerUrl).searchParams]).toEqual([['file', pdfUrl]]);
  expect(viewerPage(`${viewerUrl}"><script>`, themeColors.light)).not.toContain('<script>');
});

describe.each([
  ['ios', 'documents'],
  ['android', 'downloads'],
] as const)('on %s', (os, directory) => {
  beforeEach(() => {
    simulator.write('device', { os });
    sandbox().answer('/reports/u1/5/5.pdf', 'the report');
  });

  test('a download needs 50 MiB of free space', async () => {
    simulator.write('disk', { freeSpace: 52_428_799 });
    expect(await keepReport(fileOf(5))).toEqual({ error: 'device_storage_full' });
    expect(sandbox().requestsTo(/5\.pdf/)).toEqual([]);

    simulator.write('disk', { freeSpace: 52_428_800 });
    expect(await keepReport(fileOf(5))).toEqual({ address: `file:///${directory}/5.pdf` });
  });

  test('a refusal is not saved as a report', async () => {
    expect(await keepReport(fileOf(6))).toEqual({ error: 'storage_error_generic' });
    expect(await savedIn(directory)).toEqual([]);
  });

  test('a file that cannot be kept is a failure, and one that nothing opens is still saved', async () => {
    const keeping = os === 'ios' ? 'files.write' : 'documents.copyToDownloads';
    simulator.fail(keeping, 'EACCES');
    const error = os === 'ios' ? 'storage_permission_denied' : 'storage_error_generic';
    expect(await keepReport(fileOf(5))).toEqual({ error });

    simulator.recover(keeping);
    expect(await keepReport(fileOf(5))).toEqual({ address: `file:///${directory}/5.pdf` });
    expect(await savedIn(directory)).toEqual(['5.pdf']);
    simulator.fail('documents.open');
    expect(await openReport(`file:///${directory}/5.pdf`)).toBe(false);
  });
});
