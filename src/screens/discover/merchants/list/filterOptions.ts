import { isDefined } from '#/components/strings/isDefined';
import { useContentVariables } from '#/core/content/useContentVariables';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useGetKivMerchantsQuery, useGetOfferTypesQuery } from '../merchants.generated';

export interface FilterOption {
  key: string;
  label: string;
  value: string;
  order?: number;
}

const { compare } = new Intl.Collator();

/** Those with an order first; 0 is none. */
export function compareOfferTypes(a: FilterOption, b: FilterOption): number {
  if (a.order && b.order) return a.order - b.order;
  if (a.order || b.order) return a.order ? -1 : 1;
  return compare(a.label, b.label);
}

const toOption = ({ sys, label }: { sys: { id: string }; label?: string | null }): FilterOption => ({
  key: sys.id,
  label: label ?? '',
  value: sys.id,
});

export function useOfferTypes() {
  const { data, isLoading, error, refetch } = useQueryState(
    useGetOfferTypesQuery({ variables: useContentVariables() }),
    (answer) => answer.contentfulOfferTypeCollection?.items,
  );
  const offerTypes = (data ?? [])
    .filter(isDefined)
    .map(({ sys, title, order }) => ({ ...toOption({ sys, label: title }), order: order || undefined }))
    .sort(compareOfferTypes);
  return { offerTypes, isLoading, error, refetch };
}

export function useMerchantNames() {
  const { data, isLoading, error, refetch } = useQueryState(
    useGetKivMerchantsQuery({ variables: useContentVariables() }),
    (answer) => answer.contentfulKivMerchantCollection?.items,
  );
  const kivMerchants = (data ?? [])
    .filter(isDefined)
    .map(({ sys, name }) => toOption({ sys, label: name }))
    .sort((a, b) => compare(a.label, b.label));
  return { kivMerchants, isLoading, error, refetch };
}
