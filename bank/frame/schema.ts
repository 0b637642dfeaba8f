import { readFileSync } from 'node:fs';
import { defaultFieldResolver, type GraphQLField, type GraphQLSchema } from 'graphql';
import { createSchema } from 'graphql-yoga';
import { unauthenticated } from './BankError.ts';
import type { Context, Domain } from './domain.ts';
import { scalars } from './scalars.ts';

/** A root field needs a customer's token, unless its schema says otherwise. */
function guard(field: GraphQLField<unknown, Context>) {
  const marks = field.astNode?.directives?.map((directive) => directive.name.value) ?? [];
  if (marks.includes('public')) return;

  const step = field.subscribe ? 'subscribe' : 'resolve';
  const resolve = field[step] ?? defaultFieldResolver;
  field[step] = (parent, args, context, info) => {
    const { session } = context;
    const isAllowed = marks.includes('preregistration') ? session : session?.customerId;
    if (!isAllowed) throw unauthenticated();
    return resolve(parent, args, context, info);
  };
}

export function buildBankSchema(domains: readonly Domain[]): GraphQLSchema {
  const schema = createSchema({
    typeDefs: domains.flatMap((domain) => (domain.schema ? readFileSync(domain.schema, 'utf8') : [])),
    resolvers: [scalars, ...domains.map((domain): object => domain.resolvers ?? {})].map((part) => ({ ...part })),
    inheritResolversFromInterfaces: true,
  });
  const roots = [schema.getQueryType(), schema.getMutationType(), schema.getSubscriptionType()];
  for (const root of roots) Object.values(root?.getFields() ?? {}).forEach(guard);
  return schema;
}
