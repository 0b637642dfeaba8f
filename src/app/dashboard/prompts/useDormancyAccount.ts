import { useTypedSelector } from '#/core/state/hooks';
import { personalDetailsDormancyAccountSelector } from '#/domain/customer/selectors';

export const useDormancyAccount = () => ({
  shouldShowOverlay: useTypedSelector(personalDetailsDormancyAccountSelector) !== null,
});
