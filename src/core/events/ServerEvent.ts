import type { Event } from '#/core/graphql/schema.generated';
import type { AppThunk } from '#/core/state/types';

/**
 * What each event carries. Whoever reads a payload describes it from their own file:
 * `declare module '#/core/events/ServerEvent' { interface EventPayloads { SubAccountCreatedEvent: { id: string } } }`
 */
// biome-ignore lint/suspicious/noEmptyInterface: features add their payloads
export interface EventPayloads {}

export type ServerEvent<Type extends Event = Event> = {
  readonly payloadType: Type;
  readonly payload?: (Type extends keyof EventPayloads ? EventPayloads[Type] : unknown) | null;
};

/** Acts at once, or answers with an asynchronous action that the delivery dispatches. */
export type ServerEventHandler<Type extends Event = Event> = {
  // Declared as a method, so that the handlers of different events fit one table.
  // biome-ignore lint/suspicious/noConfusingVoidType: a handler need not answer
  handle(event: ServerEvent<Type>): void | Promise<unknown> | AppThunk<unknown>;
}['handle'];

export type ServerEventHandlers = { readonly [Type in Event]?: readonly ServerEventHandler<Type>[] };
