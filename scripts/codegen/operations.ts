import { codegen } from '@graphql-codegen/core';
import * as typescriptOperations from '@graphql-codegen/typescript-operations';
import {
  type ASTNode,
  type DocumentNode,
  type FragmentDefinitionNode,
  type GraphQLSchema,
  Kind,
  NoUnusedFragmentsRule,
  type OperationDefinitionNode,
  parse,
  print,
  printSchema,
  specifiedRules,
  stripIgnoredCharacters,
  validate,
  visit,
} from 'graphql';
import { SCALARS } from './schemaTypes.ts';

export type Fragments = Map<string, FragmentDefinitionNode>;

const RULES = specifiedRules.filter((rule) => rule !== NoUnusedFragmentsRule);
const KINDS = { query: 'Query', mutation: 'Mutation', subscription: 'Subscription' } as const;

function fragmentsUsedBy(node: ASTNode, known: Fragments, found: Fragments = new Map()): FragmentDefinitionNode[] {
  visit(node, {
    FragmentSpread({ name }) {
      const fragment = known.get(name.value);
      if (!fragment || found.has(name.value)) return;
      found.set(name.value, fragment);
      fragmentsUsedBy(fragment, known, found);
    },
  });
  return [...found.values()];
}

function printOperation(operation: OperationDefinitionNode, fragments: Fragments): string {
  const name = operation.name?.value;
  if (!name) throw new Error('Every operation needs a name.');
  const kind = KINDS[operation.operation];
  const types = `${name}${kind}, ${name}${kind}Variables`;
  const source = [operation, ...fragmentsUsedBy(operation, fragments)].map((node) => print(node)).join('\n');
  const needsVariables = operation.variableDefinitions?.some(
    ({ type, defaultValue }) => type.kind === Kind.NON_NULL_TYPE && !defaultValue,
  );

  const hook = (hookKind: string, isRequired = false) => `
export function use${name}${hookKind}(options${isRequired ? '' : '?'}: Options.${hookKind}<${types}>) {
  return hooks.use${hookKind}(${name}Document, options);
}`;

  return [
    `export const ${name}Document: TypedDocumentNode<${types}> = gql(${JSON.stringify(stripIgnoredCharacters(source))});`,
    hook(kind, kind !== 'Mutation' && needsVariables),
    kind === 'Query' ? hook('LazyQuery') : '',
  ].join('\n');
}

/** The types, documents and hooks of one `.graphql` file. Throws what the bank's schema has against it. */
export async function printOperations(schema: GraphQLSchema, document: DocumentNode, fragments: Fragments) {
  const borrowed = fragmentsUsedBy(document, fragments).filter((fragment) => !document.definitions.includes(fragment));
  const whole = { ...document, definitions: [...document.definitions, ...borrowed] };
  const errors = validate(schema, whole, RULES);
  if (errors.length > 0) throw new Error(errors.map(String).join('\n'));

  const types = await codegen({
    filename: 'operations.ts',
    schema: parse(printSchema(schema)),
    schemaAst: schema,
    documents: [{ document: whole }],
    skipDocumentsValidation: true,
    plugins: [{ operations: {} }],
    pluginMap: { operations: typescriptOperations },
    config: {
      importSchemaTypesFrom: 'SCHEMA',
      namespacedImportName: 'Types',
      namingConvention: 'keep',
      nonOptionalTypename: true,
      skipTypeNameForRoot: true,
      scalars: SCALARS,
    },
  });

  const operations = document.definitions.filter((definition) => definition.kind === Kind.OPERATION_DEFINITION);
  return [
    "import { gql, type TypedDocumentNode } from '@apollo/client';",
    "import * as hooks from '#/core/graphql/hooks';",
    "import type * as Options from '#/core/graphql/hookOptions';",
    "import type * as Types from '#/core/graphql/schema.generated';",
    types.replace(/^import .*SCHEMA.*$/m, '').trim(),
    ...operations.map((operation) => printOperation(operation, fragments)),
  ].join('\n');
}
