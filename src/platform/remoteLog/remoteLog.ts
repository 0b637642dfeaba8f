import { chooseModule } from '#/platform/standIns/chooseModule';
import { outboxOf } from '#/platform/standIns/outbox';

export type RemoteLogRecord = {
  readonly kind: 'debug' | 'info' | 'warn' | 'error' | 'breadcrumb' | 'viewStart' | 'viewStop';
  readonly message: string;
  readonly attributes: unknown;
};

/** The service that collects the app's log. */
type RemoteLog = {
  start(settings: { environment: string; appVersion: string }): void;
  send(record: RemoteLogRecord): void;
};

declare module '#/platform/standIns/chooseModule' {
  interface VendorModules {
    remoteLog: RemoteLog;
  }
}

export const remoteLog = chooseModule('remoteLog', () => {
  const send = outboxOf('remoteLog');
  return { start: (settings) => send('start', settings), send: ({ kind, ...record }) => send(kind, record) };
});
