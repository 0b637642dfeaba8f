/*
 * Tells the user that the application is declined, with a single button that runs the caller's
 * `onClose`; where to go next is left to the caller.
 */
import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { SorryScreen } from '#/designKit/sorryScreen/SorryScreen';

export function BalconNotAvailable({ onClose }: { onClose: () => void }) {
  const t = useTranslation();
  return (
    <SorryScreen
      title={t('personalLoan.balcon.application.declined.title')}
      description={t('personalLoan.balcon.application.declined.description')}
      primaryBtn={{ label: t('common.cta.ok'), onPress: onClose }}
    />
  );
}
