import { readFileSync, writeFileSync } from 'node:fs';
import { parentPort, workerData } from 'node:worker_threads';
import { formatWhole, type Lengths, parseStateFile } from './stateFile.ts';

const { path, length } = workerData;
const { version, state } = parseStateFile(readFileSync(path).subarray(0, length));
const bytes = formatWhole(version, state);
writeFileSync(`${path}.new`, bytes, { mode: 0o600, flush: true });
parentPort?.postMessage({ wholeLength: bytes.length, length } satisfies Lengths);
