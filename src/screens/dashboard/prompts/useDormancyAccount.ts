/*
 * Turns the dormancy value into a flag: anything other than null gives true.
 */
import { useTypedSelector } from '#/core/state/hooks';
import { personalDetailsDormancyAccountSelector } from '#/store/customer/selectors';

export const useDormancyAccount = () => ({
  shouldShowOverlay: useTypedSelector(personalDetailsDormancyAccountSelector) !== null,
});
