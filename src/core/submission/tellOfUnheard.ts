import './texts';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { alertCustomer } from '#/core/errors/alertCustomer';
import type { AppThunk } from '#/core/state/types';
import { findText } from '#/core/texts/getTranslation';
import { takeUnheard } from './unheard';
import { isKept } from './unsettledRequests';

/** For the start of a login: what the customer has sent, and was logged out or closed the app before they heard of it. */
export const tellOfUnheard = (): AppThunk<Promise<void>> => async (_, getState) => {
  const { locale, appStrings } = getState().app;
  for (const { order } of await takeUnheard(getState().auth.customerId)) {
    // Later, the same order given again is carried out twice, and the notice says that it never is.
    if (order && !isKept(order.sentAt)) continue;
    // An earlier version may have called it otherwise.
    const title = order && findText(order.title, locale, appStrings);
    const textParams = { order: title ?? findText('submission.latestChange', locale, appStrings) };
    alertCustomer(new AppError(FrontendErrorCodes.UnansweredAfterLeaving, { textParams }));
  }
};
