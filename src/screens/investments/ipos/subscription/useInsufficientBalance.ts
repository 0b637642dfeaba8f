import './texts';
import { isDefined } from '#/components/strings/isDefined';
import { useTranslation } from '#/core/texts/useTranslation';

type Amounts = { transferableOut?: number; estimatedAmount?: number; isLoading: boolean };

/** An estimate that takes the last cent is still enough. */
export function useInsufficientBalance({ transferableOut, estimatedAmount, isLoading }: Amounts) {
  const t = useTranslation();
  const isInsufficientBalance =
    !isLoading && isDefined(transferableOut) && isDefined(estimatedAmount) && estimatedAmount > transferableOut;

  return {
    isInsufficientBalance,
    errorMessage: isInsufficientBalance ? t('investments.ipo.subscription.error.lotSizeExceeded') : undefined,
  };
}
