/*
 * Lists the customer's policies in up to three groups: active, past and unsuccessful.
 * PolicySectionsPage fetches and groups them, and calls the function given here when there is at
 * least one policy.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { PolicyFilterType } from '#/domain/insurance/insuranceEnums';
import { InsuranceHubPlans } from '../hub/plans/InsuranceHubPlans';
import { PolicySectionsPage } from './PolicySectionsPage';

export function InsurancePolicyListScreen() {
  const t = useTranslation();
  // A group without policies is left out. The comparison with 0 matters, since a bare length of 0
  // would itself be rendered.
  return (
    <PolicySectionsPage title={t('insurance.policyList.title')}>
      {({ active, past, failed }) => (
        <>
          {active.length > 0 && <InsuranceHubPlans policies={active} type={PolicyFilterType.Active} />}
          {past.length > 0 && <InsuranceHubPlans policies={past} type={PolicyFilterType.Past} />}
          {failed.length > 0 && (
            <InsuranceHubPlans
              title={t('insurance.policyList.unsuccessful')}
              policies={failed}
              type={PolicyFilterType.Failed}
            />
          )}
        </>
      )}
    </PolicySectionsPage>
  );
}
