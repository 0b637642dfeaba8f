import {
  type GraphQLAbstractType,
  type GraphQLArgument,
  type GraphQLInputField,
  type GraphQLInterfaceType,
  type GraphQLObjectType,
  type GraphQLSchema,
  type GraphQLType,
  isAbstractType,
  isEnumType,
  isInputObjectType,
  isInterfaceType,
  isLeafType,
  isListType,
  isNonNullType,
  isObjectType,
  isUnionType,
} from 'graphql';
import { SCALARS } from './schemaTypes.ts';

/** What `bank/frame/scalars.ts` hands to a resolver, and what it takes from one. */
const BANK_SCALARS: typeof SCALARS = {
  ...SCALARS,
  Decimal: { input: 'Decimal', output: 'Decimal.Value' },
  DateTime: { input: 'string', output: 'string | Date' },
};

function printType(type: GraphQLType, side: 'input' | 'output'): string {
  const inner = isNonNullType(type) ? type.ofType : type;
  const absent = isNonNullType(type) ? '' : ' | null | undefined';
  if (isListType(inner)) return `${side === 'input' ? '' : 'Readonly'}Array<${printType(inner.ofType, side)}>${absent}`;
  const isPlain = side === 'input' || isLeafType(inner);
  return (isPlain ? (BANK_SCALARS[inner.name]?.[side] ?? inner.name) : `Source<'${inner.name}'>`) + absent;
}

const block = (lines: string[]) => `{\n${lines.join('\n')}\n}`;

function printInputs(fields: readonly (GraphQLArgument | GraphQLInputField)[]): string {
  const lines = fields.map(({ name, type, astNode }) => {
    const isGiven = isNonNullType(type);
    const text = printType(type, 'input');
    return !isGiven && astNode?.defaultValue
      ? `${name}: ${text.replace(/ \| undefined$/, '')};`
      : `${name}${isGiven ? '' : '?'}: ${text};`;
  });
  return lines.length > 0 ? `{ ${lines.join(' ')} }` : 'object';
}

function printShape(type: GraphQLObjectType): string {
  const fields = Object.values(type.getFields()).map(
    (field) => `${field.name}${isNonNullType(field.type) ? '' : '?'}: Lazy<${printType(field.type, 'output')}>;`,
  );
  return `interface Plain${type.name} ${block(fields)}`;
}

function printMembers(schema: GraphQLSchema, type: GraphQLAbstractType, print: (name: string) => string): string {
  const members = schema.getPossibleTypes(type).map(({ name }) => print(name));
  return members.join(' | ') || 'never';
}

function printFieldResolvers(schema: GraphQLSchema, type: GraphQLObjectType | GraphQLInterfaceType): string[] {
  const isRoot = type === schema.getQueryType() || type === schema.getMutationType();
  const parent = isRoot ? 'unknown' : `Source<'${type.name}'>`;
  return Object.values(type.getFields()).map((field) => {
    const signature = `${printInputs(field.args)}, ${printType(field.type, 'output')}`;
    return type === schema.getSubscriptionType()
      ? `${field.name}?: Subscriber<${signature}>;`
      : `${field.name}?: Resolver<${parent}, ${signature}>;`;
  });
}

function printResolvers(schema: GraphQLSchema, type: GraphQLObjectType | GraphQLAbstractType): string {
  const lines = isUnionType(type) ? [] : printFieldResolvers(schema, type);
  if (isAbstractType(type)) {
    const names = printMembers(schema, type, (name) => `'${name}'`);
    lines.push(`__resolveType?: (parent: Source<'${type.name}'>) => ${names};`);
  }
  return `${type.name}?: ${block(lines)};`;
}

/** For the bank: the schema's enumerations and inputs, the shape of each answer, and each field's resolver. */
export function printResolverTypes(schema: GraphQLSchema): string {
  const types = Object.values(schema.getTypeMap()).filter(({ name }) => !name.startsWith('__'));
  const enums = types.filter(isEnumType).map((type) => {
    const values = type.getValues().map(({ name }) => `'${name}'`);
    return `export type ${type.name} = ${values.join(' | ')};`;
  });
  const inputs = types
    .filter(isInputObjectType)
    .map((type) => `export type ${type.name} = ${printInputs(Object.values(type.getFields()))};`);
  const abstractShapes = types.filter(isAbstractType).map((type) => {
    const members = printMembers(schema, type, (name) => `(Source<'${name}'> & { __typename: '${name}' })`);
    return `${type.name}: ${members};`;
  });
  const objects = types.filter(isObjectType);
  const composites = types.filter((type) => isObjectType(type) || isInterfaceType(type) || isUnionType(type));

  return [
    "import type { Decimal } from 'decimal.js';",
    "import type { Lazy, Resolver, Source, Subscriber } from './domain.ts';",
    ...enums,
    ...inputs,
    ...objects.map(printShape),
    `export interface AnswerShapes ${block([...objects.map(({ name }) => `${name}: Plain${name};`), ...abstractShapes])}`,
    `export interface SchemaResolvers ${block(composites.map((type) => printResolvers(schema, type)))}`,
  ].join('\n');
}
