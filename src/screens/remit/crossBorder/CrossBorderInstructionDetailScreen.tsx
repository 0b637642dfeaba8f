import '#/domain/activities/records/texts';
import './flow/texts';
import './texts';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import {
  useCancelCrossBorderInstructionMutation,
  useCrossBorderInstructionQuery,
} from '#/domain/remit/instructions/instructions.generated';
import { InstructionPage } from '../instructions/InstructionPage';
import { cancelForSure } from '../instructions/instructionData';

export function CrossBorderInstructionDetailScreen({ route }: ScreenProps<'CrossBorderInstructionDetail'>) {
  return <CrossBorderInstructionView instructionId={route.params.instructionId} />;
}

function CrossBorderInstructionView({ instructionId: id }: { instructionId: string }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const query = useCrossBorderInstructionQuery({
    variables: { id },
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'cache-first',
  });
  const { data: instruction, isLoading, refetch } = useQueryState(query, (data) => data.crossBorderInstruction);
  const [cancelInstruction] = useCancelCrossBorderInstructionMutation();
  if (!instruction)
    return isLoading ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;

  async function cancel() {
    await dispatch(performTmxProfiling());
    await cancelForSure(
      async () => {
        const { data } = await cancelInstruction({ variables: { id } });
        if (!data) throw new AppError(FrontendErrorCodes.MissingRequiredData);
      },
      async () => (await query.refetch()).data?.crossBorderInstruction,
    );
  }

  return (
    <InstructionPage
      instruction={instruction}
      rows={[
        { label: t('payment.field.to'), value: instruction.payeeAddress },
        {
          label: t('payment.field.from'),
          value: getAccountName(t, { __typename: 'MainAccount' }, instruction.currency),
        },
        instruction.description ? { label: t('payment.crossBorder.message'), value: instruction.description } : null,
      ]}
      cancelTitle={t('payment.crossBorder.instruction.cancellation.confirmation.title')}
      cancel={cancel}
    />
  );
}
