import type { LogTag } from './logTags';

export type LogLevel = 'debug' | 'info' | 'warn' | 'error';
export type LogData = Readonly<Record<string, unknown>>;

export type BreadcrumbCategory =
  | 'ANTI_MALWARE'
  | 'APP_ICON_CHANGE'
  | 'AUTH'
  | 'COMMON'
  | 'DAON'
  | 'FIDO_ENROLLMENT'
  | 'FORGOT_PASSCODE'
  | 'INVESTMENTS'
  | 'LENDING'
  | 'LOGIN'
  | 'REBINDING'
  | 'SELFIE_SETUP'
  | 'STEP_UP'
  | 'UPDATE_BIOMETRIC';

export type Breadcrumb = { category: BreadcrumbCategory; message: string; data?: LogData };

export type LogUser = { customerId: string; accessTokenExpireAt?: string; extendedStatus?: string | null };

export type LogBackEnd = Record<LogLevel, (what: unknown, data: LogData, tag?: LogTag) => void> & {
  /** Spelled out, because a release build shortens the names of classes. */
  readonly className: string;
  init(): void;
  addBreadcrumb(breadcrumb: Breadcrumb): void;
  setUser(user: LogUser): void;
  clearUser(): void;
  setIdxDeviceId(idxDeviceId: string): void;
  setLocale(locale: string): void;
};
