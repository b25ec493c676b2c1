const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');

/** Keeps Node's own networking within reach: the presets replace it with mocks, and `setup.ts` puts it back. */
module.exports = class extends ReactNativeEnvironment {
  constructor(config, context) {
    super(config, context);
    this.global.nodeGlobals = {
      fetch,
      Request,
      Response,
      Headers,
      FormData,
      Blob,
      URL,
      URLSearchParams,
      ReadableStream,
      TextDecoder,
      TextDecoderStream,
      AbortController,
      AbortSignal,
    };
  }
};
