/*
 * Tells the customer, before confirming, that the loan uses a credit boost or will turn it on. A
 * second sentence with the predicted credit may follow, and the button hands over to the caller.
 */
import { formatCurrency } from '#/components/numbers/money';
import { LoanAboveLineDetailsResponseStatusEnum as BoostStatus, CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Theme } from '#/designKit/theme/Theme';
import './texts';

type Props = {
  type: 'cashLoc' | 'topUp';
  currency?: CurrencyCode;
  isPredictedCreditLimitEnabled: boolean;
  shouldShowPredictedCreditLimit: boolean;
  creditBoostStatus: BoostStatus | null | undefined;
  currentCreditLimit: number | undefined;
  creditLimitAfterBorrow: number | undefined;
  onPressCTA: () => void;
};

export function LoanOnCardCreditBoostInsightBox({ type, currency = CurrencyCode.HKD, onPressCTA, ...boost }: Props) {
  const t = useTranslation();
  // The type is part of the text key, and the const assertion keeps the literal type that the
  // translator checks.
  const keys = `loanOnCard.${type}.creditBoost.activationInfoBanner` as const;
  const { currentCreditLimit: before, creditLimitAfterBorrow: after } = boost;
  // Holds only for two known numbers and a real drop: 50,000 to 30,000 counts, while 50,000 to
  // 50,000 does not. As a const it also narrows the later limit to a number for the formatting
  // below.
  const isLowered = typeof before === 'number' && typeof after === 'number' && before > after;

  // A null or missing status reads as not activated yet, like any status but Activated.
  const status = t(`${keys}.${boost.creditBoostStatus === BoostStatus.Activated ? 'activated' : 'notActivatedYet'}`);
  const prediction =
    boost.isPredictedCreditLimitEnabled && boost.shouldShowPredictedCreditLimit && isLowered
      ? t(`${keys}.predictedCreditLimit`, { amount: formatCurrency(after, currency), currency })
      : '';
  return (
    <InsightsBox
      borderRadius={Theme.borderRadius.l}
      hasPointer={false}
      isVisible
      description={status + prediction}
      primaryBtn={{ label: t('common.cta.details'), onPress: onPressCTA }}
    />
  );
}
