/*
 * Tells customers in a headline and a subline where they stand. Cover in force comes first, then a
 * policy yet to start, then one in review, and an offer if there is none of these.
 */
import '../texts';
import { View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import {
  filterActivePolicies,
  findComingStart,
  hasStatusIn,
  IN_REVIEW_STATUSES,
  isUpcomingPolicy,
  type PolicyWithStatus,
} from '#/domain/insurance/insuranceConstants';

export function InsuranceHubHeaderContent({ policies }: { policies: readonly PolicyWithStatus[] }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const today = useHongKongToday();
  const comingStart = findComingStart(policies, today);
  // Policies yet to start are left out, so one running and one coming give a count of 1 and the
  // subline for one. Both checks use the same today, which keeps them in step with comingStart.
  const count = policies.filter((policy) => filterActivePolicies(policy) && !isUpcomingPolicy(policy, today)).length;
  const withoutCover = policies.some(hasStatusIn(IN_REVIEW_STATUSES)) ? 'inReview' : 'offer';
  // Used only when count is 0.
  const standing = comingStart ? 'upcoming' : withoutCover;
  const withCover = count === 1 ? 'one' : 'several';

  return (
    <View testID="InsuranceHubStanding">
      <Text type="H2BoldWhite" role="heading" aria-level={2}>
        {t(`insurance.insuranceHub.headline.${count > 0 ? 'covered' : standing}`, {
          date: comingStart ? formatStatementDate(comingStart, dates) : '',
        })}
      </Text>
      <Text type="Label1LightWhite" mt="XS">
        {t(`insurance.insuranceHub.subline.${count > 0 ? withCover : standing}`, { count })}
      </Text>
    </View>
  );
}
