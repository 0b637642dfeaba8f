import '../home/texts';
import { useState } from 'react';
import { InvestmentProductType } from '#/core/graphql/schema.generated';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { AwaitedNotice } from '../../common/AwaitedNotice';
import { InvestmentsInsightBox } from '../../common/InvestmentsInsightBox';
import { useIsEligibleToInvestmentProduct } from '../../lists/trade/useIsEligibleToInvestmentProduct';
import { useOnceOnlyHint } from '../promotions/useOnceOnlyHint';

/** What the bank doesn't offer, for whoever may trade. Closing it holds until the account is closed. */
export function useServiceLimitationTooltip() {
  const { isLoading, isEligible } = useIsEligibleToInvestmentProduct(InvestmentProductType.StockTrading);
  const hint = useOnceOnlyHint(AsyncStorageKeys.INVESTMENTS_POST_ONBOARD_HINT_CLOSED);
  const [wasEligible, setWasEligible] = useState(false);
  if (isEligible && !wasEligible) setWasEligible(true);
  const drawer = useIsVisible();

  return {
    isVisible: hint.isVisible && wasEligible,
    /** The phone has yet to say whether the notice was closed. */
    isUnknown: hint.isLoading,
    /** Until the bank has said whether the customer may trade, the notice's place is kept for it. */
    isAwaited: hint.isVisible && !wasEligible && isLoading,
    onPress: drawer.show,
    onDismiss: hint.onDismiss,
    drawer,
  };
}

type Props = {
  isVisible: boolean;
  isAwaited?: boolean;
  onPress: () => void;
  onDismiss: () => void;
  marginBottom?: number;
};

export function ServiceLimitationTooltip({ isAwaited, onPress, onDismiss, ...frame }: Props) {
  const t = useTranslation();
  const notice = {
    title: t('investments.postOnboardHint.serviceLimitation.title'),
    description: t('investments.postOnboardHint.serviceLimitation.description'),
    primaryBtn: { label: t('investments.postOnboardHint.serviceLimitation.cta'), isDisabled: isAwaited, onPress },
  };
  if (!isAwaited) return <InvestmentsInsightBox {...frame} {...notice} onDismiss={onDismiss} />;
  return (
    <AwaitedNotice>
      <InvestmentsInsightBox {...frame} {...notice} isVisible />
    </AwaitedNotice>
  );
}
