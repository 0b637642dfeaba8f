/*
 * Keeps the slice's note of the open legal document in step with the mounted page, and decides
 * what the system's back does.
 */
import { useEffect } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch } from '#/core/state/hooks';
import type { LoanOnCardLegalScreens } from '#/domain/loans/loanTypes';
import { setLegalScreen } from '../state/cashLoanSlice';

/** Names the open document in the slice, and takes the system's back. */
export function useLoanOnCardLegalScreen(
  legalScreen: LoanOnCardLegalScreens,
  hasCustomBack = false,
  onBack?: () => void,
) {
  const dispatch = useTypedDispatch();
  // The cleanup resets the note to null on leaving, and also just before a changed legalScreen is
  // written.
  useEffect(() => {
    dispatch(setLegalScreen(legalScreen));
    return () => void dispatch(setLegalScreen(null));
  }, [dispatch, legalScreen]);
  // With hasCustomBack set, the page is not closed here; that is left to onBack.
  useBackHandler({ backHandler: () => (hasCustomBack ? onBack?.() : NavigationService.goBack()) });
}
