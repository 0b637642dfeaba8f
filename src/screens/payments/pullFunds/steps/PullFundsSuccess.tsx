/*
 * Closes the pull-funds flow with a summary of the transfer and offers what to do next. `usePull`
 * supplies both the pull that picks the icon and title and the rows of the card. Done leaves the
 * screen, while repeating sends the flow back through its REPEAT transition with the recurring
 * settings cleared. Below the card, a customer without a saving rule may be invited to set one up
 * for an open goal.
 */
import { PageNote } from '#/components/groundPage/PageNote';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { Tagger } from '#/core/analytics/Tagger';
import { CrossSellBannerLocation } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import type { DepositCustomer } from '#/domain/accounts/data/useDepositAccounts';
import { CrossSalesBanner } from '#/domain/content/banners/CrossSalesBanner';
import type { LinkedBanks } from '../banks/useLinkedBanks';
import { TransitionTypes } from '../flow/pullFundsFlow';
import { moveToNextStep, setData } from '../flow/pullFundsSlice';
import { usePull } from '../flow/usePull';
import { fundsPullTaggings } from '../fundsPullTaggings';
import { useSubAccountsSavingRules } from './useSubAccountsSavingRules';
import '../texts';

export function PullFundsSuccess(known: Pick<LinkedBanks, 'banks'> & { customer: DepositCustomer }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { pull, keyValues } = usePull(known);
  // `goal` can already come from the cache while a request is still running, so the note also
  // waits for `accountsFetched`. A failed query hides the note and leaves the rest of the screen
  // as it is.
  const { accountWithoutRules: goal, accountsFetched } = useSubAccountsSavingRules();
  // Names the text key for a transfer that isn't dated. With a frequency the title is
  // `success.addedAndScheduled`, without one `success.added`. A `dateToTransfer` takes precedence
  // over both: the title is then `success.scheduled`, with the date icon in place of the tick.
  const now = pull.frequency ? 'addedAndScheduled' : 'added';

  function repeat() {
    Tagger.track(fundsPullTaggings.funds_pull_repeat_transfer);
    dispatch(moveToNextStep(TransitionTypes.REPEAT));
    // The rule stands. What is repeated is one transfer, not the rule.
    dispatch(setData('frequency', undefined));
    // Goes together with the frequency. Left behind, it would be an end condition for a transfer
    // that no longer recurs.
    dispatch(setData('recurringEndCondition', undefined));
  }

  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: pull.dateToTransfer ? 'date' : 'tick',
        title: t(`payment.pullFunds.success.${pull.dateToTransfer ? 'scheduled' : now}`),
      }}
      primaryBtn={{ label: t('common.cta.done'), onPress: () => NavigationService.goBack() }}
      secondaryBtn={{ label: t('payment.pullFunds.success.repeat'), onPress: repeat }}
      belowCard={
        <>
          {accountsFetched && goal && (
            <PageNote
              isVisible
              type="blue"
              description={t('payment.pullFunds.success.savingRule', { goal: goal.name })}
              primaryBtn={{
                label: t('payment.pullFunds.success.savingRule.cta'),
                // `replace` puts the rule screen in place of this one, so going back from there
                // doesn't return to a finished transfer.
                onPress: () =>
                  NavigationService.replace(Routes.RecurringSweep, { toAccountId: goal.id, accountName: goal.name }),
              }}
            />
          )}
          <CrossSalesBanner location={CrossSellBannerLocation.Pull_Funds_Done} />
        </>
      }
    >
      <KeyValueItems keyValues={keyValues} hasMargin={false} />
    </ConfirmationTemplate>
  );
}
