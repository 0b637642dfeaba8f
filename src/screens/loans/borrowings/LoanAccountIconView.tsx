/*
 * Draws the round icon of a loan that has no merchant logo to show. The background colour tells
 * personal loans from the rest, while the glyph depends on the product, so the two are chosen
 * separately.
 */
import { CircleView } from '#/components/gradientShapes/CircleView';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { LoanProductType } from '#/domain/credit/lendingTypes';
import type { LoanAccount } from './LoanAccount';

/**
 * Typed to allow undefined so that includes accepts a loan of unknown product, which then gets the
 * borrow colour. A new personal loan product must be added here to get the personal colour.
 */
const PERSONAL_LOANS: readonly (LoanProductType | undefined)[] = [
  LoanProductType.PersonalLoanBalanceConsolidation,
  LoanProductType.PersonalLoanInstalmentLoan,
  LoanProductType.PersonalLoanDebtReliefPlan,
];

type Props = Pick<LoanAccount, 'productType' | 'transactionCategory'>;

/**
 * Products without a case of their own, and an undefined product, fall through to the default
 * glyph. A personal debt relief plan therefore has the personal colour but the general glyph.
 */
function iconOf({ productType, transactionCategory }: Props): KivIconName {
  switch (productType) {
    case LoanProductType.LoanOnCardCashLoan:
    case LoanProductType.PersonalLoanInstalmentLoan:
    case LoanProductType.PersonalLoanBalanceConsolidation:
      return 'cashLoan';
    case LoanProductType.LoanOnCardSplitPurchase:
      return transactionCategory === 'Others' ? 'splitInstalments' : 'others';
    case LoanProductType.LoanOnCardSplitStatement:
      return 'statement';
    default:
      return 'others';
  }
}

export function LoanAccountIconView(props: Props) {
  const color = PERSONAL_LOANS.includes(props.productType) ? Colors.Accounts.personalLoan : Colors.Accounts.borrow;
  return (
    <CircleView size={40} backgroundColor={color}>
      <Icon name={iconOf(props)} size={24} color={Colors.Primary.white} />
    </CircleView>
  );
}
