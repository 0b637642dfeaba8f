import { CrossSellBannerLocation } from '#/core/graphql/schema.generated';
import { tagBillBanner } from '#/screens/payments/bills/billPaymentTaggings';
import './texts';
import '#/screens/payments/rules/texts';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { CampaignBanner } from '#/screens/discover/banners/CampaignBanner';
import { CardsPage } from '#/screens/payments/rules/manage/CardsPage';
import { RulesModule } from '#/screens/payments/rules/manage/RulesModule';
import { useEnterPaymentFlowValidation } from '#/screens/payments/transfer/entry/useEnterPaymentFlowValidation';
import { useFpsStatusColor } from '#/screens/payments/transfer/rail/useFpsStatusColor';
import { useGetCreditAccountMetadataQuery } from '#/store/credit/credit.generated';
import { PaymentSteps } from '#/store/payments/PaymentSteps';
import { useEnterBillPaymentFlowValidation } from '../flow/useEnterBillPaymentFlowValidation';
import { useTopPaidMerchantsQuery } from '../merchants/merchants.generated';
import { useBillPaymentRules } from '../rules/useBillPaymentRules';
import { useBillPayees } from '../saved/useBillPayees';
import { BillPaymentButtonCard } from './BillPaymentButtonCard';
import { BillPaymentInformationDrawer } from './BillPaymentInformationDrawer';
import { type ActionSteps, QuickActions } from './QuickActions';
import { SavedBillList } from './SavedBillList';
import { TopPaidMerchantList } from './TopPaidMerchantList';

const MAX_RULES = 5;

export function BillPaymentActionScreen() {
  const t = useTranslation();
  const { navigateToBillPaymentFlowIfPossible, modals } = useEnterBillPaymentFlowValidation();
  const transfer = useEnterPaymentFlowValidation();
  const railColour = useFpsStatusColor();
  const topPaid = useQueryState(useTopPaidMerchantsQuery(), ({ topPaidMerchants }) => topPaidMerchants);
  const savedBills = useBillPayees();
  const rules = useBillPaymentRules();
  const creditFeatures = useGetCreditAccountMetadataQuery().data?.creditAccountMetadata.features;

  const actions: Record<ActionSteps, () => unknown> = {
    BILL_PAYMENT: () => navigateToBillPaymentFlowIfPossible({}, 'NEW_BILL_PAYMENT'),
    SWITCH_BILL: () => NavigationService.navigateWithParams(Routes.CardOnFile),
    QR_SCAN: () =>
      transfer.navigateToPaymentFlowIfPossible(
        { step: PaymentSteps.SET_QR_CODE },
        railColour,
        undefined,
        Routes.BillPaymentFlow,
      ),
  };

  return (
    <>
      <CardsPage
        title={t('payment.billPayment.hub.title')}
        onPullToRefresh={[topPaid.refetch, savedBills.refetch, rules.refetch]}
      >
        <QuickActions onPress={(step) => actions[step]()} />
        <SavedBillList {...savedBills} />
        <TopPaidMerchantList
          merchants={topPaid.data}
          onPress={(merchant) => navigateToBillPaymentFlowIfPossible({ merchant }, 'FROM_FREQUENT_MERCHANT')}
        />
        <RulesModule
          {...rules}
          title={t('payment.rules.label')}
          maxCount={MAX_RULES}
          noItemsDescriptionTS="payment.billPayment.rules.empty"
          onSeeAll={() => NavigationService.navigateWithParams(Routes.BillPaymentRules)}
        />
        {creditFeatures?.balanceTransferInBillPaymentEnabled && (
          <BillPaymentButtonCard
            showButton
            iconName="balanceTransfer"
            title={t('payment.billPayment.hub.balanceTransfer.title')}
            description={t('payment.billPayment.hub.balanceTransfer.description')}
            onPress={() => NavigationService.navigateWithParams(Routes.CreditBalanceTransfer)}
          />
        )}
        <CampaignBanner location={CrossSellBannerLocation.Bill_Payment} onOpen={tagBillBanner} />
      </CardsPage>
      <BillPaymentInformationDrawer />
      {modals}
      {transfer.modals}
    </>
  );
}
