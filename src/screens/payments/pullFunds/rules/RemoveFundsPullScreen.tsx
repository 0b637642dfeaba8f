import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { fromHongKongDay } from '#/components/dates/hongKongTime';
import { PageNote } from '#/components/groundPage/PageNote';
import { useConfirmedChange } from '#/components/keyValueMenu/useConfirmedChange';
import { amountWithCurrency } from '#/components/numbers/money';
import { apolloClient } from '#/core/graphql/apolloClient';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { AnimatedAccountIcon } from '#/domain/accounts/avatar/AnimatedAccountIcon';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import type { FundsPullRuleDetailsFragment } from '#/domain/payments/pulls/pullFunds.generated';
import { FundsPullRulesDocument, RemoveFundsPullDocument } from '#/domain/payments/pulls/pullFunds.generated';
import { useFundsPullRules } from '#/domain/payments/pulls/useFundsPullRules';
import { goneFrom, useListChange } from '#/domain/payments/rules/useListChange';
import { ConfirmationKeyTitles, presentRows } from '#/domain/payments/transfers/confirmation/confirmationRows';
import { getFrequencyLabel } from '#/domain/payments/transfers/schedule/scheduleTexts';
import { OpenedRecord } from '../../rules/OpenedRecord';
import { RulePage } from '../../rules/RulePage';
import '../texts';
import '#/domain/payments/rules/texts';

export function RemoveFundsPullScreen({ route }: ScreenProps<'RemoveFundsPullScreen'>) {
  const { rules, ...query } = useFundsPullRules();
  return (
    <OpenedRecord query={query} record={rules?.find(({ id }) => id === route.params.ruleId)}>
      {(rule) => <FundsPullRulePage rule={rule} />}
    </OpenedRecord>
  );
}

function FundsPullRulePage({ rule }: { rule: FundsPullRuleDetailsFragment }) {
  const t = useTranslation();
  const locale = useLocale();
  const dates = useDayjsi18n();
  const { change } = useListChange(FundsPullRulesDocument);
  const { askToConfirm, changeModals } = useConfirmedChange();
  const { id, fromBank, frequency, nextTransactionDate } = rule;

  const remove = () =>
    change({
      failure: 'No answer to the removal of a pull',
      send: async () =>
        (await apolloClient.mutate({ mutation: RemoveFundsPullDocument, variables: { id } })).data?.removeFundsPull,
      readBack: ({ fundsPullRules }) => goneFrom(fundsPullRules, id),
      deletes: { __typename: 'FundsPullResponse', id },
    });

  return (
    <>
      <RulePage
        title={t('payment.rules.fundsPull.title')}
        icon={<AnimatedAccountIcon icon="bank" radius={32} />}
        name={locale === SupportedLanguages.En ? fromBank.name : fromBank.nameTC}
        note={<PageNote isVisible type="blue" description={t('payment.pullFunds.rule.note')} />}
        rows={presentRows([
          { keyTitle: t(ConfirmationKeyTitles.AMOUNT), value: amountWithCurrency(rule.amount, rule.currency) },
          { keyTitle: t(ConfirmationKeyTitles.FROM), value: fromBank.accountNumber },
          { keyTitle: t(ConfirmationKeyTitles.TO), value: getAccountName(t, rule.toAccount) },
          frequency && { keyTitle: t(ConfirmationKeyTitles.FREQUENCY), value: getFrequencyLabel(t, frequency) },
          nextTransactionDate && {
            keyTitle: t('payment.pullFunds.rule.next'),
            value: dates.getLocalisedFormat('dayMonthYear', fromHongKongDay(nextTransactionDate)),
          },
        ])}
        secondaryBtn={{
          label: t('payment.rules.button.remove'),
          onPress: () =>
            askToConfirm({
              title: t('payment.rules.fundsPull.remove.confirmation.title'),
              cancelLabel: t('common.cta.keep'),
              description: t('payment.pullFunds.rule.remove.description'),
              send: remove,
              success: { title: t('payment.pullFunds.rule.remove.success'), onClose: NavigationService.goBack },
            }),
        }}
      />
      {changeModals}
    </>
  );
}
