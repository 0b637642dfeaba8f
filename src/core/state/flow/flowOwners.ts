import { createAction, createReducer, type UnknownAction } from '@reduxjs/toolkit';
import { withPayload } from '#/core/state/actionHelpers';
import type { AppThunk, RootState } from '#/core/state/types';

/** A slice, or a part of one, that holds what the customer enters in a flow. */
export type FormSlice = {
  [Slice in keyof RootState]: Slice | `${Slice}.${keyof RootState[Slice] & string}`;
}[keyof RootState];

declare module '#/core/state/types' {
  interface RootState {
    /** The key of the route that each form belongs to. */
    flowOwners: Partial<Record<string, string>>;
  }
}

const setOwner = createAction('FLOW_OWNERS/SET', (form: FormSlice, routeKey?: string) =>
  withPayload({ form, routeKey }),
);

export const flowOwnersReducer = createReducer<RootState['flowOwners']>({}, (builder) =>
  builder.addCase(setOwner, (owners, { payload: { form, routeKey } }) => ({ ...owners, [form]: routeKey })),
);

/** For what writes into a form after a wait. The returned function says whether the form still has its owner of now. */
export const rememberOwner =
  (form: FormSlice): AppThunk<() => boolean> =>
  (_, getState) => {
    const owner = getState().flowOwners[form];
    return () => getState().flowOwners[form] === owner;
  };

/** Gives the form to a route, afresh. The returned function empties it, unless another route has taken it since. */
export const ownForm =
  (form: FormSlice, routeKey: string, reset: () => UnknownAction): AppThunk<() => void> =>
  (dispatch, getState) => {
    dispatch(setOwner(form, routeKey));
    dispatch(reset());
    return () => {
      if (getState().flowOwners[form] !== routeKey) return;
      dispatch(setOwner(form));
      dispatch(reset());
    };
  };
