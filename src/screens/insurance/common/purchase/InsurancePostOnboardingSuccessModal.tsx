import '../texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { MenuModalMainIcon } from '#/designKit/successMenu/MenuModalMainIcon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { hasStatusIn, IN_REVIEW_STATUSES } from '#/domain/insurance/insuranceConstants';
import { PAYMENT_METHOD_LABELS } from '../payment/usePaymentMethods';
import type { PurchasedPolicy } from './definePolicySubmission';

type Props = { policy: PurchasedPolicy; isVisible: boolean; onClose: () => void };

export function InsurancePostOnboardingSuccessModal({ policy, isVisible, onClose }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const outcome = hasStatusIn(IN_REVIEW_STATUSES)(policy) ? 'inReview' : 'success';
  const title = t(`insurance.purchase.${outcome}.title`);

  return (
    <CustomMenuModal
      isVisible={isVisible}
      theme="Trust"
      hideCancelButton
      aria-label={title}
      onClose={onClose}
      primaryBtn={{ label: t('common.cta.done'), onPress: onClose }}
    >
      <View style={styles.body}>
        <MenuModalMainIcon icon={outcome === 'success' ? 'tick' : 'timer'} />
        <Text type="H3MediumBlack" role="heading" textAlign="center" mt="M">
          {title}
        </Text>
        <Text type="BodyLightGrey700" textAlign="center" mt="XS">
          {t(`insurance.purchase.${outcome}.description`)}
        </Text>
      </View>
      <KeyValueItems
        keyValues={[
          { keyTitle: t('insurance.purchase.number'), value: policy.policyId },
          {
            keyTitle: t('insurance.purchase.starts'),
            value: dates.getLocalisedFormat('dayMonthYear', policy.coverageStartDate),
            isFieldHidden: outcome === 'inReview',
          },
          { keyTitle: t('insurance.purchase.payFrom'), value: t(PAYMENT_METHOD_LABELS[policy.paymentMethod]) },
        ]}
      />
    </CustomMenuModal>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', paddingHorizontal: Spacings.L, paddingBottom: Spacings.M },
});
