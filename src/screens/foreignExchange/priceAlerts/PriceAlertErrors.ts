/*
 * Maps the error code for the alert limit to the text keys of its message.
 */
import './texts';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

export const TOO_MANY_ALERTS = 'ERR_FXTRD_201';

export const PriceAlertErrors: TErrorsMap<typeof TOO_MANY_ALERTS> = {
  [TOO_MANY_ALERTS]: {
    titleTransKey: 'accounts.fx.priceAlert.limit.title',
    descriptionTransKey: 'accounts.fx.priceAlert.limit.description',
    primaryBtnTransKey: 'common.cta.gotIt',
  },
};
