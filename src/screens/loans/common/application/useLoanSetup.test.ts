/*
 * Checks, with the by-product flag on and off, that the boost figures of a top-up differ from
 * those of a cash loan for the same customer. Both setups are loaded side by side in one hook
 * against the local bank.
 */
import { waitFor } from '@testing-library/react-native';
import { setCustomerFeatureFlags } from '#/core/state/appSlice';
import { LoanType } from '#/domain/loans/loanTypes';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useLoanSetup } from './useLoanSetup';

const bank = withLocalBank();

test.each([true, false])(
  'a top-up needs no boost for what it replaces, with figures by product %s',
  async (enabled) => {
    const store = await bindAs(bank, 'daniel');
    const flags = { lending_kiv_credit_boost_v2: { enabled: true }, lending_credit_boost_by_product: { enabled } };
    store.dispatch(setCustomerFeatureFlags(flags));
    const { result } = await renderHookWithApp(() => [useLoanSetup(LoanType.CASH), useLoanSetup(LoanType.TOP_UP)], {
      store,
    });
    // The boost query starts only after the limits have given an account id, so the figures arrive
    // in a second round.
    await waitFor(() => expect(result.current.every(({ setup }) => setup?.boost)).toBe(true), { timeout: 10_000 });
    // The defaults of 0 only satisfy the types, since the wait above has already seen both boosts.
    const [cash = 0, topUp = 0] = result.current.map(({ setup }) => setup?.boost?.maxTotalRepaymentWithoutBoost);
    expect(topUp).toBeGreaterThan(cash);
  },
);
