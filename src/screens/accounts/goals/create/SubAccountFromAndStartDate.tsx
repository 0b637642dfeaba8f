import './texts';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { SweepFields } from '../../rules/sweep/SweepFields';
import { useSweepAccounts } from '../../rules/sweep/useSweepAccounts';
import { FREQUENCY_LABELS_ORDER } from '../simulator/FrequencyInput';
import type { RecurringSweep } from './subAccountParams';
import { DEFAULT_CURRENCY_CODE } from './subAccountParams';

type Props = {
  sweep: RecurringSweep;
  /** The schedule has changed, and the target with it. */
  onChange: (sweep: RecurringSweep) => void;
  updateSubAccountParams: (change: { recurringSweep: RecurringSweep }) => void;
  onNextPress: () => void;
};

export function SubAccountFromAndStartDate({ sweep, onChange, updateSubAccountParams, onNextPress }: Props) {
  const t = useTranslation();
  const today = useHongKongToday();
  const { accounts, hasError, refetch } = useSweepAccounts();
  const fromAccountId = sweep.fromAccountId ?? accounts?.[0]?.id;
  const setSource = (id: string | undefined) =>
    updateSubAccountParams({ recurringSweep: { ...sweep, fromAccountId: id } });

  function goOn() {
    setSource(fromAccountId);
    onNextPress();
  }

  return (
    <UserInputTemplate
      title={t('accounts.create.fromAndStartDate.title')}
      description={t('accounts.create.fromAndStartDate.description', {
        amount: amountWithCurrency(sweep.amount, DEFAULT_CURRENCY_CODE),
      })}
      primaryBtn={{
        label: t('common.cta.next'),
        isDisabled: !fromAccountId || sweep.startDate <= today,
        onPress: goOn,
      }}
    >
      {hasError ? (
        <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />
      ) : (
        <SweepFields
          accounts={accounts ?? []}
          fromAccountId={fromAccountId}
          onFromAccount={setSource}
          schedule={sweep}
          frequencies={FREQUENCY_LABELS_ORDER}
          endDate={sweep.endDate}
          onSchedule={(change) => onChange({ ...sweep, ...change })}
        />
      )}
    </UserInputTemplate>
  );
}
