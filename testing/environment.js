const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');

const machineZone = process.env.TZ;

function setZone(zone) {
  if (zone) process.env.TZ = zone;
  else delete process.env.TZ;
}

// Left to itself, Node tidies up a worker's whole heap before it ends, for longer than the half second after which Jest
// ends it by force. What is still forced says what it has open. Where only Jest complains, a busy system was slow to end the
// worker or to free its memory.
if (process.send) {
  process.once('beforeExit', () => process.kill(process.pid, 'SIGKILL'));
  process.once('SIGTERM', () => {
    const open = process.getActiveResourcesInfo().filter((resource) => resource !== 'PipeWrap');
    if (open.length > 0) console.error(`A test worker had to be ended. Still open: ${open.join(', ')}.`);
    process.exit(1);
  });
}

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
    // A test sees only a copy of `process.env`, so the clock's zone has to be set from here.
    this.global.setProcessZone = setZone;
  }

  async teardown() {
    setZone(machineZone);
    await super.teardown();
  }
};
