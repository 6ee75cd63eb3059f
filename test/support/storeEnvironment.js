const { TestEnvironment } = require('jest-environment-jsdom');

require('./workerExit');

/** A page whose origin is a local server of its own, as in the browser; tests reach it as `backend`. */
module.exports = class StoreEnvironment extends TestEnvironment {
  async setup() {
    await super.setup();
    const { startBackend } = require('tsx/cjs/api').require('../../server/index.ts', __filename);
    this.backend = this.global.backend = await startBackend();
    this.dom.reconfigure({ url: this.backend.url });
    // `reconfigure` leaves the origin that requests are checked against.
    this.global._origin = this.backend.url;
    const requests = this.global.XMLHttpRequest.prototype;
    // jsdom leaves the time-out of a failed request running, which would keep Jest alive for half a minute.
    Object.defineProperty(requests, 'timeout', { set() {} });
    const { open } = requests;
    const { faults, url } = this.backend;
    requests.open = function (method, address, ...rest) {
      if (new URL(address, url).hostname === '127.0.0.1') return open.call(this, method, address, ...rest);
      faults.push(`A request left this machine: ${address}`);
      throw new Error('Only this machine is asked');
    };
    // jsdom prints each broken connection, also those that a test asked for; the app is told of them as usual.
    const [print] = this.dom.virtualConsole.listeners('jsdomError').slice(-1);
    this.dom.virtualConsole.off('jsdomError', print);
    this.dom.virtualConsole.on('jsdomError', (error) => /Duplicate Content-Length/.test(error.message) || print(error));
    this.global.matchMedia = () => ({ matches: false, addEventListener() {}, removeEventListener() {} });
  }

  async teardown() {
    this.backend?.close();
    await super.teardown();
  }
};
