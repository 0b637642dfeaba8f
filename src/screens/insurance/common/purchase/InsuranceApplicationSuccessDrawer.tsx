import { StyleSheet, View } from 'react-native';
import { formatDateRange } from '#/components/dates/formatDateRange';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { MenuModalMainIcon } from '#/designKit/successMenu/MenuModalMainIcon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { hasStatusIn, IN_REVIEW_STATUSES } from '#/domain/insurance/insuranceConstants';
import type { PurchasedPolicy } from './definePolicySubmission';
import '../texts';
import './applicationTexts';

type Props = { isVisible: boolean; title: string; description: string; onPressContinue: () => void };

function InsuranceApplicationSuccessDrawer({ isVisible, title, description, onPressContinue }: Props) {
  const t = useTranslation();
  return (
    <CustomMenuModal
      isVisible={isVisible}
      theme="Trust"
      hideCancelButton
      aria-label={title}
      onClose={onPressContinue}
      primaryBtn={{ label: t('insurance.travel.applicationSuccess.cta'), onPress: onPressContinue }}
    >
      <View style={styles.content}>
        <MenuModalMainIcon icon="tick" />
        <Text type="H3MediumBlack" role="heading" textAlign="center" mt="M">
          {title}
        </Text>
        <Text type="BodyLightGrey700" textAlign="center" mt="XS">
          {description}
        </Text>
      </View>
    </CustomMenuModal>
  );
}

/** The outcome of an application for cover with a fixed period. */
export function FixedTermSuccess({
  policy,
  isVisible,
  onClose,
}: {
  policy: PurchasedPolicy;
  isVisible: boolean;
  onClose: () => void;
}) {
  const t = useTranslation();
  const period = formatDateRange(policy.coverageStartDate, policy.coverageEndDate, useLocale());
  const isInReview = hasStatusIn(IN_REVIEW_STATUSES)(policy);
  return (
    <InsuranceApplicationSuccessDrawer
      isVisible={isVisible}
      title={t(isInReview ? 'insurance.purchase.inReview.title' : 'insurance.purchase.success.title')}
      description={
        isInReview
          ? t('insurance.purchase.inReview.description')
          : t('insurance.applicationSuccess.description', { policyId: policy.policyId, period })
      }
      onPressContinue={onClose}
    />
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingHorizontal: Spacings.L, paddingBottom: Spacings.L },
});
