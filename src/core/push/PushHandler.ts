import type { LinkNavigation } from '#/core/links/FeatureLink';
import type { AppThunk } from '#/core/state/types';

/** A push message, or an item of the notification centre. Its data come from outside and may lack any field. */
export type NotificationRecord = {
  messageCode?: string;
  notificationId?: string;
  isRead?: boolean;
  data?: Readonly<Record<string, string>>;
};

/** Opens what a message is about. It acts at once, or answers with an asynchronous action that is then dispatched. */
// biome-ignore lint/suspicious/noConfusingVoidType: a handler need not answer
export type PushHandler = (record: NotificationRecord, navigation: LinkNavigation) => AppThunk<unknown> | void;
