import { ApolloLink, Observable } from '@apollo/client';
import { act, screen } from '@testing-library/react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { renderWithApp } from '#testing/renderWithApp';
import { InsuranceHubScreen } from './InsuranceHubScreen';
import { InsuranceHubScreenV2 } from './InsuranceHubScreenV2';

let mockPull: () => Promise<unknown>;
jest.mock('./frame/InsuranceHubContainer', () => ({
  InsuranceHubContainer: ({ onRefresh, children }: { onRefresh: typeof mockPull; children: unknown }) => {
    mockPull = onRefresh;
    return children;
  },
}));

const maintenance = {
  ...{ __typename: 'Notice', id: 'insurance-service-notice-ostrel-maintenance', type: 'SERVICE_NOTICE', status: null },
  ...{ title: 'Applications are paused', content: '' },
};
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
  'on the %s hub, pulling shows the maintenance that has begun, until the bank says that it is over',
  async (_name, Hub) => {
    let notices: object[] | undefined = [];
    apolloClient.setLink(
      new ApolloLink(
        ({ operationName = '' }) =>
          new Observable((observer) => {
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
    await act(async () => {});
    expect(screen.queryByText(maintenance.title)).toBeNull();

    notices = [maintenance];
    await act(() => mockPull());
    expect(screen.getByText(maintenance.title)).toBeOnTheScreen();

    notices = undefined;
    await act(() => expect(mockPull()).rejects.toThrow('No DashboardNotices'));
    expect(screen.getByText(maintenance.title)).toBeOnTheScreen();

    notices = [];
    await act(() => mockPull());
    expect(screen.queryByText(maintenance.title)).toBeNull();
  },
);
