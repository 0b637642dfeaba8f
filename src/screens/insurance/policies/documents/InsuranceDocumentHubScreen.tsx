import { useHongKongToday } from '#/components/dates/useHongKongToday';
import '../../common/productTexts';
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Icon } from '#/designKit/icon/Icon';
import { Module } from '#/designKit/moduleContainer/Module';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Spacings } from '#/designKit/theme/Spacings';
import { PolicyFilterType } from '#/domain/insurance/insuranceEnums';
import type { InsurancePolicyFieldsFragment } from '../../claims/claims.generated';
import { PolicyRowContainer } from '../../hub/rows/PolicyRowContainer';
import { ProductLines } from '../../hub/rows/ProductLines';
import { policiesResponseToPolicyListItemProps } from '../../hub/rows/policiesResponseToPolicyListItemProps';
import { PolicySectionsPage } from '../PolicySectionsPage';
import { DividedList } from '../page/DividedList';
import { DocumentsList } from './DocumentsList';

function PolicyWithDocument({ policy }: { policy: InsurancePolicyFieldsFragment }) {
  const t = useTranslation();
  const today = useHongKongToday();
  const { isVisible: isOpen, toggle } = useIsVisible();
  const { icon, title, period } = policiesResponseToPolicyListItemProps(policy, t, today);
  return (
    <>
      <PolicyRowContainer handleOnPress={toggle} isExpanded={isOpen}>
        <ProductLines icon={icon} title={title} lines={[policy.policyId, period]} />
        <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} size={Spacings.M} />
      </PolicyRowContainer>
      {isOpen && <DocumentsList policy={policy} />}
    </>
  );
}

type SectionProps = { policies: readonly (InsurancePolicyFieldsFragment | null)[]; type: PolicyFilterType };

function DocumentHubPlans({ policies, type }: SectionProps) {
  const t = useTranslation();
  const isCurrent = type === PolicyFilterType.Active;
  return (
    <Module headerTitle={t(isCurrent ? 'insurance.common.currentPolicies' : 'insurance.common.pastPlans')}>
      <DividedList items={policies} keyOf={({ policyId }) => policyId}>
        {(policy) => <PolicyWithDocument policy={policy} />}
      </DividedList>
    </Module>
  );
}

export function InsuranceDocumentHubScreen() {
  const t = useTranslation();
  return (
    <PolicySectionsPage title={t('insurance.documents.title')}>
      {({ active, past, failed }) => (
        <>
          {active.length > 0 && <DocumentHubPlans policies={active} type={PolicyFilterType.Active} />}
          {past.length + failed.length > 0 && (
            <DocumentHubPlans policies={[...past, ...failed]} type={PolicyFilterType.Past} />
          )}
        </>
      )}
    </PolicySectionsPage>
  );
}
