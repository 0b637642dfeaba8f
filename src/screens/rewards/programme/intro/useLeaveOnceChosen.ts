import { useFirstValue } from '#/components/hooks/useFirstValue';
import { useLeaveWhenSuperseded } from '#/core/navigation/useLeaveWhenSuperseded';
import { useCvpProgramData } from '#/domain/rewards/programme/useCvpProgramData';

/**
 * The introduction opens over the home screen by itself, and the customer may choose on a page above it. A flow that
 * shows it ends it itself.
 */
export function useLeaveOnceChosen({ key, params }: { key: string; params?: { onDismiss?: () => void } }): void {
  const { data } = useCvpProgramData();
  const atFirst = useFirstValue(data);
  const isChosenSince = !atFirst?.customerCvpProgramType && Boolean(data?.customerCvpProgramType);
  useLeaveWhenSuperseded(key, isChosenSince && !params?.onDismiss);
}
