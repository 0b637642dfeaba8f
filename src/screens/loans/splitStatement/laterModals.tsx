/*
 * Two dialogs that ask the customer to confirm putting something off: looking at a scheduled
 * repayment, or paying the rest of the statement. Neither holds any state, so the caller decides
 * when they show and has to hide them again in its callbacks. The bare import of `./texts` runs
 * the definitions of the keys used here.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { isVisible: boolean; onConfirm: () => void; onDismiss: () => void };

/**
 * Confirming and backing out are separate callbacks; nothing is rescheduled in here.
 */
export function SplitStatementRescheduleLaterModal({ isVisible, onConfirm, onDismiss }: Props) {
  const t = useTranslation();
  return (
    <CustomMenuModal
      cancelLabel={t('common.back')}
      isVisible={isVisible}
      title={t('loanOnCard.splitStatementSuccess.reschedule.title')}
      primaryBtn={{ label: t('common.cta.confirm'), onPress: onConfirm }}
      onClose={onDismiss}
    >
      <View style={styles.reschedule}>
        <Text type="Label2LightBlack">{t('loanOnCard.splitStatementSuccess.reschedule.description1')}</Text>
        <Text type="Label2LightBlack" mt="SM">
          {t('loanOnCard.splitStatementSuccess.reschedule.description2')}
        </Text>
      </View>
    </CustomMenuModal>
  );
}

export function SplitStatementRepayLaterModal({ isVisible, onConfirm, onDismiss }: Props) {
  const t = useTranslation();
  return (
    <CustomMenuModal
      cancelLabel={t('common.back')}
      isVisible={isVisible}
      title={t('loanOnCard.splitStatement.repayLater.title')}
      primaryBtn={{ label: t('common.cta.confirm'), onPress: onConfirm }}
      onClose={onDismiss}
    >
      <Text type="Label2LightGrey700" px="XL" pb="XL">
        {t('loanOnCard.splitStatement.repayLater.description')}
      </Text>
    </CustomMenuModal>
  );
}

/**
 * `minHeight` holds the space at 120 even if the two texts are shorter, and lets longer ones grow.
 */
const styles = StyleSheet.create({ reschedule: { minHeight: 120, paddingHorizontal: Spacings.L + Spacings.M } });
