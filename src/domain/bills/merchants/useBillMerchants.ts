/*
 * Loads the bill merchants and leaves out category 2 for holders of a CN id, passing the query's
 * status on as it is.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import { useIsCNIdHolder } from '#/domain/customer/selectors';
import { useGetBillPaymentMerchantsQuery } from './merchants.generated';
import { isCategory2 } from './merchantTerms';

/** Those that this customer may pay. */
export function useBillMerchants() {
  const isCNIdHolder = useIsCNIdHolder();
  const { data, ...status } = useQueryState(useGetBillPaymentMerchantsQuery(), (data) => data.billPaymentMerchants);
  // Without data merchants is undefined, which differs from an empty list.
  return { merchants: data?.filter((merchant) => !(isCNIdHolder && isCategory2(merchant))), ...status };
}
