/*
 * Tells a customer how an application for fixed-term cover ended. FixedTermSuccess works out the
 * wording from the policy's status and dates, and the private drawer above it only lays that out.
 * There are three outcomes: in review, bought but not yet started, and bought.
 */
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatDateRange } from '#/components/dates/formatDateRange';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { MenuModalMainIcon } from '#/designKit/successMenu/MenuModalMainIcon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { hasStatusIn, IN_REVIEW_STATUSES, isUpcomingPolicy } from '#/domain/insurance/insuranceConstants';
import type { PurchasedPolicy } from './definePolicySubmission';
import '../texts';
import './applicationTexts';

type Props = { isVisible: boolean; title: string; description: string; onPressContinue: () => void };

/**
 * Closing the menu and pressing its button run the same callback, so the customer moves on either
 * way and the caller has a single exit to handle. The cancel button is hidden because nothing is
 * left to cancel.
 */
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
  /**
   * Its status decides between review and success, its start date the title, and its period and
   * number fill the description.
   */
  policy: PurchasedPolicy;
  isVisible: boolean;
  onClose: () => void;
}) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  // The locale hook is called inside the argument list, which is allowed because this line runs on
  // each render.
  const period = formatDateRange(policy.coverageStartDate, policy.coverageEndDate, useLocale());
  const isInReview = hasStatusIn(IN_REVIEW_STATUSES)(policy);
  // The hook for today's date runs here even for a policy in review. Putting this behind
  // isInReview would make the hook conditional and break React's rule that hooks run in the same
  // order. Today is taken in Hong Kong time, not from the device's time zone.
  const successTitle = isUpcomingPolicy(policy, useHongKongToday())
    ? t('insurance.purchase.success.upcoming', { date: formatStatementDate(policy.coverageStartDate, dates) })
    : t('insurance.purchase.success.title');
  // Review outranks the dates: a policy in review that starts next week gets the review title, not
  // the upcoming one, and its description leaves out the policy number and period. Once out of
  // review, the same policy is titled with its start date.
  return (
    <InsuranceApplicationSuccessDrawer
      isVisible={isVisible}
      title={isInReview ? t('insurance.purchase.inReview.title') : successTitle}
      description={
        isInReview
          ? t('insurance.purchase.inReview.description')
          : t('insurance.applicationSuccess.description', { policyId: policy.policyId, period })
      }
      onPressContinue={onClose}
    />
  );
}

/**
 * Centres the tick above the texts, with padding at the sides and below.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingHorizontal: Spacings.L, paddingBottom: Spacings.L },
});
