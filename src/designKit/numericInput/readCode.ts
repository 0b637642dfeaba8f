import { toPlainText } from '#/platform/keyboard/plainText';

/** The code after an edit. A whole code that is pasted or filled in, also inside a message, replaces what was typed. */
export function readCode(previous: string, edited: string, length: number): string {
  const text = toPlainText(edited);
  const added = text.startsWith(previous) ? text.slice(previous.length) : text;
  const findCode = (runs: string[] | null) =>
    runs?.map((run) => run.replace(/\D/g, '')).find((run) => run.length === length);
  const wholeCode = findCode(added.match(/\d+/g)) ?? findCode(added.match(/\d+([ -]\d+)*/g));
  return wholeCode ?? text.replace(/\D/g, '').slice(0, length);
}
