import type { ComponentsByKind } from '#/domain/activities/records/ActivityRecord';
import { FxConversionTransactionDetail } from '#/domain/fx/activity/FxConversionTransactionDetail';
import {
  ClosedLoanDetail,
  FeeTransactionDetail,
  ManualTransferDetail,
  UnifiedTransactionDetail,
} from './bank/bankDetails';
import {
  CampaignRewardDetail,
  CashbackAggregationDetail,
  CashbackDetail,
  CustomerInterestAggregationDetail,
  InterestDetail,
  ZephyrAggregationDetail,
} from './bank/earningDetails';
import { InsuranceDetail } from './bank/InsuranceDetail';
import { LoanDisbursementDetail, LoanInstalmentDetail, LoanRemainderDetail } from './bank/loanDetails';
import {
  CashWithdrawalDetail,
  JetcoInterbankTransferDetail,
  MerchantCardTransactionDetail,
  RefundCardTransactionDetail,
} from './cards/cardDetails';
import { CorePortfolioTransactionDetail } from './investments/CorePortfolioTransactionDetail';
import {
  CorporateActionDetail,
  InvestmentCashPatchingDetail,
  InvestmentRightsIssueDetail,
} from './investments/corporateActionDetails';
import { FundDividendDetail, FundTransactionDetail } from './investments/fundDetails';
import { InvestmentBasketOrderDetail } from './investments/InvestmentBasketOrderDetail';
import { InvestmentTradeOrderDetail } from './investments/InvestmentTradeOrderDetail';
import { IPORefundDetail, IPOSubscriptionDetail } from './investments/ipoDetails';
import { StockTransferOutGroupDetail, StockTransferOutItemDetail } from './investments/transferOutDetails';
import { InternalTransferDetail } from './ownMoney/InternalTransferDetail';
import { TimeDepositDetail } from './ownMoney/TimeDepositDetail';
import {
  BillPaymentTransactionDetail,
  FpsPaymentTransactionDetail,
  InternalPaymentTransactionDetail,
  RtgsPaymentTransactionDetail,
} from './payments/paymentDetails';
import { IncomingPaymentRequestDetail, OutgoingPaymentRequestGroupDetail } from './payments/requestDetails';

/** One line for each kind of record that has a detail of its own. */
export const activityDetails: ComponentsByKind = {
  ActivityBillPaymentTransaction: BillPaymentTransactionDetail,
  ActivityCampaignReward: CampaignRewardDetail,
  ActivityCashback: CashbackDetail,
  ActivityCashbackAggregation: CashbackAggregationDetail,
  ActivityCustomerInterestAggregation: CustomerInterestAggregationDetail,
  ActivityFeeTransaction: FeeTransactionDetail,
  ActivityFpsPaymentTransaction: FpsPaymentTransactionDetail,
  ActivityFxConversionTransaction: FxConversionTransactionDetail,
  ActivityIncomingPaymentRequestItem: IncomingPaymentRequestDetail,
  ActivityInsurance: InsuranceDetail,
  ActivityInterestTransaction: InterestDetail,
  ActivityInternalPaymentTransaction: InternalPaymentTransactionDetail,
  ActivityInternalTransferTransaction: InternalTransferDetail,
  ActivityInvestmentBasketOrder: InvestmentBasketOrderDetail,
  ActivityInvestmentCashDividend: CorporateActionDetail,
  ActivityInvestmentCashPatching: InvestmentCashPatchingDetail,
  ActivityInvestmentChoiceDividendIssue: CorporateActionDetail,
  ActivityInvestmentCorporateAction: CorporateActionDetail,
  ActivityInvestmentIpoRefund: IPORefundDetail,
  ActivityInvestmentIpoSubscription: IPOSubscriptionDetail,
  ActivityInvestmentOrder: InvestmentTradeOrderDetail,
  ActivityInvestmentRightsIssue: InvestmentRightsIssueDetail,
  ActivityInvestmentStockTransferOutGroup: StockTransferOutGroupDetail,
  ActivityInvestmentStockTransferOutItem: StockTransferOutItemDetail,
  ActivityInvestmentTenderIssue: CorporateActionDetail,
  ActivityJetcoInterbankTransfer: JetcoInterbankTransferDetail,
  ActivityLocalCashWithdrawal: CashWithdrawalDetail,
  ActivityLoCEarlyRepaymentRemainingTransaction: ClosedLoanDetail,
  ActivityLoCDisbursementTransaction: LoanDisbursementDetail,
  ActivityLoCInstalmentChargingTransaction: LoanInstalmentDetail,
  ActivityLoCDelinquencyRemainingTransaction: LoanRemainderDetail,
  ActivityLoCManualWriteOffRemainingTransaction: LoanRemainderDetail,
  ActivityManualTransfer: ManualTransferDetail,
  ActivityMerchantCardTransaction: MerchantCardTransactionDetail,
  ActivityMutualFundCorePortfolio: CorePortfolioTransactionDetail,
  ActivityMutualFundDividend: FundDividendDetail,
  ActivityMutualFundOrder: FundTransactionDetail,
  ActivityOutgoingPaymentRequestGroup: OutgoingPaymentRequestGroupDetail,
  ActivityOverseasCashWithdrawal: CashWithdrawalDetail,
  ActivityRefundCardTransaction: RefundCardTransactionDetail,
  ActivityRtgsPaymentTransaction: RtgsPaymentTransactionDetail,
  ActivityTimeDepositTransaction: TimeDepositDetail,
  ActivityUnifiedTransaction: UnifiedTransactionDetail,
  ActivityZephyrAggregation: ZephyrAggregationDetail,
};
