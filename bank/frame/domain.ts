import type { Customer } from '../customer/customer.ts';
import type { Bank } from './bank.ts';
import type { AnswerShapes, SchemaResolvers } from './schema.generated.ts';

/** What the bank remembers, as plain JSON. Each domain adds its part with `declare module`. */
// biome-ignore lint/suspicious/noEmptyInterface: the domains fill it.
export interface BankState {}

/** What an access token stands for. The identity domain adds what it needs with `declare module`. */
export interface Session {
  /** Null for the pre-registration token, which belongs to nobody yet. */
  readonly customerId: string | null;
}

export interface Context {
  readonly bank: Bank;
  readonly session: Session | null;
  /** The `x-request-id` header, for operations whose input has no request id. */
  readonly requestId: string | null;
  /** The address under which the caller reaches the bank, for links in answers. */
  readonly origin: string;
}

/**
 * The record behind a schema type that has resolvers of its own: fields of that type answer with it, and its
 * resolvers get it as their parent. Each domain adds its own with `declare module`.
 */
export interface Sources {
  Customer: Customer;
}

/** A type that has no record in `Sources` is answered with a plain object that has its fields. */
export type Source<Name extends keyof AnswerShapes> = Name extends keyof Sources ? Sources[Name] : AnswerShapes[Name];

/** A field of a plain answer may be a function, which runs only when the field is asked for. */
export type Lazy<Value> = Value | (() => Value);

export type Resolver<Parent, Args, Result> = (parent: Parent, args: Args, context: Context) => Result | Promise<Result>;

export interface Subscriber<Args, Result> {
  subscribe: Resolver<unknown, Args, AsyncIterable<Result>>;
  resolve: (item: Result) => Result;
}

export type Resolvers = SchemaResolvers;

export interface HttpRoute {
  /** Any method when left out. */
  readonly method?: 'GET' | 'POST' | 'PUT' | 'DELETE';
  /** An exact path, or everything below one when it ends with `/*`. */
  readonly path: string;
  /** For a POST that is often only a question: the route calls `bank.save` itself. */
  readonly savesItself?: boolean;
  handle(request: Request, bank: Bank): Response | Promise<Response>;
}

export interface Scenario {
  readonly name: string;
  readonly group: string;
  readonly description: string;
  apply(bank: Bank, customer: Customer): void;
}

/** Work that the state calls for at a certain time. Running it must take it off the list. */
export interface DueWork {
  /** An ISO instant. */
  readonly at: string;
  run(): void;
}

/** Content strings by identifier. */
export type ContentTexts = Record<string, { en: string; zh: string }>;

export interface Domain {
  readonly name: string;
  readonly schema?: URL;
  readonly resolvers?: Resolvers;
  readonly texts?: ContentTexts;
  readonly routes?: readonly HttpRoute[];
  readonly scenarios?: readonly Scenario[];
  /** Writes the domain's part of `bank.state`. Seeds run in the order of `domains.ts`. */
  seed?(bank: Bank): void;
  dueWork?(bank: Bank): Iterable<DueWork>;
  /**
   * Lists that only grow. An order writes what is new in them, and the old records that were named to `bank.changed`:
   * it needn't look at all of them.
   */
  histories?(state: BankState): readonly (readonly object[])[];
  /** The session of a live access token, else null. */
  authenticate?(bank: Bank, accessToken: string): Session | null;
}
