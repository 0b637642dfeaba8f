import type { LogBackEnd } from './LogBackEnd';

/** Writes nothing: other apps and anybody with a cable can read a phone's console. */
export class ConsoleLogger implements LogBackEnd {
  readonly className = 'ConsoleLogger';
  init(): void {}
  debug(): void {}
  info(): void {}
  warn(): void {}
  error(): void {}
  addBreadcrumb(): void {}
  setUser(): void {}
  clearUser(): void {}
  setIdxDeviceId(): void {}
  setLocale(): void {}
}
