import { createServer } from 'node:http';
import { dialogs } from './dialogs';
import { files } from './files';
import { keyValueStore } from './keyValueStore';
import { pushPlatform } from './pushPlatform';
import { simulator } from './simulator';
import { transport } from './transport';
import { TransportFailure } from './transport/interface';

beforeEach(simulator.reset);

test('the transport tells an unparsable body, a cancelled request and a dead server apart', async () => {
  const server = createServer((request, response) => request.url === '/garbage' && response.end('<html>'));
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const address = server.address();
  const origin = `http://127.0.0.1:${typeof address === 'object' && address?.port}`;

  await expect((await transport.send(`${origin}/garbage`)).json()).rejects.toThrow(TransportFailure.Unparsable);
  await expect(transport.send(`${origin}/stall`, { signal: AbortSignal.timeout(20) })).rejects.toMatchObject({
    name: 'AbortError',
  });
  server.closeAllConnections();
  await new Promise((resolve) => server.close(resolve));
  await expect(transport.send(origin)).rejects.toThrow(TransportFailure.Unreachable);
});

test('the disk is as strict as a real one', async () => {
  const [levels, sibling] = [`${files.cacheDirectory}/levels`, `${files.cacheDirectory}/levels.json`];
  await expect(files.write(`${levels}/a`, 'x')).rejects.toThrow('ENOENT');

  await files.makeDirectory(`${levels}/`);
  await files.write(`${levels}/a`, 'xZ8=', 'base64');
  await files.write(sibling, 'x');
  expect(await files.read(`${levels}/a`)).toBe('ş');

  await files.remove(levels);
  expect(await files.list(files.cacheDirectory)).toMatchObject([{ path: sibling, size: 1 }]);
  simulator.write('disk', { freeSpace: 1 });
  await expect(files.write(sibling, 'xx')).rejects.toThrow('ENOSPC');
});

test('a test can make one operation or a whole facility fail, and a reset undoes everything', async () => {
  keyValueStore.setItem('a', '1');
  await pushPlatform.setInboxMessageAsClicked('inbox-2');
  simulator.fail('keyValueStore.setItem');
  simulator.fail('pushPlatform', 'down');

  expect(() => keyValueStore.setItem('a', '2')).toThrow();
  expect(keyValueStore.getItem('a')).toBe('1');
  await expect(pushPlatform.getInboxMessages(0, 1)).rejects.toThrow('down');

  simulator.reset();
  expect(keyValueStore.getAllKeys()).toEqual([]);
  expect(await pushPlatform.getInboxMessages(0, 1)).toMatchObject([{ smsg_id: 'inbox-2', is_clicked: false }]);
});

test('a dialog can be answered without a page', async () => {
  const answer = dialogs.prompt({ title: 'Why?', confirmText: 'Send', cancelText: 'Cancel' });
  simulator.answerDialog('Send', 'Sold');
  expect(await answer).toBe('Sold');
  expect(simulator.topDialog()).toBeUndefined();
});
