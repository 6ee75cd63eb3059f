const PhoneEnvironment = require('jest-expo/src/preset/nativeEnvironment');

require('./workerExit');

/** Lets a test start a local server, and reach it: inside the test, `fetch` is the phone's, which is native. */
module.exports = class extends PhoneEnvironment {
  async setup() {
    await super.setup();
    this.global.machine = {
      fetch,
      startBackend: () => require('tsx/cjs/api').require('../../server/index.ts', __filename).startBackend(),
    };
  }
};
