import { type DocumentNode, type GraphQLSchema, Kind, TypeInfo, visit, visitWithTypeInfo } from 'graphql';

export type Marks = Record<'changesWithMoney' | 'mustBeHeardOf', Set<string>>;

/** Adds the names of what is marked to `found`. The bank knows no such marks, so the result is without them. */
export function takeMarks(schema: GraphQLSchema, document: DocumentNode, found: Marks): DocumentNode {
  const types = new TypeInfo(schema);
  return visit(
    document,
    visitWithTypeInfo(types, {
      Directive({ name: { value: mark } }, _key, _parent, _path, ancestors) {
        if (mark === 'changesWithMoney') {
          const owner = types.getParentType()?.name;
          if (owner !== 'Query' && owner !== 'Customer') throw new Error(`@${mark} marks fields of Query or Customer.`);
          const field = types.getFieldDef();
          if (field) found[mark].add(field.name);
        } else if (mark === 'mustBeHeardOf') {
          const owner = ancestors.at(-1);
          const isMutation =
            owner && 'kind' in owner && owner.kind === Kind.OPERATION_DEFINITION && owner.operation === 'mutation';
          if (!isMutation) throw new Error(`@${mark} marks mutations.`);
          if (owner.name) found[mark].add(owner.name.value);
        } else return undefined;
        return null;
      },
    }),
  );
}

const list = (found: Set<string>) => JSON.stringify([...found].sort());

export const printMoneyFields = ({ changesWithMoney }: Marks) =>
  [
    "import type { CachedField } from './schema.generated';",
    `export const MONEY_FIELDS: readonly CachedField[] = ${list(changesWithMoney)};`,
  ].join('\n');

export const printChangesToHearOf = ({ mustBeHeardOf }: Marks) =>
  `export const CHANGES_TO_HEAR_OF: readonly string[] = ${list(mustBeHeardOf)};`;
