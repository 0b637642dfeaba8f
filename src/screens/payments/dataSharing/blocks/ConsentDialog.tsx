/*
 * Shows the popup that belongs to the current flow status. A table gives the translation keys by
 * status, and a missing button key means that the button is left out. The caller supplies what the
 * primary button does under the same status, while the secondary button dismisses, except where
 * chat is offered.
 */
import '../texts';
import { formatSeconds } from '#/components/dates/formatSeconds';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { Text } from '#/designKit/text/Text';
import { IADSFlowStatus } from './IADSFlowStatus';

type DialogTexts = Partial<Record<'title' | 'description' | 'okButton' | 'cancelButton', TextKey>>;

/**
 * The Record type demands an entry for each status, so a new one does not compile until its texts
 * are decided. None and Loading are empty because the popup is hidden for them. Sharing has no
 * buttons, so the customer has nothing to press while the request runs.
 */
const CONSENT_DIALOG_TRANSLATION_STRINGS: Record<IADSFlowStatus, DialogTexts> = {
  None: {},
  Loading: {},
  Sharing: { title: 'common.iads.dialog.sharing.title', description: 'common.iads.dialog.sharing.description' },
  Decline: {
    title: 'common.iads.dialog.decline.title',
    description: 'common.iads.dialog.decline.description',
    okButton: 'common.iads.dialog.decline.ok',
    cancelButton: 'common.back',
  },
  DoNotShare: {
    title: 'common.iads.dialog.doNotShare.title',
    description: 'common.iads.dialog.doNotShare.description',
    okButton: 'common.iads.dialog.doNotShare.ok',
    cancelButton: 'common.back',
  },
  Removed: {
    title: 'common.iads.dialog.removed.title',
    description: 'common.iads.dialog.removed.description',
    okButton: 'common.cta.done',
  },
  Revoke: {
    title: 'common.iads.dialog.revoke.title',
    description: 'common.iads.dialog.revoke.description',
    okButton: 'common.iads.dialog.revoke.ok',
    cancelButton: 'common.cta.cancel',
  },
  TimeOut: {
    title: 'common.iads.dialog.timeOut.title',
    description: 'common.iads.dialog.timeOut.description',
    okButton: 'common.cta.ok',
  },
  RedirectionFailed: {
    title: 'common.iads.dialog.failed.title',
    description: 'common.iads.dialog.failed.description',
    okButton: 'common.tryAgain',
    cancelButton: 'common.cta.cancel',
  },
  RedirectionFailedMax: {
    title: 'common.iads.dialog.failed.title',
    description: 'common.iads.dialog.failedMax.description',
    okButton: 'common.tryAgain',
    cancelButton: 'common.iads.dialog.failedMax.chat',
  },
};

/**
 * The countdown appears only for these statuses, and only if `remaining` is given.
 */
const DIALOG_STATUSES_WITH_LOADING: readonly IADSFlowStatus[] = [IADSFlowStatus.Sharing];

type Props = {
  status: IADSFlowStatus;
  /** The client or the other bank. */
  name?: string;
  /** What the primary button does, by status. */
  actions: Partial<Record<IADSFlowStatus, () => void>>;
  /**
   * Also runs when the popup is cancelled in a status that has a `cancelButton`.
   */
  onDismiss: () => void;
  /** Given while chat is available. */
  onChat?: () => void;
  /** Milliseconds, on a screen that counts down. */
  remaining?: number;
};

/**
 * The empty default gives the `client` placeholder a string where the caller has no name to show.
 */
export function ConsentDialog({ status, name = '', actions, onDismiss, onChat, remaining }: Props) {
  const t = useTranslation();
  const { title, description, okButton, cancelButton } = CONSENT_DIALOG_TRANSLATION_STRINGS[status];
  const isSharing = status === IADSFlowStatus.Sharing;

  // The table's `cancelButton` decides first whether there is a second button at all. TimeOut has
  // none, and Revoke gets its own label with `onDismiss`.
  function getSecondaryButton() {
    if (!cancelButton) return undefined;
    if (status !== IADSFlowStatus.RedirectionFailedMax) return { label: t(cancelButton), onPress: onDismiss };
    // The table's label for this status promises chat. Without `onChat` the button therefore
    // becomes a plain close, which leaves the customer a way out beside trying again.
    return onChat ? { label: t(cancelButton), onPress: onChat } : { label: t('common.cta.close'), onPress: onDismiss };
  }

  // Cancelling runs `onDismiss` where a cancel button exists. In a status with only a primary
  // button, such as Removed, it counts as pressing that button, so the caller's follow-up is not
  // skipped. For Sharing it does nothing unless the caller gives an action. A `remaining` of 0
  // still shows the countdown, since the check is against undefined; 61500 passes '61' as the
  // seconds, rounded down.
  return (
    <PopupAlert
      isVisible={status !== IADSFlowStatus.None && status !== IADSFlowStatus.Loading}
      isLoading={isSharing}
      aboveComponent={isSharing ? <LoadingWheel /> : undefined}
      title={title && t(title, { client: name })}
      description={description && t(description, { client: name })}
      primaryButton={okButton && { label: t(okButton), onPress: actions[status] }}
      secondaryButton={getSecondaryButton()}
      onCancel={cancelButton ? onDismiss : actions[status]}
      centerComponent={
        remaining !== undefined && DIALOG_STATUSES_WITH_LOADING.includes(status) ? (
          <Text type="H2MediumBlack" textAlign="center" hasTabularFigures>
            {t('common.sessionTimeout.alert.countdown', {
              countdown: formatSeconds(remaining, 'LONG'),
              seconds: String(Math.floor(remaining / 1000)),
            })}
          </Text>
        ) : undefined
      }
    />
  );
}
