/*
 * Shows a repayment schedule: a header with the number of instalments and their sum, a row per
 * instalment, and a footer note when the last amount differs through rounding. The list works out
 * the sum and the note from the rows it is given and fetches nothing itself. Real and simulated
 * loans can therefore share it, with the caller supplying the menu action.
 */
import './texts';
import { FlatList, StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { useDummyBottomPadding } from '#/components/hooks/useDummyBottomPadding';
import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Pill } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { LoanInstalmentRowFragment } from './breakdown.generated';
import { LocInstalmentAmountNote } from './LocInstalmentAmountNote';

/**
 * isOverdue is optional, so rows that come straight from the query fit without it and simply show
 * no overdue pill.
 */
export type Instalment = LoanInstalmentRowFragment & { isOverdue?: boolean };

function InstalmentRow({ instalment }: { instalment: Instalment }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { number, paymentDate, total, currency, isCharged, isOverdue, fee } = instalment;
  // These lines explain the total in the row's head. The fee line appears just when there is a
  // fee, so a row has three lines without one and four with it. Outstanding principal is what
  // remains of the loan and is not a part of the total. The translated labels also serve as React
  // keys, so they must differ from one another in each language.
  const parts = [
    { label: t('lending.instalmentBreakdown.principal'), amount: instalment.principal },
    { label: t('lending.instalmentBreakdown.interest'), amount: instalment.interest },
    ...(fee > 0 ? [{ label: t('lending.instalmentBreakdown.fee'), amount: fee }] : []),
    { label: t('lending.instalmentBreakdown.remaining'), amount: instalment.remainingPrincipal },
  ];

  // The filled circle and the pill both follow isCharged. The overdue pill is checked separately,
  // so the two pills don't exclude each other here.
  return (
    <View style={styles.row} testID="Instalment">
      <CircleView size={32} backgroundColor={isCharged ? Colors.Primary.brand : Colors.Supporting.grey100}>
        <Text type={isCharged ? 'Label2MediumWhite' : 'Label2MediumBlack'}>{number}</Text>
      </CircleView>
      <View style={styles.figures}>
        <View style={[styles.line, styles.head]}>
          <Text type="Label1MediumBlack">{formatStatementDate(paymentDate, dates)}</Text>
          <Amount amount={total} currencyLabel={currency} fontSize="s" />
        </View>
        {parts.map(({ label, amount }) => (
          <View key={label} style={styles.line}>
            <Text type="Label2LightGrey700">{label}</Text>
            <Text type="Label2LightGrey700" hasTabularFigures>
              {amountWithCurrency(amount, currency)}
            </Text>
          </View>
        ))}
        {isCharged && (
          <Pill type="POSITIVE" text={t('lending.instalmentBreakdown.charged')} containerStyle={styles.pill} />
        )}
        {isOverdue && (
          <Pill type="NEGATIVE" text={t('lending.instalmentBreakdown.overdue')} containerStyle={styles.pill} />
        )}
      </View>
    </View>
  );
}

export function InstalmentBreakdownList({
  data,
  showMoreMenu,
}: {
  /**
   * Rows must come in schedule order, because the rounding check compares the last two. The
   * numbers must be unique, as they are the list keys.
   */
  data: readonly Instalment[];
  showMoreMenu: () => void;
}) {
  const t = useTranslation();
  const paddingBottom = useDummyBottomPadding();
  // The first instalment may carry a fee, so it is no measure.
  const isLastRounded = data.length > 2 && data.at(-1)?.total !== data.at(-2)?.total;
  // The sum covers the whole schedule, charged instalments included. It goes through a helper
  // because plain addition of decimals drifts: in JavaScript 0.1 + 0.2 gives 0.30000000000000004.
  // The header labels it with the currency of the first row, so the rows are taken to share one
  // currency.
  const total = highPrecisionSumValues(data.map((instalment) => instalment.total));

  return (
    <GroundPage
      title={t('lending.instalmentBreakdown.title')}
      rightComponent={{ icon: 'moreHz', onPress: showMoreMenu }}
    >
      <FlatList
        tabIndex={0}
        data={data}
        keyExtractor={({ number }) => String(number)}
        renderItem={({ item }) => <InstalmentRow instalment={item} />}
        contentContainerStyle={{ paddingBottom }}
        ListFooterComponent={<LocInstalmentAmountNote isVisible={isLastRounded} />}
        ListHeaderComponent={
          <View style={styles.header}>
            <Text type="Label1LightGrey700">
              {data.length === 1
                ? t('lending.instalmentBreakdown.total.one')
                : t('lending.instalmentBreakdown.total', { count: data.length })}
            </Text>
            <Amount amount={total} currencyLabel={data[0]?.currency} fontSize="l" />
          </View>
        }
      />
    </GroundPage>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingTop: Spacings.M, paddingBottom: Spacings.L },
  row: {
    flexDirection: 'row',
    gap: Spacings.SM,
    marginHorizontal: Spacings.L,
    marginBottom: Spacings.S,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  figures: { flex: 1, gap: Spacings.XXS },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Spacings.S,
  },
  head: { minHeight: 32 },
  pill: { alignSelf: 'flex-start', marginTop: Spacings.XS },
});
