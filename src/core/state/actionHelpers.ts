/*
 * Offers a typed payload preparer and the action for a logout's reset.
 */
import { createAction } from '@reduxjs/toolkit';

export const withPayload = <Payload>(payload: Payload) => ({ payload });

export const resetStateAfterLogout = createAction('RESET_STATE_AFTER_LOGOUT');
