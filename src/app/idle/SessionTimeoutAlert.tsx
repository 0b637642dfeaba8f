/*
 * Presents the count-down alert and passes the customer's answer back. It holds no state:
 * IdleGuard feeds it from the idle timer's reports, and each button calls a callback that acts on
 * the timer or the session. The alert therefore goes away when the caller's next value says so,
 * not on the press itself.
 */
import './texts';
import { formatSeconds } from '#/components/dates/formatSeconds';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { Text } from '#/designKit/text/Text';

type Props = {
  /**
   * IdleGuard passes false while no count-down is due, and then sends 0 as the time.
   */
  isVisible: boolean;
  /** The time left, in milliseconds. */
  seconds: number;
  /**
   * Leads to the timer's stay(), whose check reports null and so hides the alert.
   */
  onPressStay: () => void;
  onPressLogout: () => void;
};

export function SessionTimeoutAlert({ isVisible, seconds, onPressStay, onPressLogout }: Props) {
  const t = useTranslation();
  const countdown = formatSeconds(seconds, 'LONG');

  return (
    <PopupAlert
      isVisible={isVisible}
      opensByItself
      isUninterrupted
      title={t('common.sessionTimeout.alert.title')}
      description={t('common.sessionTimeout.alert.description')}
      primaryButton={{ label: t('common.sessionTimeout.alert.primaryButton'), onPress: onPressStay }}
      secondaryButton={{ label: t('common.sessionTimeout.alert.secondaryButton'), onPress: onPressLogout }}
    >
      <Text type="H2MediumBlack" role="timer" textAlign="center" hasTabularFigures>
        {t('common.sessionTimeout.alert.countdown', { countdown, seconds: String(seconds) })}
      </Text>
    </PopupAlert>
  );
}
