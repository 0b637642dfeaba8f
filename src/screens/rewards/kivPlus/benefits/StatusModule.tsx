/*
 * Joins the plan's state with the required balance and turns them into a heading, an end date, a
 * balance line, a link to the monthly averages and a theme switch. The heading follows one derived
 * status, while the date and the switch follow hasKivPlus directly.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { amountWithCurrency } from '#/components/numbers/money';
import { ToggleItem } from '#/components/toggle/ToggleItem';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { useKivPlusInfo } from '#/domain/rewards/kivPlus/useKivPlusInfo';
import { KivPlusModule } from './KivPlusModule';
import { useKivPlusCriteria } from './useKivPlusCriteria';

/** Keeps the line's room until the bank has named the real one. */
const UNSEEN_AMOUNT = 1_000_000;

/** Where the customer stands with the plan, and for members the switch of its look. */
export function StatusModule() {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const plan = useKivPlusInfo();
  const { requiredAUM, isLoading } = useKivPlusCriteria();
  // The first match wins, so the order matters. Someone with both isTrialUser and hasKivPlus reads
  // as trial and gets the requirement wording, yet still sees the switch and any end date.
  const status = plan.isTrialUser ? 'trial' : plan.hasKivPlus ? 'member' : plan.hasPreviousKivPlus ? 'former' : 'basic';

  // The balance line has three states: visible once an amount is there, invisible but laid out
  // while loading without one, and absent when loading ends without one. The placeholder amount is
  // hidden from screen readers as well.
  return (
    <KivPlusModule>
      <View>
        <Text type="H3MediumWhite" role="heading">
          {t(`accounts.kivPlus.benefit.status.${status}`)}
        </Text>
        {plan.hasKivPlus && plan.expectedEndedAt && (
          <Text type="Label1LightWhite" mt="XS">
            {t('accounts.kivPlus.benefit.status.until', {
              date: dates.getLocalisedFormat('dayMonthYear', plan.expectedEndedAt),
            })}
          </Text>
        )}
      </View>
      {(requiredAUM || isLoading) && (
        <View aria-hidden={!requiredAUM} style={!requiredAUM && styles.unknown}>
          <Text type="Label1LightWhite">
            {t(`accounts.kivPlus.benefit.status.${status === 'member' ? 'renewal' : 'requirement'}`, {
              amount: amountWithCurrency(requiredAUM ?? UNSEEN_AMOUNT, 'HKD'),
            })}
          </Text>
        </View>
      )}
      <TextLink
        type="Label1MediumKivPlus"
        text={t('accounts.kivPlus.benefit.status.averages')}
        onPress={() => NavigationService.navigateWithParams(Routes.MonthlyAverageBalance)}
      />
      {plan.hasKivPlus && (
        <ToggleItem
          title={t('accounts.kivPlus.benefit.darkLook')}
          subtitle={t('accounts.kivPlus.benefit.darkLook.description')}
          value={plan.themeMode === 'dark'}
          onToggle={plan.toggleTheme}
        />
      )}
    </KivPlusModule>
  );
}

/**
 * Opacity keeps the line's height in the layout, so nothing below moves when the amount arrives.
 */
const styles = StyleSheet.create({ unknown: { opacity: 0 } });
