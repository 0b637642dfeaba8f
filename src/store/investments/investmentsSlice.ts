import { createReducer } from '@reduxjs/toolkit';
import { defineSetters } from '#/core/state/defineSetters';

export type InvestmentsState = {
  /** The customer has acknowledged the W-8BEN form, which rests on their nationalities and US status. */
  checkboxW8Ben: boolean;
};

declare module '#/core/state/types' {
  interface RootState {
    investments: InvestmentsState;
  }
}

const initialState: InvestmentsState = { checkboxW8Ben: false };

const { setter, applySetter } = defineSetters<InvestmentsState>('INVESTMENTS');

export const setCheckboxW8Ben = setter('SET_CHECKBOX_W8_BEN', 'checkboxW8Ben');

export const investmentsReducer = createReducer(initialState, (builder) => builder.addDefaultCase(applySetter));
