/*
 * Tests the file helpers on a simulated device, whose free space, system and failures each test
 * sets for itself. That state is shared, so it is reset before each test, and spies are removed
 * afterwards so that a faked clock or console does not reach the next one.
 */
import { files } from '@/platform/files';
import { simulator } from '@/platform/simulator';
import { transport } from '@/platform/transport';
import { cleanupTemporaryFiles, formatBytes, handleStorageError, safeDownloadFile, safeWriteFile } from './files';

const path = `${files.cacheDirectory}/file`;

beforeEach(() => simulator.reset());
afterEach(() => jest.restoreAllMocks());

// A write needs its size plus 10 percent: 900 bytes need 990, but 910 need 1001. The three
// characters "ş€🏠" take 2 + 3 + 4 = 9 bytes, so 101 copies need 999.9. Four base64 characters hold
// 3 bytes.
test.each([
  ['a', 900, 'utf8', true],
  ['a', 910, 'utf8', false],
  ['ş€🏠', 101, 'utf8', true],
  ['ş€🏠', 102, 'utf8', false],
  ['AAAA', 303, 'base64', true],
  ['AAAA', 304, 'base64', false],
] as const)('with 1,000 bytes free, %s × %i in %s is written: %s', async (text, count, encoding, fits) => {
  simulator.write('disk', { freeSpace: 1000 });
  const result = await safeWriteFile(path, text.repeat(count), encoding);
  expect(result).toEqual(fits ? { success: true } : { success: false, error: 'device_storage_full' });
  expect(await files.exists(path)).toBe(fits);
});

// An unreadable disk counts as full, whatever the error says. A failed write is judged by its
// message.
test.each([
  ['files.getDiskSpace', 'unreadable', 'device_storage_full'],
  ['files.write', 'EACCES', 'storage_permission_denied'],
] as const)('when %s fails with %s, a write answers %s', async (operation, message, error) => {
  jest.spyOn(console, 'error').mockImplementation();
  simulator.fail(operation, message);
  expect(await safeWriteFile(path, 'a')).toEqual({ success: false, error });
});

// An announced size gets the 10 percent margin. Without one, exactly 50 MB free is enough, and one
// byte less is not.
test.each([
  ['900', 1000, true],
  ['910', 1000, false],
  [null, 50 * 2 ** 20, true],
  [null, 50 * 2 ** 20 - 1, false],
])('a file announced as %s bytes is downloaded with %i free: %s', async (length, freeSpace, fits) => {
  const head = new Response(null, { headers: length ? { 'Content-Length': length } : {} });
  jest.spyOn(transport, 'send').mockResolvedValue(head);
  jest.spyOn(files, 'download').mockResolvedValue();
  simulator.write('disk', { freeSpace });
  const result = await safeDownloadFile('https://files.example/report.pdf', path);
  expect(result).toEqual(fits ? { success: true, path } : { success: false, error: 'device_storage_full' });
});

// The rules are tried in order, so ENOSPC wins over "permission" in the same message. They respect
// case, which is why "Permission" stays generic.
test.each([
  [new Error('ENOSPC: no permission'), 'device_storage_full'],
  ['ENOENT', 'file_not_found'],
  [new Error('Permission'), 'storage_error_generic'],
  [undefined, 'storage_error_generic'],
])('%s is %s', (error, key) => {
  expect(handleStorageError(error)).toBe(key);
});

test.each([
  ['ios', 23, true],
  ['ios', 25, false],
  ['android', 25, false],
] as const)('on %s a file of %i hours survives the clean-up: %s', async (os, hours, survives) => {
  simulator.write('device', { os });
  await files.write(path, 'a');
  // Moving the clock after the write ages the file without waiting.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + hours * 3_600_000);
  // True means that the folder could be listed, not that something was deleted.
  expect(await cleanupTemporaryFiles()).toBe(true);
  expect(await files.exists(path)).toBe(survives);
});

// The unit changes at 1024, so 1000 stays in bytes. Trailing zeros are dropped: 1536 / 1024 reads
// 1.5, not 1.50.
test('byte counts read in their own unit', () => {
  expect([0, 1000, 1536, 1048576, 123456789].map((bytes) => formatBytes(bytes))).toEqual([
    '0 Bytes',
    '1000 Bytes',
    '1.5 KB',
    '1 MB',
    '117.74 MB',
  ]);
});
