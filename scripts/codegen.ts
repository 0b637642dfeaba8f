import { generate } from './codegen/generate.ts';

const problems = await generate(process.argv.slice(2));
for (const problem of problems) console.error(`${problem}\n`);
process.exitCode = problems.length > 0 ? 1 : 0;
