import { createAction, createReducer } from '@reduxjs/toolkit';
import { withPayload } from '#/core/state/actionHelpers';

type RemindersState = {
  visibleReminders: Partial<Record<string, boolean>>;
  seenInSession: Partial<Record<string, true>>;
};

declare module '#/core/state/types' {
  interface RootState {
    reminders: RemindersState;
  }
}

const initialState: RemindersState = { visibleReminders: {}, seenInSession: {} };

export const setSeenInSession = createAction('REMINDERS/SET_SEEN_IN_SESSION', (reminder: string) =>
  withPayload({ reminder }),
);
export const setReminderVisibility = createAction(
  'REMINDERS/SET_REMINDER_VISIBILITY',
  (reminder: string, isVisible: boolean) => withPayload({ reminder, isVisible }),
);

export const remindersReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setSeenInSession, (state, { payload }) => {
      state.seenInSession[payload.reminder] = true;
    })
    .addCase(setReminderVisibility, (state, { payload }) => {
      state.visibleReminders[payload.reminder] = payload.isVisible;
    }),
);
