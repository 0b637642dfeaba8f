import {
  type GraphQLEnumType,
  type GraphQLInputObjectType,
  type GraphQLInputType,
  type GraphQLSchema,
  isAbstractType,
  isEnumType,
  isInputObjectType,
  isListType,
  isNonNullType,
  isObjectType,
  isRequiredInputField,
} from 'graphql';

export const SCALARS: Record<string, { input: string; output: string }> = {
  ID: { input: 'string', output: 'string' },
  String: { input: 'string', output: 'string' },
  Boolean: { input: 'boolean', output: 'boolean' },
  Int: { input: 'number', output: 'number' },
  Float: { input: 'number', output: 'number' },
  Decimal: { input: 'number | string', output: 'number' },
  DateTime: { input: 'string', output: 'string' },
  Date: { input: 'string', output: 'string' },
  JSON: { input: 'unknown', output: 'unknown' },
};

/** TO_BE_PAID is `ToBePaid`. Currency codes, and values that are not in capitals, keep their spelling. */
function memberName(type: GraphQLEnumType, value: string): string {
  if (type.name === 'CurrencyCode' || /[a-z]/.test(value)) return value;
  return value.toLowerCase().replace(/(?:^|_)([a-z\d])/g, (_, first: string) => first.toUpperCase());
}

function printEnum(type: GraphQLEnumType): string {
  const members = type.getValues().map(({ name }) => `  ${memberName(type, name)}: '${name}',`);
  return [
    `export const ${type.name} = {`,
    ...members,
    '} as const;',
    `export type ${type.name} = (typeof ${type.name})[keyof typeof ${type.name}];`,
  ].join('\n');
}

function printInputType(type: GraphQLInputType): string {
  const inner = isNonNullType(type) ? type.ofType : type;
  const text = isListType(inner)
    ? `ReadonlyArray<${printInputType(inner.ofType)}>`
    : (SCALARS[inner.name]?.input ?? inner.name);
  return isNonNullType(type) ? text : `${text} | null`;
}

function printInput(type: GraphQLInputObjectType): string {
  const fields = Object.values(type.getFields()).map(
    (field) => `  ${field.name}${isRequiredInputField(field) ? '' : '?'}: ${printInputType(field.type)};`,
  );
  return [`export type ${type.name} = {`, ...fields, '};'].join('\n');
}

/** What can be dropped from the cache by name. The record of a customer would outlive `customer`. */
function printCachedFields(schema: GraphQLSchema): string {
  const owners = ['Query', 'Customer'].map((name) => schema.getType(name)).filter(isObjectType);
  const names = new Set(owners.flatMap((owner) => Object.keys(owner.getFields())));
  names.delete('customer');
  return `export type CachedField =\n${[...names].map((name) => `  | '${name}'`).join('\n')};`;
}

/** The schema's enumerations and inputs, and the names of what the cache holds. */
export function printSchemaTypes(schema: GraphQLSchema): string {
  const types = Object.values(schema.getTypeMap()).filter(({ name }) => !name.startsWith('__'));
  return [
    ...types.filter(isEnumType).map(printEnum),
    ...types.filter(isInputObjectType).map(printInput),
    printCachedFields(schema),
  ].join('\n\n');
}

/** The members of the schema's unions and interfaces, for the cache. */
export function printPossibleTypes(schema: GraphQLSchema): string {
  const types = Object.values(schema.getTypeMap()).filter(isAbstractType);
  const possibleTypes = Object.fromEntries(
    types.map((type) => [type.name, schema.getPossibleTypes(type).map(({ name }) => name)]),
  );
  return `export const introspectionQueryResultData = ${JSON.stringify({ possibleTypes }, null, 2)};`;
}
