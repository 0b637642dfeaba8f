import { useEffect } from 'react';
import { ErrorScreenWithFooterTemplate } from '#/components/errorPages/ErrorScreenWithFooterTemplate';
import { Tagger } from '#/core/analytics/Tagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ParamsOf, ScreenProps } from '#/core/navigation/routes';
import { SorryScreen } from '#/designKit/sorryScreen/SorryScreen';
import { lendingTaggings } from '#/domain/credit/navigation/lendingTaggings';
import { BorrowingObstaclePage } from '#/domain/loans/obstacles/BorrowingObstaclePage';
import { useErrorScreenContent } from './useErrorScreenContent';

export function LoanErrorPage({
  reason,
  obstacles = [],
  onDismiss = NavigationService.goBack,
}: ParamsOf<'LoanOnCardErrorScreen'>) {
  const { isSorryScreen, image, primaryButtonLabel, ...texts } = useErrorScreenContent(reason);

  useEffect(() => {
    if (reason === 'CASH_LOAN_INELIGIBILE' || reason === 'NOT_ENOUGH_MONEY_TO_BORROW') {
      Tagger.track(lendingTaggings.cash_loan_ineligible);
    }
  }, [reason]);

  if (obstacles.length > 0) {
    return <BorrowingObstaclePage reasons={obstacles} onClose={onDismiss} />;
  }
  return isSorryScreen ? (
    <SorryScreen {...texts} primaryBtn={{ label: primaryButtonLabel, onPress: onDismiss }} />
  ) : (
    <ErrorScreenWithFooterTemplate
      {...texts}
      image={image}
      primaryButtonLabel={primaryButtonLabel}
      onDismiss={onDismiss}
    />
  );
}

export const LoanOnCardErrorScreen = ({ route }: ScreenProps<'LoanOnCardErrorScreen'>) => (
  <LoanErrorPage {...route.params} />
);
