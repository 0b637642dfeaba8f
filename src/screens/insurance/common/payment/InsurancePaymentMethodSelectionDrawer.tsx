/*
 * Lets a customer pick how a plan is paid for and saves the choice. The options and the current
 * method come from usePaymentMethods, and the saving is left to useSelectPaymentMethod. The drawer
 * is dismissed before the save begins, so the parent follows the rest through onProgress.
 */
import '../texts';
import { CheckboxOptions } from '#/components/checkbox/CheckboxOptions';
import type { PaymentMethod } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { logInsuranceWarning } from '#/domain/insurance/logInsuranceWarning';
import { usePaymentMethods } from './usePaymentMethods';
import { useSelectPaymentMethod } from './useSelectPaymentMethod';

export type MethodChange = 'SAVING' | 'SAVED' | 'FAILED';

type Props = {
  isVisible: boolean;
  onDismiss: () => void;
  onBackButtonPress?: () => void;
  productId: string;
  planId: string;
  onProgress: (change: MethodChange) => void;
};

export function InsurancePaymentMethodSelectionDrawer({ productId, planId, onProgress, ...drawer }: Props) {
  const t = useTranslation();
  const { data } = usePaymentMethods(planId, productId);
  const { paymentOptions, preferredPaymentOption } = data;
  // The saving hook repeats these methods in its optimistic answer, so the cached list keeps its
  // options while the request is under way.
  const paymentMethods = paymentOptions.map(({ key }) => key);
  const { loading, selectPaymentMethod } = useSelectPaymentMethod({ paymentMethods, planId, productId });

  async function choose({ value }: { value: PaymentMethod }) {
    drawer.onDismiss();
    onProgress('SAVING');
    // The failure handler sits beside the success handler, so it takes failures of the save alone.
    // It also ends the rejection here: choose still resolves after the parent has been told
    // FAILED.
    await selectPaymentMethod(value).then(
      () => onProgress('SAVED'),
      (error: unknown) => {
        logInsuranceWarning(error);
        onProgress('FAILED');
      },
    );
  }

  return (
    <ScrollViewDrawer {...drawer} title={t('insurance.cta.selectPaymentMethod')}>
      <CheckboxOptions
        aria-label={t('insurance.cta.selectPaymentMethod')}
        circular
        options={paymentOptions}
        selectedOptions={paymentOptions.filter(({ key }) => key === preferredPaymentOption)}
        isDisabled={loading}
        onSelect={choose}
      />
    </ScrollViewDrawer>
  );
}
