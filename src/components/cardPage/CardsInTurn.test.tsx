/*
 * Checks when and in what order `CardsInTurn` reveals its turns. Fake timers let the wait run out
 * at once. The tests rerender with an answer that has come and compare the texts on screen, in the
 * order in which they are drawn.
 */
import { render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { passTime } from '#testing/passTime';
import { CardsInTurn, Turn } from './CardsInTurn';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * An absent answer leaves its turn unsettled. The transfers turn shows a placeholder meanwhile,
 * while the bills turn is empty until its text comes.
 */
const page = (transfers?: string, bills?: string) => (
  <CardsInTurn footer={<Text>Footer</Text>}>
    <Turn isSettled={Boolean(transfers)}>
      <Text>{transfers ?? 'Placeholder'}</Text>
    </Turn>
    <Turn isSettled={Boolean(bills)}>{bills && <Text>{bills}</Text>}</Turn>
  </CardsInTurn>
);
const texts = () => screen.getAllByText(/./).map(({ props }) => props.children);

test('a card shows only once nothing above it can still grow', async () => {
  await render(page(undefined, 'Bills'));
  expect(texts()).toEqual(['Placeholder']);
  await screen.rerender(page('Transfers', 'Bills'));
  expect(texts()).toEqual(['Transfers', 'Bills', 'Footer']);
});

test('an answer that does not come holds no card up for long, and moves none when it comes', async () => {
  await render(page(undefined, 'Bills'));
  await passTime(5000);
  // Once the wait is over, Bills goes ahead and the placeholder moves behind it. The late answer
  // then fills that place, so Bills stays where it is.
  expect(texts()).toEqual(['Bills', 'Placeholder', 'Footer']);
  await screen.rerender(page('Transfers', 'Bills'));
  expect(texts()).toEqual(['Bills', 'Transfers', 'Footer']);
});

function Activities({ ask }: { ask: () => void }) {
  // Runs once per mount as long as `ask` stays the same function, so the number of calls tells how
  // often the card was mounted.
  useEffect(ask, [ask]);
  return <Text>Activities</Text>;
}

test('a card with a question of its own asks before its turn, and only then shows', async () => {
  const ask = jest.fn();
  const withNotice = (notice?: string) => (
    <CardsInTurn>
      <Turn isSettled={Boolean(notice)}>{notice && <Text>{notice}</Text>}</Turn>
      <Turn isSettled asksAhead>
        <Activities ask={ask} />
      </Turn>
    </CardsInTurn>
  );
  await render(withNotice());
  expect(ask).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Activities')).not.toBeVisible();

  await screen.rerender(withNotice('Overdue'));
  expect(texts()).toEqual(['Overdue', 'Activities']);
  expect(screen.getByText('Activities')).toBeVisible();
  // Still one call: the card was mounted while hidden and then revealed in place, not mounted a
  // second time.
  expect(ask).toHaveBeenCalledTimes(1);
});
