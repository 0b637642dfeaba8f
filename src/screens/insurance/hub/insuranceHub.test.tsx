/*
 * Runs one notice scenario against both hub screens, with a fake Apollo link in place of the
 * network. The mocks of the container and of the return hook keep the refetch callbacks that the
 * screen passes in, so that the test can call them as a pull or a return would. The link reads
 * `notices` at the time of each request, so changing that variable between steps changes the next
 * answer.
 */
import { ApolloLink, Observable } from '@apollo/client';
import { act, screen } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { renderWithApp } from '#testing/renderWithApp';
import { InsuranceHubScreen } from './InsuranceHubScreen';
import { InsuranceHubScreenV2 } from './InsuranceHubScreenV2';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
let mockPull: () => Promise<unknown>;
jest.mock('./frame/InsuranceHubContainer', () => ({
  InsuranceHubContainer: ({ onRefresh, children }: { onRefresh: typeof mockPull; children: unknown }) => {
    mockPull = onRefresh;
    return children;
  },
}));
let mockReturn: () => Promise<unknown>;
jest.mock('#/core/navigation/useRefetchOnReturn', () => ({
  useRefetchOnReturn(refetch: typeof mockReturn) {
    mockReturn = refetch;
  },
}));

const maintenance = {
  ...{ __typename: 'Notice', id: 'insurance-service-notice-ostrel-maintenance', type: 'SERVICE_NOTICE', status: null },
  ...{ title: 'Applications are paused', content: '' },
};
/**
 * Answers to the other queries of the screens. An operation that is not listed here ends in an
 * error that names it.
 */
const answers: Record<string, () => object> = {
  BancassurancePolicyList: () => ({
    customer: { __typename: 'Customer', id: '1', bancassurancePolicies: { __typename: 'Policies', policies: [] } },
  }),
  GetInsuranceFeaturedPostList: () => ({ contentfulDiscoverFeaturedPostCollection: null }),
};

test.each([
  ['first', InsuranceHubScreen],
  ['second', InsuranceHubScreenV2],
])(
  'the %s hub shows the maintenance that has begun when it is pulled, until the customer returns after its end',
  async (_name, Hub) => {
    let notices: object[] | undefined = [];
    apolloClient.setLink(
      new ApolloLink(
        ({ operationName = '' }) =>
          new Observable((observer) => {
            // An `undefined` in `notices` fails the request, whereas an empty array is truthy and
            // answers that there are none.
            const data =
              operationName === 'DashboardNotices'
                ? notices && { dashboardNotices: notices }
                : answers[operationName]?.();
            if (!data) return observer.error(new Error(`No ${operationName}`));
            observer.next({ data });
            observer.complete();
          }),
      ),
    );
    await renderWithApp(<Hub />);
    // Lets the first answers arrive, so that the missing title is not just a sign of loading.
    await act(async () => {});
    expect(screen.queryByText(maintenance.title)).toBeNull();

    notices = [maintenance];
    await act(() => mockPull());
    expect(screen.getByText(maintenance.title)).toBeOnTheScreen();

    // A failed pull has to reject and must leave the notice from the last good answer on the
    // screen.
    notices = undefined;
    await act(() => expect(mockPull()).rejects.toThrow('No DashboardNotices'));
    expect(screen.getByText(maintenance.title)).toBeOnTheScreen();

    notices = [];
    await act(() => mockReturn());
    expect(screen.queryByText(maintenance.title)).toBeNull();
  },
);
