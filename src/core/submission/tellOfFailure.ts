import './texts';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { alertCustomer } from '#/core/errors/alertCustomer';
import type { AppThunk } from '#/core/state/types';
import type { TextKey } from '#/core/texts/defineTexts';
import { findText, getTranslation } from '#/core/texts/getTranslation';

const NOTICES = {
  refused: FrontendErrorCodes.RefusedAfterLeaving,
  unanswered: FrontendErrorCodes.UnansweredAfterLeaving,
} as const;

export type Failure = keyof typeof NOTICES;

export const isFailure = (outcome: string): outcome is Failure => outcome in NOTICES;

/** For who is on another page, where nobody else would say so. Without a title it was a change. */
export const tellOfFailure =
  (failure: Failure, title: TextKey = 'submission.latestChange', amount?: string): AppThunk =>
  (_, getState) => {
    const { locale, appStrings } = getState().app;
    // An earlier version may have called it otherwise.
    const name = findText(title, locale, appStrings) ?? findText('submission.latestChange', locale, appStrings);
    const order = amount ? getTranslation('submission.orderOf', locale, appStrings, { order: name, amount }) : name;
    alertCustomer(new AppError(NOTICES[failure], { textParams: { order } }));
  };
