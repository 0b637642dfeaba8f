/*
 * Shows a single laisee as a full page: its cover, the amount, the other party and a date or
 * status, with buttons to close and to share. The outer component loads the activity named by the
 * route and lets it through once the type guard finds a laisee on it. The inner one then fits the
 * cover to the device and draws the page. One `look` object feeds both the visible cover and the
 * shared picture, so they show the same cover and greeting.
 */
import '../texts';
import { ScrollView, StyleSheet } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatActivityDetailDate } from '#/components/dates/screenFormatters';
import { amountWithCurrency } from '#/components/numbers/money';
import { ActivityStatus } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Gradients, GradientsBenefitTypes } from '#/designKit/colors/Gradients';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { GradientView } from '#/designKit/gradientView/GradientView';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { useGetActivityQuery } from '#/domain/activities/detail/activityDetail.generated';
import { getActivityStatusText } from '#/domain/activities/statuses/activityStatuses';
import { isLaiseeRecord, type LaiseeRecord } from '../laiseeRecords';
import { getLaiseeCoverImageBorderRadius, getLaiseeCoverImageHeight, getLaiseeCoverImageWidth } from './coverSize';
import { LaiseeCover } from './LaiseeCover';
import { useShareLaisee } from './useShareLaisee';

export function LaiseeDetailsScreen({ route }: ScreenProps<'LaiseeDetails'>) {
  const query = useGetActivityQuery({ variables: { activityId: route.params.activityId } });
  const { data: record, isLoading, refetch } = useQueryState(query, ({ customer }) => customer.activity);

  // The record is tested before `isLoading`, so details that are already there stay on the page
  // even if a later fetch sets `isLoading` again.
  if (record && isLaiseeRecord(record)) return <LaiseeDetails record={record} />;
  // Reached when loading is over and there is no laisee to show: the query brought no activity, or
  // one of another kind.
  if (!isLoading) return <FullscreenError withNavbar leftButtonType="close" refetch={refetch} />;
  return (
    <>
      <TopNavBar isTransparent leftComponent={CloseButtonProps} />
      <FullscreenLoadingWheel />
    </>
  );
}

/**
 * Kept apart from the screen so that its hooks run with a record that is known to be a laisee.
 * Inside the screen they would have to stand above the early returns and cope with a missing
 * record.
 */
function LaiseeDetails({ record }: { record: LaiseeRecord }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { width, height } = useDimensions();
  // Any movement other than CREDIT is worded as "To". The timestamp is shown just for a completed
  // record that has one; otherwise the status text takes its place.
  const { movement, counterPartyDisplayName: name, timestamp, status } = record;
  const look = { imageKey: record.laisee.coverId, message: record.message };
  const { shareLaisee, sharedLaisee } = useShareLaisee(look);

  // On a tall, narrow screen the cover would outgrow the sides.
  const fittingHeight = height * Math.min(1, (width - 2 * Spacings.L) / getLaiseeCoverImageWidth(height));
  // All three sizes come from the same fitting height, which keeps the cover's shape. At a height
  // of 1334 the cover would be 502 wide; with 251 free between the margins the factor is 0.5, the
  // fitting height 667 and the cover 251 by 418. The factor stops at 1, so a wide screen does not
  // enlarge the cover.
  const size = {
    width: getLaiseeCoverImageWidth(fittingHeight),
    height: getLaiseeCoverImageHeight(fittingHeight),
    borderRadius: getLaiseeCoverImageBorderRadius(fittingHeight),
  };

  return (
    <GradientView colors={Gradients.Benefit[GradientsBenefitTypes.Laisee]} style={styles.page}>
      <TopNavBar
        isTransparent
        leftComponent={CloseButtonProps}
        rightComponent={{ icon: 'share', label: t('common.share'), onPress: shareLaisee }}
      />
      <ScrollView tabIndex={0} contentContainerStyle={styles.body}>
        <LaiseeCover {...look} imageStyle={size} />
        <Text type="H1BoldBlack" role="heading" textAlign="center" mt="M">
          {amountWithCurrency(record.amount, record.currencyCode)}
        </Text>
        <Text type="H4MediumBlack" textAlign="center">
          {t(movement === 'CREDIT' ? 'payment.sendLaisee.from' : 'payment.sendLaisee.to', { name })}
        </Text>
        <Text type="Label1LightBlack" textAlign="center">
          {status === ActivityStatus.Completed && timestamp
            ? formatActivityDetailDate(timestamp, dates)
            : t(getActivityStatusText(status))}
        </Text>
      </ScrollView>
      {sharedLaisee}
    </GradientView>
  );
}

/**
 * `flexGrow` with centring puts short content in the middle and still lets tall content scroll.
 * The horizontal padding is the same `Spacings.L` that the cover's width calculation subtracts
 * twice, so the two have to change together.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  body: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: Spacings.XS,
    paddingHorizontal: Spacings.L,
    paddingBottom: Spacings.XXL,
  },
});
