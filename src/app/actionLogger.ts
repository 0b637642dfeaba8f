import { isAction, type Middleware } from '@reduxjs/toolkit';

// These slices carry tokens, identity numbers and journey data.
const SECRET_ACTION = /^(AUTH|REBINDING|CUSTOMER|ONBOARDING)\//;

export const actionLogger: Middleware = () => (next) => (action) => {
  if (isAction(action)) {
    console.groupCollapsed(action.type);
    console.info(SECRET_ACTION.test(action.type) ? { type: action.type, payload: '[masked]' } : action);
    console.groupEnd();
  }
  return next(action);
};
