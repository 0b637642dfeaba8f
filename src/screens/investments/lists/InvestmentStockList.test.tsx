/*
 * Checks that the number of rows first drawn does not grow with the length of the list.
 */
import { screen } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { InvestmentStockList } from './InvestmentStockList';

// What the customer holds and may do does not matter here, and is not answered.
beforeEach(() => void jest.spyOn(globalThis, 'fetch').mockImplementation(() => new Promise(() => undefined)));

/**
 * Unmounts before it returns, so that the rows of one run are not counted in the next.
 */
const drawRows = async (count: number) => {
  const stocks = Array.from({ length: count }, (_, index) => ({ ric: `${index}.N`, ticker: `T${index}`, price: 1 }));
  const { unmount } = await renderWithApp(
    <InvestmentStockList
      stocks={stocks}
      isLoading={false}
      hasError={false}
      refetch={jest.fn()}
      selectedStat="PERCENTAGE_CHANGE"
      onSelectStat={jest.fn()}
    />,
  );
  // Rows are counted by their accessible name, which keeps other buttons, such as those in the
  // header, out of the number.
  const rows = screen.getAllByRole('button', { name: /Buy or sell/ }).length;
  await unmount();
  return rows;
};

test('a list of a thousand stocks opens with the rows of one of twenty', async () => {
  expect(await drawRows(1000)).toBe(await drawRows(20));
});
