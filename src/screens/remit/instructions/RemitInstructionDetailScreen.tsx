/*
 * Loads one scheduled remittance by the id in the route and gives it to `InstructionPage`, along
 * with the rows on recipient, amounts and reference. Until there is an instruction, a loading
 * wheel or an error with a retry takes the whole screen. Cancelling passes the same id to the
 * delete hook.
 */
import '#/domain/remit/progress/texts';
import './texts';
import { amountWithCurrency } from '#/components/numbers/money';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useGetScheduledRemitTransferQuery } from '#/domain/remit/instructions/instructions.generated';
import { InstructionPage } from './InstructionPage';
import { useDeleteScheduledRemitTransfer } from './useDeleteScheduledRemitTransfer';

export function RemitInstructionDetailScreen({ route }: ScreenProps<'RemitInstructionDetail'>) {
  return <RemitInstructionView instructionId={route.params.instructionId} />;
}

function RemitInstructionView({ instructionId: id }: { instructionId: string }) {
  const t = useTranslation();
  // The first read goes to the network, so the status is not taken from an older cached answer.
  // After that `cache-first` applies, and later renders do not each cause a new request.
  const query = useGetScheduledRemitTransferQuery({
    variables: { id },
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'cache-first',
  });
  const { data: instruction, isLoading, refetch } = useQueryState(query, (data) => data.internationalScheduledRemit);
  const { deleteScheduledRemitTransfer } = useDeleteScheduledRemitTransfer();
  // Looks at the data before the loading state, so an instruction already at hand stays on the
  // screen while it is read again. If loading ends without one, the error shows.
  if (!instruction)
    return isLoading ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;

  const { recipient, sourceAmount, targetAmount, sourceCurrency, targetCurrency, customerReference } = instruction;
  // A null amount is the side that was not fixed. With 1000 fixed as the source and a null target,
  // "you send" shows 1000 and "they get" says that the day's rate decides.
  const write = (amount: number | null, currency: string) =>
    amount === null ? t('remit.instruction.atTheDaysRate', { currency }) : amountWithCurrency(amount, currency);
  return (
    <InstructionPage
      instruction={instruction}
      rows={[
        {
          label: t('remit.field.recipient'),
          value: t('common.withDetail', { name: recipient.accountHolderName, detail: recipient.accountSummary }),
        },
        { label: t('remit.field.youSend'), value: write(sourceAmount, sourceCurrency) },
        { label: t('remit.field.theyGet'), value: write(targetAmount, targetCurrency) },
        customerReference ? { label: t('remit.instruction.reference'), value: customerReference } : null,
      ]}
      cancelTitle={t('remit.instruction.cancel.title')}
      cancel={() => deleteScheduledRemitTransfer(id)}
    />
  );
}
