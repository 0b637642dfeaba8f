import './texts';
import type { ReactNode } from 'react';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { PolicyDocumentsModule } from '../documents/PolicyDocumentsModule';
import { InsurancePage } from '../page/InsurancePage';
import type { PolicyDetailsFragment } from '../policies.generated';
import { ClaimsModule } from './ClaimsModule';
import { PolicyStatusNotice } from './PolicyStatusNotice';

type Props<Policy> = {
  query: { data: Policy | undefined; hasError: boolean; refetch: () => Promise<unknown> };
  /** The main module and the actions. */
  top: (policy: Policy) => ReactNode;
  bottom?: (policy: Policy) => ReactNode;
};

/** What the details of every product have, around the product's own parts. */
export function PolicyDetailsPage<Policy extends PolicyDetailsFragment>({ query, top, bottom }: Props<Policy>) {
  const t = useTranslation();
  // A claim, or the message of its decision, has led elsewhere: either changes what can be done with the policy.
  useRefetchOnReturn(query.refetch);
  return (
    <InsurancePage title={t('insurance.policyDetails.title')} query={query}>
      {(policy) => (
        <>
          <PolicyStatusNotice policy={policy} />
          {top(policy)}
          {policy.isClaimable && (
            <ClaimsModule policyId={policy.policyId} productId={policy.productId} planId={policy.planId} />
          )}
          <PolicyDocumentsModule policy={policy} />
          {bottom?.(policy)}
          <Text type="Label2LightGrey700">{t('insurance.policyDetails.levy')}</Text>
        </>
      )}
    </InsurancePage>
  );
}
