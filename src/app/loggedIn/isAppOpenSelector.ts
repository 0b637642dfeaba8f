import type { RootState } from '#/core/state/types';
import { isAppUseRestrictedSelector } from '#/domain/customer/selectors';

/** The mandatory tasks have been checked and none is open, so the bar and the drawer may lead into the app. */
export const isAppOpenSelector = (state: RootState): boolean =>
  state.app.postLoginMandatoryTaskChecked && !isAppUseRestrictedSelector(state);
