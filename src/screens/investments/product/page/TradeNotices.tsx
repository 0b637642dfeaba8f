import '../../account/consent/texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { useGetCustomerInvestmentAccountQuery } from '#/domain/investments/investmentAccount.generated';
import { HubNotice } from '../../hub/notices/HubNotice';
import { IneligibleForAllInvestmentProductsTooltip } from '../../hub/notices/IneligibleForAllInvestmentProductsTooltip';
import { useIsIneligibleForAllInvestmentProducts } from '../../lists/trade/useIsIneligibleForAllInvestmentProducts';

/** Why Buy is disabled, for whoever may buy nothing at all. */
export function TradeNotices() {
  const t = useTranslation();
  const isIneligible = useIsIneligibleForAllInvestmentProducts();
  const account = useGetCustomerInvestmentAccountQuery().data?.customer.investmentAccount;
  return (
    <>
      {account?.hkidrConsentRevoked && (
        <HubNotice
          isVisible
          title={t('investments.revokeConsentFlow.revoked.title')}
          description={t('investments.revokeConsentFlow.revoked.description')}
        />
      )}
      {isIneligible && <IneligibleForAllInvestmentProductsTooltip isVisible />}
    </>
  );
}
