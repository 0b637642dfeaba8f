import { config } from '#/core/config/config';
import { type RemoteLogRecord, remoteLog } from '#/platform/remoteLog/remoteLog';
import type { Breadcrumb, LogBackEnd, LogData, LogLevel, LogUser } from './LogBackEnd';
import { LoggerTypes } from './LoggerTypes';
import type { LogTag } from './logTags';
import { redact, redactText } from './redact';

class DatadogLogger implements LogBackEnd {
  readonly className = LoggerTypes.Datadog.value;

  /** Goes with every record. */
  private context: { user?: LogUser; idxDeviceId?: string; locale?: string; buildNumber?: string } = {};

  readonly debug = this.writerFor('debug');
  readonly info = this.writerFor('info');
  readonly warn = this.writerFor('warn');
  readonly error = this.writerFor('error');

  init(): void {
    remoteLog.start({ environment: config.envName, appVersion: config.appVersion });
  }

  addBreadcrumb({ category, message, data }: Breadcrumb): void {
    this.send('breadcrumb', message, { category, data });
  }

  startView(key: string, name: string): void {
    this.send('viewStart', name, { key });
  }

  stopView(key: string): void {
    this.send('viewStop', key, { key });
  }

  setUser(user: LogUser): void {
    this.context.user = user;
  }

  clearUser(): void {
    this.context.user = undefined;
  }

  setIdxDeviceId(idxDeviceId: string): void {
    this.context.idxDeviceId = idxDeviceId;
  }

  setLocale(locale: string): void {
    this.context.locale = locale;
  }

  setBuildNumber(buildNumber: string): void {
    this.context.buildNumber = buildNumber;
  }

  private writerFor(level: LogLevel) {
    return (what: unknown, data: LogData, tag?: LogTag): void => {
      if (typeof what === 'string') this.send(level, what, { ...tag, data });
      else this.send(level, what instanceof Error ? what.message : 'Unknown failure', { ...tag, data, error: what });
    };
  }

  private send(kind: RemoteLogRecord['kind'], message: string, attributes: LogData): void {
    remoteLog.send({ kind, message: redactText(message), attributes: redact({ ...this.context, ...attributes }) });
  }
}

export const datadogInstance = new DatadogLogger();
