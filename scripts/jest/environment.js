// What browsers have and the test environment lacks.
const { webcrypto } = require('node:crypto');
const { TextDecoder, TextEncoder } = require('node:util');

process.env.DEBUG_PRINT_LIMIT = '0';

Object.assign(globalThis, { TextDecoder, TextEncoder });
Object.defineProperty(globalThis, 'crypto', { value: webcrypto, configurable: true });

// The page carries the settings of a bank.
const buildEnvironment = document.createElement('script');
buildEnvironment.type = 'application/json';
buildEnvironment.id = 'build-environment';
buildEnvironment.textContent = JSON.stringify({
  LOCALE: 'da-DK',
  SITECORE_API_BASE_URL: 'https://content.invalid',
  CLIENT_ID: 'client',
});
document.head.append(buildEnvironment);

// The size of a phone's screen.
Object.defineProperties(document.documentElement, {
  clientWidth: { value: 390 },
  clientHeight: { value: 844 },
});

globalThis.matchMedia = (query) => ({
  matches: false,
  media: query,
  addEventListener() {},
  removeEventListener() {},
  addListener() {},
  removeListener() {},
});

globalThis.ResizeObserver = class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

// Events bear the time of the clock that tests can set.
Object.defineProperty(Event.prototype, 'timeStamp', { get: () => performance.now() });

HTMLCanvasElement.prototype.getContext = () => ({ fillRect() {} });

// Gives the rows of long lists a size, without which none would be drawn.
require('@shopify/flash-list/jestSetup');
