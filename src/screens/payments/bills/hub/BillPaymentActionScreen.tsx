import { CrossSellBannerLocation } from '#/core/graphql/schema.generated';
import { tagBillBanner } from '../billPaymentTaggings';
import './texts';
import '#/domain/payments/rules/texts';
import { CardsInTurn, Turn } from '#/components/cardPage/CardsInTurn';
import { CardsPage } from '#/components/cardPage/CardsPage';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useTopPaidMerchantsQuery } from '#/domain/bills/merchants/merchants.generated';
import { useBillPaymentRules } from '#/domain/bills/rules/useBillPaymentRules';
import { useBillPayees } from '#/domain/bills/saved/useBillPayees';
import { CampaignBanner } from '#/domain/content/banners/CampaignBanner';
import { useCreditFeatures } from '#/domain/credit/account/creditAccountHooks';
import { RulesModule } from '#/domain/payments/rules/RulesModule';
import { useEnterPaymentFlowValidation } from '#/domain/payments/transfers/entry/useEnterPaymentFlowValidation';
import { PaymentSteps } from '#/domain/payments/transfers/PaymentSteps';
import { useFpsStatusColor } from '#/domain/payments/transfers/rail/useFpsStatusColor';
import { useEnterBillPaymentFlowValidation } from '../flow/useEnterBillPaymentFlowValidation';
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
  const credit = useCreditFeatures();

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
        onPullToRefresh={[topPaid.refetch, savedBills.refetch, rules.refetch, credit.refetch]}
      >
        <QuickActions onPress={(step) => actions[step]()} />
        <CardsInTurn footer={<CampaignBanner location={CrossSellBannerLocation.Bill_Payment} onOpen={tagBillBanner} />}>
          <Turn isSettled={savedBills.hasError || savedBills.billPayees !== undefined}>
            <SavedBillList {...savedBills} />
          </Turn>
          <Turn isSettled={topPaid.hasError || topPaid.data !== undefined}>
            <TopPaidMerchantList
              merchants={topPaid.data}
              onPress={(merchant) => navigateToBillPaymentFlowIfPossible({ merchant }, 'FROM_FREQUENT_MERCHANT')}
            />
          </Turn>
          <Turn isSettled={rules.hasError || rules.rules !== undefined}>
            <RulesModule
              {...rules}
              title={t('payment.rules.label')}
              maxCount={MAX_RULES}
              noItemsDescriptionTS="payment.billPayment.rules.empty"
              onSeeAll={() => NavigationService.navigateWithParams(Routes.BillPaymentRules)}
            />
          </Turn>
          <Turn isSettled={!credit.isLoading}>
            {credit.balanceTransferInBillPayment && (
              <BillPaymentButtonCard
                showButton
                iconName="balanceTransfer"
                title={t('payment.billPayment.hub.balanceTransfer.title')}
                description={t('payment.billPayment.hub.balanceTransfer.description')}
                onPress={() => NavigationService.navigateWithParams(Routes.CreditBalanceTransfer)}
              />
            )}
          </Turn>
        </CardsInTurn>
      </CardsPage>
      <BillPaymentInformationDrawer />
      {modals}
      {transfer.modals}
    </>
  );
}
