/*
 * Offers the terms of an order in a toggle and, for Gtd, a calendar to pick the last day. The
 * choice lives in the gtd object from useGTDOrder, and each tap writes to it at once. Confirming
 * and dismissing therefore both just close the drawer, and neither takes a choice back.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { CalendarCard } from '#/components/datePicker/CalendarCard';
import { SingleDatePicker } from '#/components/datePicker/SingleDatePicker';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { InvestmentOrderTerm } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { useGTDOrder } from './useGTDOrder';

/**
 * gtd is typed by what the hook returns, so a change to the hook's result shows up here as a type
 * error.
 */
type Props = { gtd: ReturnType<typeof useGTDOrder>; isVisible: boolean; onDismiss: () => void };

/** Chooses how long a limit order stands, among the days on which the market trades. */
export function GTDDatePickerDrawer({ gtd, isVisible, onDismiss }: Props) {
  const t = useTranslation();
  // The first two bound the calendar and disabledDates blocks days between them, so what remains
  // can be picked.
  const { startDate, endDate, disabledDates } = gtd.tradingCalendarDays;
  // Until a term has been chosen the toggle shows Day, which also keeps the calendar hidden.
  const selectedKey = gtd.selectedTimeInForceMethod?.key ?? InvestmentOrderTerm.Day;

  return (
    <ScrollViewDrawer
      isVisible={isVisible}
      title={t('investments.order.timeInForce.title')}
      onDismiss={onDismiss}
      primaryBtn={{ label: t('common.cta.confirm'), onPress: onDismiss }}
    >
      <View style={styles.body}>
        <TapToggle
          options={gtd.timeInForceMethodOptions.map(({ key, title }) => ({
            ...commonTabOptionConfig,
            key,
            label: title,
          }))}
          selectedKey={selectedKey}
          onPressTap={gtd.setSelectedTimeInForceMethod}
        />
        <Text type="Label1LightGrey700" textAlign="center">
          {t('investments.order.timeInForce.description')}
        </Text>
      </View>
      {selectedKey === InvestmentOrderTerm.Gtd && (
        <CalendarCard>
          <SingleDatePicker
            withHeader
            date={gtd.selectedTimeInForceDate}
            minDate={startDate}
            maxDate={endDate}
            disabledDates={disabledDates}
            onPickDate={gtd.setSelectedTimeInForceDate}
          />
        </CalendarCard>
      )}
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({
  body: { gap: Spacings.M, paddingHorizontal: Spacings.L, paddingBottom: Spacings.M },
});
