/*
 * Fetches the customer's policies and passes them, grouped, to a function that draws the page's
 * contents. InsurancePage receives the query and hands over the policies; when there are none, an
 * empty state with a button to the insurance hub takes their place.
 */
import './texts';
import type { ReactNode } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { groupPolicies } from './groupPolicies';
import { InsurancePage } from './page/InsurancePage';
import type { InsurancePolicyFieldsFragment } from './policies.generated';
import { usePolicies } from './policyQueries';

/**
 * The sections take their type from groupPolicies, so a change to its groups reaches the callers'
 * functions through the compiler.
 */
type Props = {
  title: string;
  children: (sections: ReturnType<typeof groupPolicies<InsurancePolicyFieldsFragment>>) => ReactNode;
};

/** A page about all of the customer's policies. */
export function PolicySectionsPage({ title, children }: Props) {
  const t = useTranslation();
  const query = usePolicies();
  const explore = () => NavigationService.popTo(Routes.InsuranceHub);

  // The function in children can count on at least one policy, though any single group may still
  // be empty.
  return (
    <InsurancePage title={title} query={query}>
      {(policies) =>
        policies.length > 0 ? (
          children(groupPolicies(policies))
        ) : (
          <NoItemsView
            imageType="emptyState"
            title={t('insurance.policyList.empty.title')}
            description={t('insurance.policyList.empty.description')}
            buttonProps={{ label: t('insurance.policyList.empty.cta'), onPress: explore }}
          />
        )
      }
    </InsurancePage>
  );
}
