import '../home/texts';
import { useEffect, useEffectEvent, useState } from 'react';
import { InvestmentProductType } from '#/core/graphql/schema.generated';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { useIsEligibleToInvestmentProduct } from '../../lists/trade/useIsEligibleToInvestmentProduct';
import { HubNotice } from './HubNotice';

/** What the bank doesn't offer, for whoever may trade. Closing it holds until the account is closed. */
export function useServiceLimitationTooltip() {
  const { isEligible } = useIsEligibleToInvestmentProduct(InvestmentProductType.StockTrading);
  const [isVisible, setIsVisible] = useState(false);
  const drawer = useIsVisible();

  const showUnlessClosed = useEffectEvent(async () => {
    if ((await getItem(AsyncStorageKeys.INVESTMENTS_POST_ONBOARD_HINT_CLOSED)) === null) setIsVisible(true);
  });
  useEffect(() => {
    if (isEligible) void showUnlessClosed();
  }, [isEligible]);

  return {
    isVisible,
    onPress: drawer.show,
    onDismiss() {
      setIsVisible(false);
      void setItem(AsyncStorageKeys.INVESTMENTS_POST_ONBOARD_HINT_CLOSED, true);
    },
    drawer,
  };
}

type Props = { isVisible: boolean; onPress: () => void; onDismiss: () => void; marginBottom?: number };

export function ServiceLimitationTooltip({ onPress, ...notice }: Props) {
  const t = useTranslation();
  return (
    <HubNotice
      {...notice}
      title={t('investments.postOnboardHint.serviceLimitation.title')}
      description={t('investments.postOnboardHint.serviceLimitation.description')}
      primaryBtn={{ label: t('investments.postOnboardHint.serviceLimitation.cta'), onPress }}
    />
  );
}
