import { writeFileSync } from 'node:fs';
import { FILE, printDocuments } from './lib/legalDocuments.ts';

writeFileSync(FILE, printDocuments());
