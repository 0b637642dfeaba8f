import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';
import type { AppError } from '#/core/errors/AppError';
import { alertCustomer } from '#/core/errors/alertCustomer';
import { ErrorService } from '#/core/errors/ErrorService';
import { isCancellation } from '#/core/errors/errorHandler';
import { GqlErrorCodes } from '#/core/graphql/schema.generated';
import { useTypedDispatch } from '#/core/state/hooks';
import { isRefusal } from './isRefusal';
import { tellOfFailure as tell } from './tellOfFailure';

/** For a change that fails once its customer is on another page, where this one's own alert doesn't show. */
export function useFailureElsewhere() {
  const dispatch = useTypedDispatch();
  const navigation = use(NavigationContext);
  const isGone = useRef(false);

  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);

  const isAway = () => isGone.current || navigation?.isFocused() === false;

  /** A known refusal speaks for itself, but for one that only says that the page's subject is gone. */
  function tellOfFailure(error?: AppError) {
    const isRefused = !error || isRefusal(error);
    const isKnown =
      error && error.errorCode !== GqlErrorCodes.Forbidden && ErrorService.getErrorDefinitionByCode(error.errorCode);
    if (error && (isCancellation(error.errorCode) || (isRefused && isKnown))) return alertCustomer(error);
    dispatch(tell(isRefused ? 'refused' : 'unanswered'));
  }

  return { isAway, tellOfFailure };
}
