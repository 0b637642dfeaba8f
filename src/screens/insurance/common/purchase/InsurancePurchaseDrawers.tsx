import { StyleSheet, View } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';
import '../texts';
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useRef, useState } from 'react';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import type { PaymentMethod } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { TextLink } from '#/designKit/textLink/TextLink';
import { logInsuranceWarning } from '#/domain/insurance/logInsuranceWarning';
import {
  InsurancePaymentMethodSelectionDrawer,
  type MethodChange,
} from '../payment/InsurancePaymentMethodSelectionDrawer';
import { PAYMENT_METHOD_LABELS, usePaymentMethods } from '../payment/usePaymentMethods';
import { ConfirmPolicyDrawer, type ConfirmPolicyDrawerProps } from './ConfirmPolicyDrawer';
import { InsurancePostOnboardingSuccessModal } from './InsurancePostOnboardingSuccessModal';
import { getRefusalText } from './refusalTexts';
import type { PolicyPurchase } from './usePolicyPurchase';

type Props = Pick<ConfirmPolicyDrawerProps, 'isVisible' | 'title' | 'keyValueItems' | 'footerComponent'> & {
  purchase: PolicyPurchase;
  productId: string;
  /** The server's id of the plan. */
  planId: string;
  /** The price is known, and the declarations are accepted. */
  canConfirm: boolean;
  confirmLabel?: string;
  onConfirm: (paymentMethod: PaymentMethod) => void;
  onCancel: () => void;
  /** The customer has seen the success. It runs once. */
  onFinished: () => void;
  /** Rows that follow the payment method. */
  furtherItems?: readonly KeyValueItemType[];
  /** Stays in view above the buttons, however long the rows are. */
  pinned?: ReactNode;
  /** In place of the usual success modal. */
  Success?: typeof InsurancePostOnboardingSuccessModal;
};

/**
 * The end of every purchase: the confirmation with its payment method, and what came of it. The drawers step aside
 * for a document that opens above the screen, and come back with it.
 */
export function InsurancePurchaseDrawers({
  purchase: { submission, policy, refusal, dismissRefusal },
  productId,
  planId,
  isVisible,
  keyValueItems,
  canConfirm,
  confirmLabel,
  onConfirm,
  onCancel,
  onFinished,
  furtherItems = [],
  pinned,
  Success = InsurancePostOnboardingSuccessModal,
  ...confirmation
}: Props) {
  const t = useTranslation();
  const isInFront = useIsFocused() && !submission.page;
  const methodDrawer = useIsVisible();
  const [methodChange, setMethodChange] = useState<MethodChange>();
  const [isFinished, setIsFinished] = useState(false);
  const hasFinished = useRef(false);
  const methods = usePaymentMethods(planId, productId);
  const { paymentOptions, defaultPaymentMethod } = methods.data;
  const isMethodKnown = paymentOptions.length > 0;

  function cancel() {
    dismissRefusal();
    setMethodChange((change) => (change === 'FAILED' ? undefined : change));
    onCancel();
  }

  function followMethod(change: MethodChange) {
    setMethodChange(change);
    // A refusal for want of money was about the method before.
    if (change === 'SAVED' && refusal?.reason !== 'PRICE_CHANGED') dismissRefusal();
  }

  function finish() {
    if (hasFinished.current) return;
    hasFinished.current = true;
    setIsFinished(true);
    onFinished();
  }

  const retry = (
    <TextLink
      type="Label1MediumBlue"
      text={t('common.tryAgain')}
      onPress={() => methods.refetch().catch(logInsuranceWarning)}
    />
  );
  const placeholder = methods.error ? retry : <RectangleLoadingSkeleton width={90} height={12} borderRadius="m" />;
  const methodRow: KeyValueItemType = {
    keyTitle: t('insurance.purchase.payFrom'),
    value: isMethodKnown ? t(PAYMENT_METHOD_LABELS[defaultPaymentMethod]) : placeholder,
    hasDrawer: paymentOptions.length > 1,
    onIconPress: methodDrawer.show,
  };

  return (
    <>
      <ConfirmPolicyDrawer
        {...confirmation}
        isVisible={isVisible && isInFront && !methodDrawer.isVisible}
        closeModal={cancel}
        keyValueItems={[...keyValueItems, methodRow, ...furtherItems]}
        alert={
          <>
            {refusal?.isMendable && (
              <InsightsBox isVisible type="red" hasPointer={false} description={t(getRefusalText(refusal.reason))} />
            )}
            {methodChange === 'FAILED' && (
              <InsightsBox isVisible type="red" hasPointer={false} description={t('insurance.changePayment.failed')} />
            )}
            {pinned ? <View style={styles.pinned}>{pinned}</View> : null}
          </>
        }
        primaryBtn={{
          label: confirmLabel ?? t('insurance.purchase.confirm'),
          isDisabled: !canConfirm || !isMethodKnown || methods.isLoading || methodChange === 'SAVING',
          isLoading: submission.isSubmitting,
          onPress: () => onConfirm(defaultPaymentMethod),
        }}
      />
      <InsurancePaymentMethodSelectionDrawer
        isVisible={methodDrawer.isVisible && isInFront}
        onDismiss={methodDrawer.hide}
        onProgress={followMethod}
        productId={productId}
        planId={planId}
      />
      <PopupAlert
        isVisible={isInFront && refusal?.isMendable === false}
        title={t('insurance.refusal.title')}
        description={refusal && t(getRefusalText(refusal.reason))}
        primaryButton={{ label: t('common.cta.gotIt'), onPress: dismissRefusal }}
        onCancel={dismissRefusal}
      />
      {policy && <Success policy={policy} isVisible={isInFront && !isFinished} onClose={finish} />}
    </>
  );
}

// Like the rows, what is pinned brings its own margins.
const styles = StyleSheet.create({
  pinned: { marginHorizontal: -Spacings.L, marginTop: -Spacings.M, marginBottom: Spacings.S },
});
