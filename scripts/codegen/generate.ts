import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildASTSchema, concatAST, type DocumentNode, Kind, parse, Source } from 'graphql';
import { findFiles, isWithin, ROOT } from '../lib/paths.ts';
import { type Marks, printChangesToHearOf, printMoneyFields, takeMarks } from './marks.ts';
import { type Fragments, printOperations } from './operations.ts';
import { printResolverTypes } from './resolverTypes.ts';
import { printPossibleTypes, printSchemaTypes } from './schemaTypes.ts';

const SCHEMA_TYPES = 'src/core/graphql/schema.generated.ts';
const POSSIBLE_TYPES = 'src/core/graphql/possibleTypes.generated.ts';
const MONEY_FIELDS = 'src/core/graphql/moneyFields.generated.ts';
const CHANGES_TO_HEAR_OF = 'src/core/graphql/changesToHearOf.generated.ts';
const OF_ALL = [SCHEMA_TYPES, POSSIBLE_TYPES, MONEY_FIELDS, CHANGES_TO_HEAR_OF];
const RESOLVER_TYPES = 'bank/frame/schema.generated.ts';

const read = (file: string) => parse(new Source(readFileSync(join(ROOT, file), 'utf8'), file));

/** An unchanged file stays untouched, so that the bundler does not start over. */
function write(file: string, code: string) {
  const path = join(ROOT, file);
  const text = `// Written by "npm run codegen". Do not edit.\n${code}\n`;
  if (!existsSync(path) || readFileSync(path, 'utf8') !== text) writeFileSync(path, text);
}

/**
 * Writes the generated file of each `.graphql` file within `paths` and returns what is wrong. Each file
 * stands alone, so a half-written operation stops nobody else.
 */
export async function generate(paths: string[] = []): Promise<string[]> {
  const schema = buildASTSchema(concatAST(findFiles('bank/**/*.graphql').map(read)));
  write(SCHEMA_TYPES, printSchemaTypes(schema));
  write(POSSIBLE_TYPES, printPossibleTypes(schema));
  write(RESOLVER_TYPES, printResolverTypes(schema));

  const problems: string[] = [];
  const report = (file: string, problem: unknown) => {
    if (isWithin(file, paths)) problems.push(`${file}: ${problem instanceof Error ? problem.message : problem}`);
  };

  const documents = new Map<string, DocumentNode>();
  const fragments: Fragments = new Map();
  const marks: Marks = { changesWithMoney: new Set(), mustBeHeardOf: new Set() };
  const owners = new Map<string, string>();
  for (const file of findFiles('src/**/*.graphql')) {
    try {
      documents.set(file, takeMarks(schema, read(file), marks));
    } catch (error) {
      report(file, error);
    }
    for (const definition of documents.get(file)?.definitions ?? []) {
      if (definition.kind === Kind.FRAGMENT_DEFINITION) fragments.set(definition.name.value, definition);
      const name = 'name' in definition ? definition.name?.value : undefined;
      if (name && owners.has(name)) report(file, `${name} already stands in ${owners.get(name)}. Import that one.`);
      if (name) owners.set(name, file);
    }
  }

  write(MONEY_FIELDS, printMoneyFields(marks));
  write(CHANGES_TO_HEAR_OF, printChangesToHearOf(marks));

  for (const [file, document] of documents) {
    if (!isWithin(file, paths)) continue;
    try {
      write(file.replace(/\.graphql$/, '.generated.ts'), await printOperations(schema, document, fragments));
    } catch (error) {
      report(file, error);
    }
  }

  for (const file of findFiles('src/**/*.generated.ts')) {
    const source = join(ROOT, file.replace(/\.generated\.ts$/, '.graphql'));
    if (!OF_ALL.includes(file) && !existsSync(source)) rmSync(join(ROOT, file));
  }
  return problems;
}
