/*
 * Root of the application flow: it owns the answers and the menu state, and provides both by
 * context to the screens in its feature stack. The answers live here and not in the steps, so they
 * survive moving back and forth and are gone once this component unmounts. The menu is rendered
 * once beside the stack, and the bar of any step can open it.
 */
import { useState } from 'react';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import type { PersonalLoanApplicationPurpose } from '#/core/graphql/schema.generated';
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes } from '#/core/navigation/routes';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import type { LoanPricingFragment } from '../../common/accounts/accounts.generated';
import { usePersonalLoanMenuItems } from '../../common/usePersonalLoanMenuItems';
import {
  NO_DEBTS,
  PersonalInstalmentLoanApplicationDataContext,
  PersonalInstalmentLoanApplicationStepContext,
} from './contexts';

/**
 * Amount, tenor, pricing and purpose start undefined, meaning not answered yet.
 */
function useApplicationData() {
  const [amount, setAmount] = useState<number>();
  const [tenor, setTenor] = useState<number>();
  const [pricingData, setPricingData] = useState<LoanPricingFragment>();
  const [loanPurpose, setLoanPurpose] = useState<PersonalLoanApplicationPurpose>();
  // Starts as the shared NO_DEBTS object itself, not a copy, because the debt step recognises an
  // untouched form by identity.
  const [debtForm, setDebtForm] = useState(NO_DEBTS);
  return {
    amount,
    setAmount,
    tenor,
    setTenor,
    pricingData,
    setPricingData,
    loanPurpose,
    setLoanPurpose,
    debtForm,
    setDebtForm,
  };
}

export function PersonalInstalmentLoanApplicationStack() {
  const data = useApplicationData();
  const menu = useIsVisible();
  const menuItems = usePersonalLoanMenuItems();
  return (
    <PersonalInstalmentLoanApplicationDataContext value={data}>
      <PersonalInstalmentLoanApplicationStepContext value={{ moreMenuModalManager: menu }}>
        <FeatureStack
          name={Routes.PersonalInstalmentLoanApplicationStack}
          initialRouteName={Routes.PersonalInstalmentLoanApplicationIntroScreen}
        />
        <MoreMenuModal isVisible={menu.isVisible} onClose={menu.hide} menuItems={menuItems} />
      </PersonalInstalmentLoanApplicationStepContext>
    </PersonalInstalmentLoanApplicationDataContext>
  );
}
