import { type ActionCreatorWithPreparedPayload, createAction, type UnknownAction } from '@reduxjs/toolkit';
import { withPayload } from './actionHelpers';

/**
 * For the actions of a slice that only replace one field. `setter` makes such an action;
 * `applySetter`, the reducer's default case, carries it out.
 */
export function defineSetters<State extends object>(prefix: string) {
  const fieldByType = new Map<string, keyof State>();

  function setter<Field extends keyof State>(
    name: string,
    field: Field,
  ): ActionCreatorWithPreparedPayload<[State[Field]], State[Field]> {
    const type = `${prefix}/${name}`;
    fieldByType.set(type, field);
    return createAction(type, withPayload<State[Field]>);
  }

  function applySetter(draft: object, action: UnknownAction): void {
    const field = fieldByType.get(action.type);
    if (field !== undefined) Object.assign(draft, { [field]: action.payload });
  }

  return { setter, applySetter };
}
