import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ScrollViewDrawerProps } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import type { PolicyCancellation } from './usePolicyCancellation';

export function useCancelDrawerProps(cancellation: PolicyCancellation, canConfirm: boolean): ScrollViewDrawerProps {
  const t = useTranslation();
  const { isConfirming, submission, confirm, keepPolicy } = cancellation;
  const { isSubmitting } = submission;
  return {
    isVisible: isConfirming,
    title: t('insurance.cancelPolicy.title'),
    onDismiss: keepPolicy,
    primaryBtn: canConfirm
      ? { label: t('insurance.cancelPolicy.confirm'), isLoading: isSubmitting, onPress: confirm }
      : undefined,
    secondaryBtn: {
      label: t(canConfirm ? 'insurance.cancelPolicy.keep' : 'common.cta.gotIt'),
      isDisabled: isSubmitting,
      onPress: keepPolicy,
    },
  };
}
