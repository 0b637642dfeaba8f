import { apolloClient } from '#/core/graphql/apolloClient';
import type { ProductPermissionsInput } from '#/core/graphql/schema.generated';
import { ProductPermissionsDocument, type ProductPermissionsQuery } from './tradeGate.generated';

type ProductPermissions = ProductPermissionsQuery['productPermissions'];
export type ProductPermission = NonNullable<ProductPermissions['BUY']>;

/** What the customer may do with an instrument, asked anew at every press: an order rests on it. */
async function fetchData(input: ProductPermissionsInput): Promise<ProductPermissions | undefined> {
  const { data } = await apolloClient.query({
    query: ProductPermissionsDocument,
    variables: { input },
    fetchPolicy: 'network-only',
  });
  return data?.productPermissions;
}

export const useProductPermissionsLazy = () => ({ fetchData });
