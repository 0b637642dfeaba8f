/*
 * Holds the state that the application steps share, in two nested contexts: one for the answers
 * given so far, one for the visibility of the more menu and the exit popup. Steps read and write
 * the answers through the first, and the frame opens and closes its popups through the second.
 */
import { type ReactNode, useState } from 'react';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import type { PersonalLoanResidentialType } from '../../common/personalLoanEnums';
import { BalconApplicationDataContext, BalconApplicationStepContext } from './balconContexts';

type Props = { applicationId?: string; children: ReactNode };

function BalconApplicationDataProvider({ applicationId: draftId, children }: Props) {
  // Starts with the draft's id, or undefined for a new application until a step calls the setter.
  const [applicationId, setApplicationId] = useState(draftId);
  // The answers start undefined even when a draft is resumed; only the id is carried over from it
  // here.
  const [amount, setAmount] = useState<number>();
  const [tenor, setTenor] = useState<number>();
  const [residentialType, setResidentialType] = useState<PersonalLoanResidentialType>();
  const [loanPurpose, setLoanPurpose] = useState<string>();
  const values = { applicationId, amount, tenor, residentialType, loanPurpose };
  const setters = { setApplicationId, setAmount, setTenor, setResidentialType, setLoanPurpose };
  return <BalconApplicationDataContext value={{ ...values, ...setters }}>{children}</BalconApplicationDataContext>;
}

function BalconApplicationStepProvider({ children }: { children: ReactNode }) {
  // Two separate calls give the menu and the popup independent states, so opening one does not
  // close the other.
  const managers = { moreMenuModalManager: useIsVisible(), confirmExitModalManager: useIsVisible() };
  return <BalconApplicationStepContext value={managers}>{children}</BalconApplicationStepContext>;
}

/** It takes `applicationId` once, so mount it when the bank has said whether there is a draft. */
export const BalconApplicationProvider = ({ applicationId, children }: Props) => (
  <BalconApplicationDataProvider applicationId={applicationId}>
    <BalconApplicationStepProvider>{children}</BalconApplicationStepProvider>
  </BalconApplicationDataProvider>
);
