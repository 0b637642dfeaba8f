import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { passTime } from '#testing/passTime';
import { CardsInTurn, Turn } from './CardsInTurn';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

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
  expect(texts()).toEqual(['Bills', 'Placeholder', 'Footer']);
  await screen.rerender(page('Transfers', 'Bills'));
  expect(texts()).toEqual(['Bills', 'Transfers', 'Footer']);
});
