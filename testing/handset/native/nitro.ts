// The key-value store in memory, and the cipher over Node's.
import { Buffer } from 'node:buffer';
import { createDecipheriv, getCipherInfo } from 'node:crypto';
import { host } from './host';
import { stub, toArrayBuffer, versionOf } from './stub';

const { store } = host;

const keyValueStore = stub({
  getString: (key: string) => store[key],
  set(key: string, value: unknown) {
    if (!key || typeof value !== 'string') throw new Error(`The store cannot keep ${value} under "${key}".`);
    store[key] = value;
  },
  remove: (key: string) => delete store[key],
  getAllKeys: () => Object.keys(store),
});

const hybridObjects: Record<string, object> = {
  MMKVPlatformContext: { getBaseDirectory: () => '/mmkv' },
  MMKVFactory: { defaultMMKVInstanceId: 'mmkv.default', createMMKV: () => keyValueStore },
  Utils: {
    stringToBuffer: (text: string, encoding: BufferEncoding) => toArrayBuffer(Buffer.from(text, encoding)),
    bufferToString: (buffer: ArrayBuffer, encoding: BufferEncoding, start?: number, end?: number) =>
      Buffer.from(buffer).toString(encoding, start, end),
  },
  Cipher: { getCipherInfo: (name: string) => getCipherInfo(name) },
  CipherFactory: {
    createCipher({ cipherType, cipherKey }: { cipherType: string; cipherKey: ArrayBuffer }) {
      const decipher = createDecipheriv(cipherType, Buffer.from(cipherKey), null);
      return {
        update: (data: ArrayBuffer) => toArrayBuffer(decipher.update(Buffer.from(data))),
        final: () => toArrayBuffer(decipher.final()),
      };
    },
  },
};

const NitroModulesProxy = stub({
  version: versionOf('react-native-nitro-modules'),
  createHybridObject: (name: string) => stub(hybridObjects[name]),
  box: (object: object) => ({ unbox: () => object }),
});

export const nitroModule = { install: () => void Object.assign(globalThis, { NitroModulesProxy }) };
