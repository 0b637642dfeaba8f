// A Babel plug-in that writes `OrderType.Limit` as 'LIMIT'. All of the schema's enumerations stand in one module,
// which a file then needs only if it uses one as a whole. So they stay out of the code that the app starts with.
const { readFileSync, statSync } = require('node:fs');
const { join } = require('node:path');

const SCHEMA_TYPES = join(__dirname, '../../src/core/graphql/schema.generated.ts');
const SOURCE = /^(#\/core\/graphql|\.\.?)\/schema\.generated$/;

let known = { writtenAt: 0, values: new Map() };

/** By "Enumeration.Member". */
function readValues() {
  const writtenAt = statSync(SCHEMA_TYPES).mtimeMs;
  if (writtenAt === known.writtenAt) return known.values;
  const values = new Map();
  for (const [, name, body] of readFileSync(SCHEMA_TYPES, 'utf8').matchAll(/^export const (\w+) = \{([^}]*)\}/gm)) {
    for (const [, member, value] of body.matchAll(/(\w+): '(\w+)'/g)) values.set(`${name}.${member}`, value);
  }
  known = { writtenAt, values };
  return values;
}

module.exports = ({ types }) => ({
  name: 'inline-schema-enums',
  visitor: {
    Program(program) {
      const specifiers = program
        .get('body')
        .filter((statement) => statement.isImportDeclaration() && SOURCE.test(statement.node.source.value))
        .flatMap((declaration) => declaration.node.specifiers.filter((node) => types.isImportSpecifier(node)));
      if (specifiers.length === 0) return;

      const values = readValues();
      for (const { imported, local } of specifiers) {
        for (const { parentPath: use } of program.scope.getBinding(local.name)?.referencePaths ?? []) {
          const isMember = use.isMemberExpression({ computed: false });
          const value = isMember && values.get(`${imported.name}.${use.node.property.name}`);
          if (value) use.replaceWith(types.stringLiteral(value));
        }
      }
      // TypeScript's plug-in then finds the imports unused, and drops them.
      program.scope.crawl();
    },
  },
});
