/*
 * Asks the customer to confirm that the loan is to wait, with a two-part explanation. It keeps no
 * state of its own: the parent decides when it is visible and receives both answers through
 * callbacks.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { Text } from '#/designKit/text/Text';

/**
 * The onPress handler hides the drawer itself, as postpone does in PostLoanOnboarding.
 */
type Props = { isVisible: boolean; onDismiss: () => void; onPress: () => void };

export function InstantLoanLaterDrawer({ isVisible, onDismiss, onPress }: Props) {
  const t = useTranslation();
  return (
    <CustomMenuModal
      cancelLabel={t('common.back')}
      isVisible={isVisible}
      onClose={onDismiss}
      title={t('loanOnCard.loanOnboarding.getInstantLoanLaterDrawer.title')}
      primaryBtn={{ label: t('common.cta.confirm'), onPress }}
    >
      {(['firstPart', 'secondPart'] as const).map((part) => (
        <Text key={part} type="Label2LightBlack" mx="L" my="S">
          {t(`loanOnCard.loanOnboarding.getInstantLoanLaterDrawer.description.${part}`)}
        </Text>
      ))}
    </CustomMenuModal>
  );
}
