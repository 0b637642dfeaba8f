import { type DocumentNode, type GraphQLSchema, TypeInfo, visit, visitWithTypeInfo } from 'graphql';

const MARK = 'changesWithMoney';

export type MoneyFields = Set<string>;

/** Adds the fields marked `@changesWithMoney` to `found`. The bank knows no such mark, so the result is without it. */
export function takeMoneyFields(schema: GraphQLSchema, document: DocumentNode, found: MoneyFields): DocumentNode {
  const types = new TypeInfo(schema);
  return visit(
    document,
    visitWithTypeInfo(types, {
      Directive({ name }) {
        if (name.value !== MARK) return undefined;
        const owner = types.getParentType()?.name;
        if (owner !== 'Query' && owner !== 'Customer') throw new Error(`@${MARK} marks fields of Query or Customer.`);
        const field = types.getFieldDef();
        if (field) found.add(field.name);
        return null;
      },
    }),
  );
}

export const printMoneyFields = (found: MoneyFields) =>
  [
    "import type { CachedField } from './schema.generated';",
    `export const MONEY_FIELDS: readonly CachedField[] = ${JSON.stringify([...found].sort())};`,
  ].join('\n');
