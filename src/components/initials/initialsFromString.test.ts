/*
 * Runs a table of names through the function, from two-letter results down to an empty string.
 */
import { initialsFromString } from './initialsFromString';

test.each([
  ['Chan Tai Man', 'CM'],
  ['ann', 'a'],
  ['陳大文', '陳'],
  ['𨋢師傅', '𨋢'],
  ['  John ', 'J'],
  ['🎉 mum & dad', 'MD'],
  ['123-456', ''],
  ['🎉', ''],
  ['', ''],
])('"%s" gives "%s"', (name, initials) => expect(initialsFromString(name)).toBe(initials));
