import { ConsoleLogger } from './ConsoleLogger';
import { datadogInstance } from './datadogInstance';
import type { Breadcrumb, LogBackEnd, LogData, LogLevel, LogUser } from './LogBackEnd';
import type { LoggerTypes } from './LoggerTypes';
import type { LogTag } from './logTags';

// biome-ignore lint/performance/noBarrelFile: every log call needs its tags
export { Journey, Squad } from './logTags';

const backEnds: readonly LogBackEnd[] = [datadogInstance, new ConsoleLogger()];

function safely(write: () => void): void {
  try {
    write();
  } catch {
    // A log that fails has nowhere to say so, and must not fail what was being logged.
  }
}

/** An empty list counts as no list. */
function toBackEnds(write: (backEnd: LogBackEnd) => void, only: readonly LoggerTypes[] = []): void {
  for (const backEnd of backEnds) {
    if (only.length === 0 || only.some((type) => type.equals(backEnd))) safely(() => write(backEnd));
  }
}

/** `what` is a message, or whatever was caught. */
const writerFor =
  (level: LogLevel) =>
  (what: unknown, data: LogData, tag: LogTag, only?: readonly LoggerTypes[]): void =>
    toBackEnds((backEnd) => backEnd[level](what, data, tag), only);

export const Logger = {
  init: () => toBackEnds((backEnd) => backEnd.init()),
  debug: writerFor('debug'),
  info: writerFor('info'),
  warn: writerFor('warn'),
  error: writerFor('error'),
  addBreadcrumb: (breadcrumb: Breadcrumb) => toBackEnds((backEnd) => backEnd.addBreadcrumb(breadcrumb)),
  setUser: (user: LogUser) => toBackEnds((backEnd) => backEnd.setUser(user)),
  clearUser: () => toBackEnds((backEnd) => backEnd.clearUser()),
  setIdxDeviceId: (idxDeviceId: string) => toBackEnds((backEnd) => backEnd.setIdxDeviceId(idxDeviceId)),
  setLocale: (locale: string) => toBackEnds((backEnd) => backEnd.setLocale(locale)),
  setBuildNumber: (buildNumber: string) => safely(() => datadogInstance.setBuildNumber(buildNumber)),
  startView: (key: string, name: string) => safely(() => datadogInstance.startView(key, name)),
  stopView: (key: string) => safely(() => datadogInstance.stopView(key)),
};
