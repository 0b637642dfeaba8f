/*
 * Confirms an opened deposit with its amount, a summary, a renewal reminder where one applies and
 * a banner. Everything shown comes from the deposit in the route parameters; nothing is loaded
 * here. The customer leaves through the done button or the back action, which both end the whole
 * flow, or through the reminder, which puts the renewal page in place of this one.
 */
import './texts';
import { StyleSheet } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { CrossSellBannerLocation } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { Spacings } from '#/designKit/theme/Spacings';
import { CrossSalesBanner } from '#/domain/content/banners/CrossSalesBanner';
import { DepositSummary } from '#/domain/deposits/opening/DepositSummary';
import { renewsAutomatically } from '../timeDepositRules';
import { TimeDepositEntryPoints, TimeDepositEvents, timeDepositTaggings } from '../timeDepositTaggings';
import { AutoRenewTDReminderBox } from './AutoRenewTDReminderBox';

export function TimeDepositOpeningConfirmationScreen({ route }: ScreenProps<'TimeDepositOpeningConfirmation'>) {
  const { deposit } = route.params;
  const t = useTranslation();
  const dates = useDayjsi18n();
  const leaveFlow = useLeaveFlow();
  // Going back would otherwise lead to the steps of an order that has already been carried out, so
  // back does the same as the done button.
  useBackHandler({ backHandler: leaveFlow });

  // The event names this page as the entry point, which tells these visits apart from those that
  // start elsewhere.
  function viewRenewal() {
    Tagger.track(timeDepositTaggings[TimeDepositEvents.TIME_DEPOSIT_HUB_AUTO_RENEW_SCREEN], {
      [EventTaggingAttributeName.EntryPoint]: TimeDepositEntryPoints.TIME_DEPOSIT_HUB_ENTRY_OPENING_CONFIRMATION,
    });
    // The renewal can be changed there, and this page would then still tell of the old one.
    NavigationService.replace(Routes.TimeDepositDetailStack, {
      screen: 'TimeDepositDetailAutoRenew',
      params: { id: deposit.id },
    });
  }

  // Stays empty when the deposit has no maturity date, and is used only in the reminder text.
  const date = deposit.maturityDate && dates.getLocalisedFormat('dayMonthYear', deposit.maturityDate);

  // The reminder is drawn only for a deposit that renews automatically. The banner location
  // depends on the reward: a deposit with a reward of 5000 gets the Zephyr one, and a reward of 0
  // or none gets the cash one. The summary is given no account name here, unlike the review, which
  // is sent one.
  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('accounts.timeDeposit.opened.title'),
        description: t('accounts.timeDeposit.opened.description'),
        headline: <Amount fontSize="l" amount={deposit.principalAmount} currencyLabel={deposit.currencyCode} />,
      }}
      childrenStyle={styles.card}
      belowCard={
        <>
          {renewsAutomatically(deposit) && (
            <AutoRenewTDReminderBox
              reminderText={t('accounts.timeDeposit.opened.autoRenew', { date })}
              onClick={viewRenewal}
            />
          )}
          <CrossSalesBanner
            location={
              deposit.zephyrReward
                ? CrossSellBannerLocation.Time_Deposit_Done_Zephyr
                : CrossSellBannerLocation.Time_Deposit_Done_Cash
            }
          />
        </>
      }
      primaryBtn={{ label: t('common.cta.done'), onPress: leaveFlow }}
    >
      <DepositSummary terms={deposit} />
    </ConfirmationTemplate>
  );
}

/**
 * A small vertical padding for the card around the summary, whose rows bring their own.
 */
const styles = StyleSheet.create({ card: { paddingVertical: Spacings.XS } });
