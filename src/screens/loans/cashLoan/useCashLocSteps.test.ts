/*
 * Walks through the steps of the cash loan flow to check where Back leads after debts are declared
 * again, both when the declaration is abandoned and when it is completed.
 */
import { act } from '@testing-library/react-native';
import { renderHookWithApp } from '#testing/renderWithApp';
import { CashLocSteps } from '../common/state/loanSteps';
import { useCashLocSteps } from './useCashLocSteps';

test('whoever opens the declaration of debts by mistake gets back to the calculator', async () => {
  const { result } = await renderHookWithApp(() =>
    useCashLocSteps({ needsDebts: false, needsEmployment: false }, undefined),
  );
  const press = async (name: 'goForward' | 'goBack' | 'declareAgain') => {
    // Back and declareAgain are undefined where they aren't offered; the press then leaves the
    // step unchanged.
    await act(async () => result.current[name]?.());
    return result.current.step;
  };
  expect(await press('goForward')).toBe(CashLocSteps.CALCULATOR);
  expect(await press('declareAgain')).toBe(CashLocSteps.SECURED_DEBT);
  expect(await press('goBack')).toBe(CashLocSteps.CALCULATOR);
  expect(await press('declareAgain')).toBe(CashLocSteps.SECURED_DEBT);
  expect(await press('goForward')).toBe(CashLocSteps.CALCULATOR);
  // This declaration was completed, so the debts now count as a regular step between introduction
  // and calculator.
  expect(await press('goBack')).toBe(CashLocSteps.SECURED_DEBT);
  expect(await press('goBack')).toBe(CashLocSteps.INTRO);
});
