/*
 * Lists policies already converted to row items, with the caller's title and the container's
 * optional link and button.
 */
import { DividedList } from '../../policies/page/DividedList';
import { PolicyListItemV2 } from '../rows/PolicyListItemV2';
import type { PolicyListItem } from '../rows/policiesResponseToPolicyListItemProps';
import { InsuranceHubPlansContainer, type InsuranceHubPlansContainerProps } from './InsuranceHubPlansContainer';

/**
 * headerTitle is left out because the container props are spread after it and would replace the
 * title.
 */
type Props = Omit<InsuranceHubPlansContainerProps, 'headerTitle' | 'children'> & {
  title: string;
  policies: readonly PolicyListItem[];
};

export function InsuranceHubPlansV2({ title, policies, ...container }: Props) {
  return (
    <InsuranceHubPlansContainer headerTitle={title} {...container}>
      <DividedList items={policies} keyOf={({ policyId }) => policyId}>
        {(item) => <PolicyListItemV2 {...item} />}
      </DividedList>
    </InsuranceHubPlansContainer>
  );
}
