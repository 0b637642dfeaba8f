/*
 * Defines the two contexts of the application, one for the answers and one for the popups.
 * `BalconApplicationProvider` fills both.
 */
import { createContext } from 'react';
import type { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import type { PersonalLoanResidentialType } from '../../common/personalLoanEnums';

type BalconApplicationData = {
  applicationId?: string;
  setApplicationId: (applicationId: string) => void;
  amount?: number;
  /**
   * Accepts undefined, unlike the other setters, so a stored amount can be cleared again.
   */
  setAmount: (amount: number | undefined) => void;
  tenor?: number;
  setTenor: (tenor: number) => void;
  residentialType?: PersonalLoanResidentialType;
  setResidentialType: (type: PersonalLoanResidentialType) => void;
  loanPurpose?: string;
  setLoanPurpose: (purpose: string) => void;
};

const ignore = () => undefined;

/**
 * Outside a provider the setters do nothing: a call does not fail, but its value is lost.
 */
export const BalconApplicationDataContext = createContext<BalconApplicationData>({
  setApplicationId: ignore,
  setAmount: ignore,
  setTenor: ignore,
  setResidentialType: ignore,
  setLoanPurpose: ignore,
});

type Visibility = ReturnType<typeof useIsVisible>;

/**
 * Both managers are missing by default, which is why consumers check for them.
 */
export const BalconApplicationStepContext = createContext<{
  moreMenuModalManager?: Visibility;
  confirmExitModalManager?: Visibility;
}>({});
