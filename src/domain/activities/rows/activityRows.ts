import type { ComponentsByKind } from '../records/ActivityRecord';
import {
  ActivityLoCEarlyRepaymentRemainingTransactionListItem,
  FeeTransactionListItem,
  InsuranceListItem,
  ManualTransferListItem,
} from './bankRows';
import {
  CashWithdrawalListItem,
  JetcoInterbankTransferListItem,
  MerchantCardTransactionListItem,
  RefundCardTransactionListItem,
} from './cardRows';
import {
  CampaignRewardListItem,
  CashbackAggregationListItem,
  CashbackListItem,
  CustomerInterestAggregationListItem,
  InterestListItem,
  ZephyrAggregationListItem,
} from './earningRows';
import { InvestmentBasketOrderListItem } from './investments/basketRow';
import {
  CorporateActionListItem,
  InvestmentCashDividendListItem,
  InvestmentCashPatchingListItem,
} from './investments/corporateActionRows';
import {
  CorePortfolioListItem,
  MutualFundDividendTransactionListItem,
  MutualFundOrderListItem,
} from './investments/fundRows';
import {
  InvestmentOrderListItem,
  InvestmentStockTransferOutItemListItem,
  IpoRefundListItem,
  IpoSubscriptionListItem,
  StockTransferOutGroupListItem,
} from './investments/orderRows';
import {
  LoCDelinquencyRemainingTransactionListItem,
  LoCDisbursementTransactionListItem,
  LoCInstalmentChargingTransactionListItem,
  LoCManualWriteOffRemainingTransactionListItem,
} from './loanRows';
import { FxConversionTransactionListItem, InternalTransferListItem, TimeDepositListItem } from './ownMoneyRows';
import {
  BillPaymentTransactionListItem,
  IncomingPaymentRequestListItem,
  OutgoingPaymentRequestListItem,
  PaymentTransactionListItem,
  RtgsPaymentTransactionListItem,
} from './paymentRows';
import { UnifiedTransactionListItem } from './unifiedRows';

/** One line for each kind of record that has a row of its own. */
export const activityRows: ComponentsByKind = {
  ActivityBillPaymentTransaction: BillPaymentTransactionListItem,
  ActivityCampaignReward: CampaignRewardListItem,
  ActivityCashback: CashbackListItem,
  ActivityCashbackAggregation: CashbackAggregationListItem,
  ActivityCustomerInterestAggregation: CustomerInterestAggregationListItem,
  ActivityFeeTransaction: FeeTransactionListItem,
  ActivityFpsPaymentTransaction: PaymentTransactionListItem,
  ActivityFxConversionTransaction: FxConversionTransactionListItem,
  ActivityIncomingPaymentRequestItem: IncomingPaymentRequestListItem,
  ActivityInsurance: InsuranceListItem,
  ActivityInterestTransaction: InterestListItem,
  ActivityInternalPaymentTransaction: PaymentTransactionListItem,
  ActivityInternalTransferTransaction: InternalTransferListItem,
  ActivityInvestmentBasketOrder: InvestmentBasketOrderListItem,
  ActivityInvestmentCashDividend: InvestmentCashDividendListItem,
  ActivityInvestmentCashPatching: InvestmentCashPatchingListItem,
  ActivityInvestmentChoiceDividendIssue: CorporateActionListItem,
  ActivityInvestmentCorporateAction: CorporateActionListItem,
  ActivityInvestmentIpoRefund: IpoRefundListItem,
  ActivityInvestmentIpoSubscription: IpoSubscriptionListItem,
  ActivityInvestmentOrder: InvestmentOrderListItem,
  ActivityInvestmentRightsIssue: CorporateActionListItem,
  ActivityInvestmentStockTransferOutGroup: StockTransferOutGroupListItem,
  ActivityInvestmentStockTransferOutItem: InvestmentStockTransferOutItemListItem,
  ActivityInvestmentTenderIssue: CorporateActionListItem,
  ActivityJetcoInterbankTransfer: JetcoInterbankTransferListItem,
  ActivityLocalCashWithdrawal: CashWithdrawalListItem,
  ActivityLoCEarlyRepaymentRemainingTransaction: ActivityLoCEarlyRepaymentRemainingTransactionListItem,
  ActivityLoCDisbursementTransaction: LoCDisbursementTransactionListItem,
  ActivityLoCInstalmentChargingTransaction: LoCInstalmentChargingTransactionListItem,
  ActivityLoCDelinquencyRemainingTransaction: LoCDelinquencyRemainingTransactionListItem,
  ActivityLoCManualWriteOffRemainingTransaction: LoCManualWriteOffRemainingTransactionListItem,
  ActivityManualTransfer: ManualTransferListItem,
  ActivityMerchantCardTransaction: MerchantCardTransactionListItem,
  ActivityMutualFundCorePortfolio: CorePortfolioListItem,
  ActivityMutualFundDividend: MutualFundDividendTransactionListItem,
  ActivityMutualFundOrder: MutualFundOrderListItem,
  ActivityOutgoingPaymentRequestGroup: OutgoingPaymentRequestListItem,
  ActivityOverseasCashWithdrawal: CashWithdrawalListItem,
  ActivityRefundCardTransaction: RefundCardTransactionListItem,
  ActivityRtgsPaymentTransaction: RtgsPaymentTransactionListItem,
  ActivityTimeDepositTransaction: TimeDepositListItem,
  ActivityUnifiedTransaction: UnifiedTransactionListItem,
  ActivityZephyrAggregation: ZephyrAggregationListItem,
};
