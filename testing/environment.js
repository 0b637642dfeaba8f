const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');

/** Keeps Node's own network within reach, which the presets replace, so that tests can call a real local bank. */
module.exports = class extends ReactNativeEnvironment {
  constructor(...parameters) {
    super(...parameters);
    this.global.nodeNetwork = { fetch, Headers, Request, Response, FormData, Blob, WebSocket, URL, URLSearchParams };
  }
};
