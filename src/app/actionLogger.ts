import { isAction, type Middleware } from '@reduxjs/toolkit';

// These carry tokens, identity and card numbers, and journey data.
const SECRET_ACTION = /^(AUTH|REBINDING|CUSTOMER|ONBOARDING)\/|^CARDS\/SET_MAIN_CARD_NUMBER$/;

export const actionLogger: Middleware = () => (next) => (action) => {
  if (isAction(action)) {
    console.groupCollapsed(action.type);
    console.info(SECRET_ACTION.test(action.type) ? { type: action.type, payload: '[masked]' } : action);
    console.groupEnd();
  }
  return next(action);
};
