/*
 * Lists a policy's premium payments in a drawer, with the date, status and amount of each. The
 * drawer takes its visibility from the caller, while the inner component loads the schedule by
 * policy id and chooses between error, skeleton and rows.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { usePaymentSchedule } from '../policyQueries';

/**
 * Only a failed payment stands out in colour. The constant assertion keeps the values as literal
 * font names instead of plain strings.
 */
const STATUS_FONTS = {
  PAID: 'Label2LightGrey700',
  REFUNDED: 'Label2LightGrey700',
  DUE: 'Label2LightGrey700',
  FAILED: 'Label2MediumNegative',
} as const;

function Schedule({ policyId }: { policyId: string }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { data, hasError, refetch } = usePaymentSchedule(policyId);
  // The error block needs both an error and no data, so rows already loaded stay on screen if a
  // later fetch fails. This test must precede the skeleton's, which would otherwise hide the error
  // and its retry button.
  if (!data && hasError) return <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />;
  if (!data) return <RectangleLoadingSkeleton width="100%" height={240} />;

  // The due date is the row's key and must be unique within a schedule; the date displayed is a
  // separate field. An upcoming payment has its amount in grey, the others in black.
  return data.map(({ dueDate, date, amount, status }) => (
    <View key={dueDate} style={styles.row}>
      <View>
        <Text type="Label1MediumBlack">{formatStatementDate(date, dates)}</Text>
        <Text type={STATUS_FONTS[status]}>{t(`insurance.policyDetails.schedule.${status}`)}</Text>
      </View>
      <Text type={status === 'DUE' ? 'Label1LightGrey700' : 'Label1MediumBlack'} hasTabularFigures>
        {amountWithCurrency(amount, 'HKD')}
      </Text>
    </View>
  ));
}

type Props = { policyId: string; isVisible: boolean; onDismiss: () => void };

export function MonthlyPremiumDrawer({ policyId, ...drawer }: Props) {
  const t = useTranslation();
  return (
    <ScrollViewDrawer
      {...drawer}
      title={t('insurance.policyDetails.schedule.title')}
      drawerContainerStyle={styles.drawer}
      contentContainerStyle={styles.rows}
      scrollViewProps={{ tabIndex: 0 }}
    >
      <Schedule policyId={policyId} />
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({
  drawer: { backgroundColor: Colors.Supporting.background },
  rows: { gap: Spacings.SM, paddingHorizontal: Spacings.L },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
