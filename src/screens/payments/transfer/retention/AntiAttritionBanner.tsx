import './texts';
import { floatToPercent } from '#/components/numbers/percentages';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useGetCustomerQuery } from '#/domain/customer/customer.generated';
import { isCreditAccount } from '#/domain/payments/transfers/account/sourceAccounts';
import { ImageBanner } from '#/domain/payments/transfers/ImageBanner';
import type { PaymentData } from '#/domain/payments/transfers/PaymentData';
import { isKivPayee } from '#/domain/payments/transfers/rail/railGates';
import { LocalTransferEventNames, localTransferTaggings } from '../localTransferTaggings';
import {
  AntiAttritionBannerType,
  determineAntiAttritionBannerType,
  isSameName,
} from './determineAntiAttritionBannerType';
import { useCampaignInterestRate } from './useCampaignInterestRate';

/** A reason to keep money here that is about to leave for good. */
export function AntiAttritionBanner({ data }: { data: PaymentData }) {
  const t = useTranslation();
  const customer = useGetCustomerQuery().data?.customer;
  const { amount, currency, payee } = data;
  const payeeName = data.fpsMerchantName || data.fpsCustomerName || payee.account?.accountHolderName || payee.name;
  const ownName = customer ? `${customer.firstName} ${customer.lastName}` : '';

  const { type, shouldFetchCampaignData } = determineAntiAttritionBannerType({
    amount,
    currency,
    payeeName,
    isCreditAccount: isCreditAccount(data.fromAccount),
    isMatchPerson: !isKivPayee(data) && isSameName(payeeName, ownName),
  });
  const { cashInterestRate } = useCampaignInterestRate(currency, !shouldFetchCampaignData);

  function openRamplet() {
    Tagger.track(localTransferTaggings[LocalTransferEventNames.LOCT_RETENTION_BANNER], {
      [EventTaggingAttributeName.Source]: type,
    });
    NavigationService.navigateWithParams(Routes.CasaNewFundStack, {
      screen: 'CasaNewFundDetail',
      params: { initDenomination: currency },
    });
  }

  if (type === AntiAttritionBannerType.WiseTransfer) {
    return (
      <ImageBanner
        imageType="promotions"
        title={t('payment.antiAttrition.abroad.title')}
        description={t('payment.antiAttrition.abroad.description')}
      />
    );
  }
  if (!cashInterestRate) return null;
  return (
    <ImageBanner
      imageType="rampletLogo"
      title={t('payment.antiAttrition.ramplet.title', { rate: floatToPercent(cashInterestRate) })}
      description={t('payment.antiAttrition.ramplet.description')}
      ctaBtn={{ label: t('payment.antiAttrition.ramplet.cta'), onPress: openRamplet }}
    />
  );
}
