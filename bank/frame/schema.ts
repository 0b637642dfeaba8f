/*
 * Joins the schema files and resolvers of all domains into one GraphQL schema, then puts a guard
 * before its root fields. Directives in the schema files decide how strict each guard is: it first
 * looks for a session, then at the standing of the customer, and only then calls the real
 * resolver. Fields below the root get no guard of their own.
 */
import { readFileSync } from 'node:fs';
import { defaultFieldResolver, type GraphQLField, type GraphQLSchema } from 'graphql';
import { createSchema } from 'graphql-yoga';
import { BankError, unauthenticated } from './BankError.ts';
import type { Context, Domain } from './domain.ts';
import { scalars } from './scalars.ts';

/** Without an account one applies for it, and does nothing else. Who has left only reads. */
function checkStanding({ bank, session }: Context, isMutation: boolean, marks: readonly string[]) {
  const status = bank.state.customers[session?.customerId ?? '']?.extendedStatus;
  // A session without a customer has no status and passes; `guard` has let it in only for a
  // `preregistration` field.
  if (status === undefined || status === 'ACTIVE') return;
  const hasLeft = status === 'CLOSED';
  // A closed account still answers queries, but a mutation needs the mark `former`.
  if (hasLeft && isMutation && !marks.includes('former')) throw new BankError('FORBIDDEN', 'The customer has left.');
  if (!hasLeft && !marks.includes('applicant') && !marks.includes('preregistration'))
    throw new BankError('FORBIDDEN', 'The account is not open yet.');
}

/** A root field needs the token of a customer with an account, unless its schema says otherwise. */
function guard(field: GraphQLField<unknown, Context>, isMutation: boolean) {
  const marks = field.astNode?.directives?.map((directive) => directive.name.value) ?? [];
  if (marks.includes('public')) return;

  // A subscription is checked once, before its stream starts, and not at each event.
  const step = field.subscribe ? 'subscribe' : 'resolve';
  const resolve = field[step] ?? defaultFieldResolver;
  field[step] = (parent, args, context, info) => {
    const { session } = context;
    // For `preregistration` any session will do, even one that has no customer yet.
    const isAllowed = marks.includes('preregistration') ? session : session?.customerId;
    if (!isAllowed) throw unauthenticated();
    checkStanding(context, isMutation, marks);
    return resolve(parent, args, context, info);
  };
}

/** Merging would let the later of two resolvers win without a word. */
function checkOneResolverPerField(domains: readonly Domain[]) {
  const owners = new Map<string, string>();
  for (const { name, resolvers = {} } of domains) {
    for (const [type, fields] of Object.entries(resolvers)) {
      for (const field of Object.keys(fields).map((field) => `${type}.${field}`)) {
        if (owners.has(field)) throw new Error(`Both ${owners.get(field)} and ${name} resolve ${field}.`);
        owners.set(field, name);
      }
    }
  }
}

export function buildBankSchema(domains: readonly Domain[]): GraphQLSchema {
  // Has to come before `createSchema`, which merges the resolvers.
  checkOneResolverPerField(domains);
  const schema = createSchema({
    typeDefs: domains.flatMap((domain) => (domain.schema ? readFileSync(domain.schema, 'utf8') : [])),
    resolvers: [scalars, ...domains.map((domain): object => domain.resolvers ?? {})].map((part) => ({ ...part })),
    inheritResolversFromInterfaces: true,
  });
  const mutations = schema.getMutationType();
  for (const root of [schema.getQueryType(), mutations, schema.getSubscriptionType()]) {
    for (const field of Object.values(root?.getFields() ?? {})) guard(field, root === mutations);
  }
  return schema;
}
