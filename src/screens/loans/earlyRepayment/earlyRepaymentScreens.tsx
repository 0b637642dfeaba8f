import './texts';
import { Amount } from '#/components/amount/Amount';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { ConfirmationFieldGroup } from '#/components/confirmationFieldGroup/ConfirmationFieldGroup';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { CurrencyCode, LoanDetailsResponseTypeEnum } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { EarlyRepaymentError } from './EarlyRepaymentError';
import { TopUpEntry } from './EarlyRepaymentExplanation';
import { EarlyRepaymentJourney } from './EarlyRepaymentJourney';
import type { PendingLook } from './EarlyRepaymentPending';

const textsOf = (translationKey: 'cashLoc' | 'splitStatement' | 'splitPurchase' | 'merchantInstalment') =>
  ({
    title: `loanOnCard.${translationKey}.earlyRepaymentPending.title`,
    closedSuffix: `loanOnCard.${translationKey}.earlyRepaymentSuccess.closedSuffix`,
  }) as const;

export function CashLocEarlyRepaymentScreen({ route: { params } }: ScreenProps<'CashLocEarlyRepayment'>) {
  const isCash = params.loanType === LoanDetailsResponseTypeEnum.Cash;
  const look: PendingLook = {
    ...textsOf(params.loanType === LoanDetailsResponseTypeEnum.SplitStatement ? 'splitStatement' : 'cashLoc'),
    feeTitle: 'loanOnCard.cashLocEarlyRepaymentSuccess.earlyRepaymentFee',
  };
  return (
    <EarlyRepaymentJourney {...params} look={look} faqTag={isCash ? FaqMainTags.LENDING_INSTANT_LOAN : undefined}>
      {isCash && <TopUpEntry />}
    </EarlyRepaymentJourney>
  );
}

export function SplitPurchaseEarlyRepaymentScreen({ route: { params } }: ScreenProps<'SplitPurchaseEarlyRepayment'>) {
  const isMerchant = params.loanType === LoanDetailsResponseTypeEnum.MerchantInstalment;
  const look: PendingLook = {
    ...textsOf(isMerchant ? 'merchantInstalment' : 'splitPurchase'),
    feeTitle: 'loanOnCard.earlyRepaymentSuccess.earlyRepaymentFee',
    category: params.transactionCategory,
  };
  const faqTag = isMerchant ? FaqMainTags.LENDING_MERCHANT_INSTALMENT : FaqMainTags.LENDING_SPLIT_PURCHASE;
  return <EarlyRepaymentJourney {...params} look={look} faqTag={faqTag} />;
}

const BALANCE_TRANSFER: PendingLook = {
  title: 'loanOnCard.balanceTransferEarlyRepaymentPending.title',
  closedSuffix: 'loanOnCard.balanceTransferEarlyRepaymentSuccess.closedSuffix',
  feeTitle: 'loanOnCard.balanceTransferEarlyRepaymentSuccess.earlyRepaymentFee',
};

export function BalanceTransferEarlyRepaymentScreen({ route }: ScreenProps<'BalanceTransferEarlyRepayment'>) {
  return <EarlyRepaymentJourney {...route.params} look={BALANCE_TRANSFER} faqTag={FaqMainTags.LENDING_INSTANT_CLEAR} />;
}

export function PaymentHolidaysBTEarlyRepaymentResultScreen({
  route: { params },
}: ScreenProps<'PaymentHolidaysBTEarlyRepaymentResult'>) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  if (params.isPending !== true) return <EarlyRepaymentError />;
  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'timer',
        title: t('loanOnCard.paymentHolidaysEarlyRepayment.title'),
        headline: <Amount amount={params.amount} currencyLabel={CurrencyCode.HKD} fontSize="l" />,
      }}
      primaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
    >
      <ConfirmationFieldGroup.Category
        categories={[
          {
            keyTitle: t('loanOnCard.paymentHolidaysEarlyRepayment.currentDueDate'),
            value: formatStatementDate(params.currentPaymentDueDate, dates),
          },
          {
            keyTitle: t('loanOnCard.paymentHolidaysEarlyRepayment.newDueDate'),
            value: formatStatementDate(params.newPaymentDueDate, dates),
          },
        ]}
      />
    </ConfirmationTemplate>
  );
}
