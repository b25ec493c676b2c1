import BlobUtil from 'react-native-blob-util';
import { system } from '../system';
import { documents } from '.';

test('the viewer gets a plain path, or an address of the media store as it is', async () => {
  const viewer = jest.mocked(system.isAndroid ? BlobUtil.android.actionViewIntent : BlobUtil.ios.openDocument);
  await documents.open('file:///My%20Files/5.pdf', 'application/pdf');
  await documents.open('content://downloads/1', 'application/pdf');

  expect(viewer.mock.calls.map(([address]) => address)).toEqual(['/My Files/5.pdf', 'content://downloads/1']);
});
