/*
 * Checks how statements are sorted into years and how customer names end up in a file name.
 */
import dayjs from 'dayjs';
import { AccountType } from '#/core/graphql/schema.generated';
import { getStatementFilename } from './getStatementFilename';
import { mapStatementsListSections } from './list/mapStatementsListSections';

// The ids are month/day, so the expected lists show the order directly. The input is unsorted, and
// handing it on as it stands would fail.
test('groups statements by year, newest first, an undated one ahead in its month', () => {
  const dates: [number, number, number | null][] = [
    [2023, 12, null],
    [2024, 5, 3],
    [2024, 1, null],
    [2024, 5, null],
    [2024, 5, 20],
  ];
  const statements = dates.map(([year, month, day]) => ({
    __typename: 'Statement' as const,
    id: `${month}/${day}`,
    title: '',
    year,
    month,
    day,
  }));
  expect(
    mapStatementsListSections({ statements }).map(({ year, items }) => [year, ...items.map(({ id }) => id)]),
  ).toEqual([
    [2024, '5/null', '5/20', '5/3', '1/null'],
    [2023, '12/null'],
  ]);
});

// Two spaces give one hyphen. A name in Chinese drops out whole, so the file name starts with a
// hyphen, and the 2 is removed after the space before it has become one.
test.each([
  ['Jane  Ann', 'Doe', undefined, 'Jane-Ann-Doe_Jul2024_Kiv_Bank_Statement'],
  ['雅妍', "../O'Doe 2", AccountType.Credit, '-ODoe-_Jul2024_Kiv_Credit_Statement'],
])('names the file of %s', (first, last, accountType, name) => {
  expect(getStatementFilename(first, last, dayjs('2024-07-15'), accountType)).toBe(name);
});
