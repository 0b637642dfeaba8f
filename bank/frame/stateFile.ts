import {
  closeSync,
  existsSync,
  fdatasyncSync,
  fsyncSync,
  ftruncateSync,
  mkdirSync,
  openSync,
  readFileSync,
  readSync,
  renameSync,
  rmSync,
  writeFileSync,
  writeSync,
} from 'node:fs';
import { dirname } from 'node:path';
import { Worker } from 'node:worker_threads';
import { apply, type Change, changesBetween, copy, type Known } from './changes.ts';
import { codeVersion } from './codeVersion.ts';
import type { BankState } from './domain.ts';

interface StateFile {
  read(): BankState | null;
  /** Adds what has changed since the last time. The disk has it when this returns. */
  write(state: BankState, known?: Known): void;
  /** Throws while the disk has no room for an order, so that none begins. */
  reserve(state: BankState): void;
  close(): void;
}

export interface Lengths {
  /** Of the first line, or 0 when it has no end, as long as nothing was added to a file. */
  wholeLength: number;
  /** Up to the end of the last. */
  length: number;
}

interface Stored extends Lengths {
  version: string;
  state: BankState;
}

/** More than an order writes. */
const ROOM_FOR_ORDER = 64 * 1024;
const ROOM = 4 * ROOM_FOR_ORDER;

/** How much longer than the whole state the file gets before it is written anew. */
const MOST_GROWTH = 1.5;

/** A loss of power can leave a line of which the disk has got only some sectors. The others are still empty. */
const SECTOR = 512;
/** Its first sector begins with the end of the line before it. */
const isTorn = (line: Buffer) =>
  [' ', '\0'].some((blank) => line.toString('latin1', 0, 1) === blank || line.includes(blank.repeat(SECTOR)));

function parseChanges(line: Buffer, isLast: boolean): Change[] | undefined {
  try {
    return JSON.parse(line.toString());
  } catch (error) {
    if (isLast && isTorn(line)) return undefined;
    throw error;
  }
}

/**
 * The first line is the whole state, and each further one what has changed since. Whatever follows the last line's end
 * is room for more, or was being written when the process was killed: nobody has heard of it.
 */
export function parseStateFile(bytes: Buffer): Stored {
  const wholeLength = bytes.indexOf('\n') + 1;
  const { version, state } = JSON.parse(bytes.toString('utf8', 0, wholeLength || bytes.length));
  let length = wholeLength;
  for (let end = bytes.indexOf('\n', length); end >= 0; end = bytes.indexOf('\n', length)) {
    const changes = parseChanges(bytes.subarray(length, end), bytes.indexOf('\n', end + 1) < 0);
    if (!changes) break;
    apply(state, changes);
    length = end + 1;
  }
  return { version, state, wholeLength, length };
}

export const formatWhole = (version: string, state: BankState) =>
  Buffer.from(`${JSON.stringify({ version, state })}\n`);

function writeAt(file: number, bytes: Buffer, position: number) {
  for (let done = 0; done < bytes.length; ) {
    done += writeSync(file, bytes, done, bytes.length - done, position + done);
  }
}

/** Until then a loss of power could bring back the file that was replaced. */
function syncFolder(path: string) {
  // Windows opens no folders.
  if (process.platform === 'win32') return;
  const folder = openSync(path, 'r');
  fsyncSync(folder);
  closeSync(folder);
}

export function openStateFile(path: string, announce: (line: string) => void): StateFile {
  const version = codeVersion();
  const newPath = `${path}.new`;
  /** What the file says, to compare with. */
  let written: BankState | undefined;
  let file: number | undefined;
  let length = 0;
  let lengthWithRoom = 0;
  let longest = 0;
  let shortening: Worker | undefined;

  function open(lengths: Lengths) {
    file = openSync(path, 'r+');
    length = lengths.length;
    lengthWithRoom = length;
    ftruncateSync(file, length);
    longest = lengths.wholeLength * MOST_GROWTH;
  }

  /** Renaming is atomic, so a crash leaves the old file or the new one, never half of each. */
  function replaceFile(lengths: Lengths) {
    // Windows replaces no open file.
    if (file !== undefined) closeSync(file);
    file = undefined;
    try {
      renameSync(newPath, path);
    } catch (error) {
      if (written) file = openSync(path, 'r+');
      throw error;
    }
    open(lengths);
    syncFolder(dirname(path));
  }

  function writeWhole(state: BankState) {
    const bytes = formatWhole(version, state);
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(newPath, bytes, { mode: 0o600, flush: true });
    replaceFile({ wholeLength: bytes.length, length: bytes.length });
    written = copy(state);
  }

  function openedFile(): number {
    if (file === undefined) throw new Error(`${path} is closed.`);
    return file;
  }

  function add(line: string) {
    const target = openedFile();
    const bytes = Buffer.from(line);
    try {
      writeAt(target, bytes, length);
      fdatasyncSync(target);
    } catch (error) {
      // The next line must not follow half of this one.
      ftruncateSync(target, length);
      lengthWithRoom = length;
      throw error;
    }
    length += bytes.length;
    lengthWithRoom = Math.max(lengthWithRoom, length);
  }

  /** Takes over the file that is written anew, with the lines that have come meanwhile. */
  function takeOver({ wholeLength, length: readTo }: Lengths) {
    if (file === undefined) return;
    const added = Buffer.alloc(length - readTo);
    readSync(file, added, 0, added.length, readTo);
    const next = openSync(newPath, 'r+');
    try {
      writeAt(next, added, wholeLength);
      fdatasyncSync(next);
    } finally {
      closeSync(next);
    }
    replaceFile({ wholeLength, length: wholeLength + added.length });
  }

  /** Elsewhere, so that no order waits for it. */
  function shorten() {
    if (shortening) return;
    // If this fails, the next try has time.
    longest = length * MOST_GROWTH;
    const report = (error: unknown) => {
      // Half a file would only keep a full disk full.
      rmSync(newPath, { force: true });
      console.error('[bank] The state file stays long for now.', error);
    };
    shortening = new Worker(new URL('./shortenStateFile.ts', import.meta.url), { workerData: { path, length } });
    shortening.unref();
    shortening.on('error', report);
    shortening.on('message', (lengths: Lengths) => {
      try {
        takeOver(lengths);
      } catch (error) {
        report(error);
      }
    });
    shortening.on('exit', () => {
      shortening = undefined;
    });
  }

  function parse(): Stored | null {
    try {
      const stored = parseStateFile(readFileSync(path));
      return stored.version === version ? stored : null;
    } catch {
      return null;
    }
  }

  return {
    read() {
      // The process may have been killed while it wrote the file anew.
      rmSync(newPath, { force: true });
      if (!existsSync(path)) return null;
      const stored = parse();
      if (!stored) {
        renameSync(path, `${path}.old`);
        announce(
          `${path} is damaged, or the bank's code has changed since. It is kept as ${path}.old, and the bank starts afresh: phones must be bound again.`,
        );
        return null;
      }
      const { state } = stored;
      if (stored.wholeLength === 0) writeWhole(state);
      else open(stored);
      written = copy(state);
      return state;
    },
    write(state, known) {
      if (!written) return writeWhole(state);
      const changes = changesBetween(written, state, known);
      if (changes.length === 0) return;
      add(`${JSON.stringify(changes)}\n`);
      apply(written, copy(changes));
      if (length > longest) shorten();
    },
    reserve(state) {
      if (!written) writeWhole(state);
      const target = openedFile();
      if (lengthWithRoom >= length + ROOM_FOR_ORDER) return;
      writeAt(target, Buffer.alloc(ROOM, ' '), length);
      lengthWithRoom = length + ROOM;
    },
    close() {
      shortening?.terminate();
      if (file !== undefined) closeSync(file);
      file = undefined;
    },
  };
}
