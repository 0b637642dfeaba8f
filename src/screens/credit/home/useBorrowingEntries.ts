import './texts';
import '../texts';
import { FOR_TWO_ANSWERS, useBriefWait } from '#/components/hooks/useBriefWait';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { TextKey } from '#/core/texts/defineTexts';
import { type GradientColors, Gradients } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { useCreditFeatures } from '#/domain/credit/account/creditAccountHooks';
import { isCreditAccountOpen } from '#/domain/credit/account/useCreditAccount';
import { useCreditDue } from '#/domain/credit/account/useCreditDue';
import { useIsBorrowedVisible } from '#/domain/credit/account/useIsBorrowedVisible';
import { navigateToCashLoc } from '#/domain/credit/navigation/navigateToCashLoc';
import { addsToLimit } from '#/domain/loans/boost/creditBoostRules';
import { useCreditBoost } from '#/domain/loans/boost/useCreditBoost';
import { useCanSplitStatement } from '../account/useCanSplitStatement';

type Entry = {
  id: 'instantLoan' | 'splitPurchase' | 'splitStatement' | 'balanceTransfer';
  icon: KivIconName;
  gradient: GradientColors;
  title: TextKey;
  description: TextKey;
  onPress: () => void;
};

const ENTRIES: readonly Entry[] = [
  {
    id: 'instantLoan',
    icon: 'cashLoan',
    gradient: Gradients.Main.S2BluePurple,
    title: 'lending.hub.instantLoan.title',
    description: 'lending.hub.instantLoan.description',
    onPress: () => navigateToCashLoc({ entryPage: 'CreditAccount', entryButton: 'InstantLoan' }),
  },
  {
    id: 'splitPurchase',
    icon: 'splitInstalments',
    gradient: Gradients.Main.S3PinkOrange,
    title: 'lending.hub.splitPurchase.title',
    description: 'lending.hub.splitPurchase.description',
    onPress: () => NavigationService.navigateWithParams(Routes.SplitPurchaseLoc),
  },
  {
    id: 'splitStatement',
    icon: 'statement',
    gradient: Gradients.Main.S7PinkYellow,
    title: 'lending.hub.splitStatement.title',
    description: 'lending.hub.splitStatement.description',
    onPress: () => NavigationService.navigateWithParams(Routes.SplitStatementLoc),
  },
  {
    id: 'balanceTransfer',
    icon: 'balanceTransfer',
    gradient: Gradients.Main.S4BlueGreen,
    title: 'lending.credit.balanceTransfer.prompt.header',
    description: 'lending.credit.balanceTransfer.prompt.description',
    onPress: () => NavigationService.navigateWithParams(Routes.CreditBalanceTransfer),
  },
];

export const openCreditBoost = () => NavigationService.navigateWithParams(Routes.CreditBoost);

/** The ways to borrow on the line. A line that is on hold, closing or in a debt relief plan has none. */
export function useBorrowingEntries() {
  const { creditAccount, due } = useCreditDue();
  const { isCashLoanVisible, isSplitPurchaseVisible, isLoading } = useIsBorrowedVisible();
  const statement = useCanSplitStatement();
  const features = useCreditFeatures();
  const { creditBoostData, creditBoostLoading } = useCreditBoost();
  // They come together, so that none pushes another away from a finger.
  const isIncomplete = useBriefWait(statement.isLoading || features.isLoading || creditBoostLoading, FOR_TWO_ANSWERS);
  const isOffered = {
    instantLoan: isCashLoanVisible,
    splitPurchase: isSplitPurchaseVisible,
    splitStatement: statement.canSplit,
    balanceTransfer: features.balanceTransfer,
  };
  const boost = creditBoostData?.getLoanAboveLineByAccountId;
  const boostAmount = boost && addsToLimit(boost) ? boost.maxAmountToBorrowWithBoost : undefined;
  const mayBorrow = isCreditAccountOpen(creditAccount) && !creditAccount?.isDrp && !due?.isDPDBlocked;

  return {
    entries: ENTRIES.filter(({ id }) => mayBorrow && isOffered[id]),
    mayBorrow,
    boostAmount: mayBorrow && isCashLoanVisible ? boostAmount : undefined,
    isLoading: isLoading || isIncomplete || creditAccount === undefined,
  };
}
