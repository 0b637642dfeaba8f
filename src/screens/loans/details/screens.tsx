import './texts';
import { LoanDetailsResponseTypeEnum } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import {
  BalanceTransferEarlyRepaymentScreen,
  CashLocEarlyRepaymentScreen,
  PaymentHolidaysBTEarlyRepaymentResultScreen,
  SplitPurchaseEarlyRepaymentScreen,
} from '../earlyRepayment/earlyRepaymentScreens';
import { LoanDetails } from './LoanDetails';
import { LoanNote } from './LoanPage';
import { PaymentHolidaysBTDetailsScreen } from './PaymentHolidaysBTDetailsScreen';
import { type Loan, WithLoan } from './WithLoan';

function repayEarly({ id: locId, name, currency: transactionCurrency, type: loanType, transactionCategory }: Loan) {
  const params = { locId, name, transactionCurrency };
  switch (loanType) {
    case LoanDetailsResponseTypeEnum.BalanceTransfer:
      return NavigationService.navigateWithParams(Routes.BalanceTransferEarlyRepayment, params);
    case LoanDetailsResponseTypeEnum.SplitPurchase:
    case LoanDetailsResponseTypeEnum.MerchantInstalment:
      return NavigationService.navigateWithParams(Routes.SplitPurchaseEarlyRepayment, {
        ...params,
        loanType,
        transactionCategory,
      });
    default:
      return NavigationService.navigateWithParams(Routes.CashLocEarlyRepayment, { ...params, loanType });
  }
}

/** The bank's record tells the kind, so one screen serves the routes of all kinds. */
function LoanDetailsScreen({ route }: { route: { params: { locId: string } } }) {
  const t = useTranslation();
  return (
    <WithLoan locId={route.params.locId}>
      {(loan) =>
        loan.hasPaymentHolidays ? (
          <PaymentHolidaysBTDetailsScreen loan={loan} />
        ) : (
          <LoanDetails loan={loan} onEarlyRepaymentPress={() => repayEarly(loan)}>
            {loan.type === LoanDetailsResponseTypeEnum.MerchantInstalment && (
              <LoanNote>{t('loanOnCard.details.merchantInstalment', { name: loan.name, tenor: loan.tenor })}</LoanNote>
            )}
          </LoanDetails>
        )
      }
    </WithLoan>
  );
}

export const screens = {
  CashLoanDetails: LoanDetailsScreen,
  SplitPurchaseDetails: LoanDetailsScreen,
  BalanceTransferDetails: LoanDetailsScreen,
  MerchantInstalmentDetails: LoanDetailsScreen,
  LoanApplicationScreen: LoanDetailsScreen,
  CashLocEarlyRepayment: CashLocEarlyRepaymentScreen,
  SplitPurchaseEarlyRepayment: SplitPurchaseEarlyRepaymentScreen,
  BalanceTransferEarlyRepayment: BalanceTransferEarlyRepaymentScreen,
  PaymentHolidaysBTEarlyRepaymentResult: PaymentHolidaysBTEarlyRepaymentResultScreen,
};
