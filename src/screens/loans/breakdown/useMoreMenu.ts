/*
 * Builds the menu for a loan that is being applied for or simulated: the key facts statement, the
 * standard items with help on the loan type, and a close item if asked for. useLendingMenu turns
 * these into the function and modal that the screen uses.
 */
import '../common/texts';
import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { useLendingMenu } from '#/domain/credit/useLendingMenu';
import { LoanOnCardLegalScreens, type LoanType } from '#/domain/loans/loanTypes';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';
import { showLoanLegalDocument } from '../common/legal/showLoanLegalDocument';

/**
 * Typing this as a Record makes the compiler ask for a tag whenever a loan type is added.
 */
const FAQ_TAGS: Record<LoanType, FaqMainTags> = {
  CASH: FaqMainTags.LENDING_INSTANT_LOAN,
  TOP_UP: FaqMainTags.LENDING_INSTANT_LOAN,
  SPLIT_PURCHASE: FaqMainTags.LENDING_SPLIT_PURCHASE,
  SPLIT_STATEMENT: FaqMainTags.LENDING,
  BALANCE_TRANSFER: FaqMainTags.LENDING_INSTANT_CLEAR,
  PAYMENT_HOLIDAYS_FOR_BALANCE_TRANSFER: FaqMainTags.LENDING_INSTANT_CLEAR,
};

export function useMoreMenu({ loanType, enableQuit }: { loanType: LoanType; enableQuit: boolean }) {
  const t = useTranslation();
  // With enableQuit false the last entry is false and not an item, so useLendingMenu has to accept
  // such entries.
  return useLendingMenu([
    {
      name: t('loanOnCard.keyFactStatement'),
      onPress: () => showLoanLegalDocument(LoanOnCardLegalScreens.KEY_FACT_STATEMENT, loanType),
    },
    ...useStandardMenuItems({ primaryTags: [FAQ_TAGS[loanType]] }),
    enableQuit && { name: t('common.cta.close'), onPress: NavigationService.goBack },
  ]);
}
