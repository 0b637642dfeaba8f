/*
 * Checks how the best offer is chosen, and which rates the table shows for a mix of products.
 */
import { screen } from '@testing-library/react-native';
import { renderWithApp } from '#testing/renderWithApp';
import { cashTier, openingProduct } from '../testProducts';
import { getHighestTDBestRate } from './getHighestTDBestRate';
import { RateTable } from './RateTable';

/**
 * Both tiers are set, so the boundary must come from the large-ticket one, 1,000,000, and not from
 * 10,000.
 */
const tiered = openingProduct({
  upToTotalRate: 0.04,
  newFunds: cashTier(10_000, 0.03),
  highTicket: cashTier(1_000_000, 0.04),
});
const plain = openingProduct({ upToTotalRate: 0.04 });

// In the third case 1,000,000 less 999,999.9 must be exactly 0.1, which plain floating-point
// subtraction would miss. In the last, 2,000,000 is past the boundary, so the difference is held
// at 0.
test.each([
  ['nothing without an up-to rate', 0, [openingProduct({}), openingProduct(null)], undefined],
  ['the earlier of two equals', 0, [plain, tiered], { lowerBoundary: 1000, amountToReach: 1000 }],
  ['from the large-ticket tier', 999_999.9, [tiered, plain], { lowerBoundary: 1_000_000, amountToReach: 0.1 }],
  [
    'never less than reached',
    2_000_000,
    [openingProduct({ upToTotalRate: 0.01 }), tiered],
    { lowerBoundary: 1_000_000, amountToReach: 0 },
  ],
])('the best offer is %s', (_, amount, products, offer) => {
  expect(getHighestTDBestRate(amount, products)).toEqual(offer && { totalRate: 0.04, ...offer });
});

test('the table fills missing tiers with the plain rate, and keeps to its currency', async () => {
  const products = [
    openingProduct({ existingFundsRate: 0.02 }),
    openingProduct({}, { tenor: 6 }),
    openingProduct(null, { tenor: 12 }),
    openingProduct({ existingFundsRate: 0.05 }, { denomination: 'USD' }),
  ];
  await renderWithApp(<RateTable products={products} currency="HKD" threshold={1999} />);

  // The product at 0.02 fills three cells; the one without rates adds 0.00% and two blanks. The
  // product with a null reward and the USD one add none.
  expect(screen.getAllByText(/%$/).map(({ props }) => props.children)).toEqual(['2.00%', '2.00%', '2.00%', '0.00%']);
  expect(screen.getByText('New, from HKD 1K')).toBeTruthy();
  expect(screen.queryByText('12-month')).toBeNull();
});
