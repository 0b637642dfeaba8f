/*
 * Reads the loan setup and shows loading, failure or an obstacle until there is a setup to apply
 * with. The first one is stored as admitted, and from then on the children are rendered whatever a
 * later reading brings.
 */
import { type ReactNode, useState } from 'react';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import type { LoanType } from '#/domain/loans/loanTypes';
import { LoanErrorPage } from '../errors/LoanOnCardErrorScreen';
import { type LoanSetup, useLoanSetup } from './useLoanSetup';

type Props = {
  loanType: LoanType;
  onDismiss: () => void;
  children: (setup: LoanSetup, refetch: () => Promise<void>) => ReactNode;
};

/** Lets in a customer who can apply. Once in, a later reading changes the figures and never ends the flow. */
export function LoanSetupGate({ loanType, onDismiss, children }: Props) {
  const { setup, obstacle, reasons, isLoading, hasError, refetch } = useLoanSetup(loanType);
  const [admitted, setAdmitted] = useState<LoanSetup>();
  // Must stay ahead of the checks below, or a refetch could replace a half-filled form with a
  // loading wheel. The admitted setup fills in while no newer one is there.
  if (admitted) return children(setup ?? admitted, refetch);

  if (isLoading) return <FullscreenLoadingWheel withNavbar useCloseButton />;
  if (hasError) return <FullscreenError withNavbar leftButtonType="close" refetch={refetch} />;
  if (obstacle) return <LoanErrorPage reason={obstacle} obstacles={reasons} onDismiss={onDismiss} />;
  // Setting state while rendering makes React render again at once, so the null below isn't a
  // lasting page.
  if (setup) setAdmitted(setup);
  return null;
}
