import './texts';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { hasStatusIn } from '#/domain/insurance/insuranceConstants';
import { PolicyStatus } from '#/domain/insurance/insuranceEnums';
import type { InsurancePolicyFieldsFragment } from '../../claims/claims.generated';
import { usePolicyDocumentsQuery } from '../policies.generated';
import { InsuranceDocumentItem } from './InsuranceDocumentItem';

const hasEndedUnissued = hasStatusIn([PolicyStatus.REJECTED, PolicyStatus.FAILED]);

export type DocumentsListProps = { policy: Pick<InsurancePolicyFieldsFragment, 'policyId' | 'policyStatus'> };

export function DocumentsList({ policy }: DocumentsListProps) {
  const { policyId } = policy;
  const t = useTranslation();
  const locale = useLocale();
  const { data, hasError, refetch } = useQueryState(
    usePolicyDocumentsQuery({ variables: { input: { policyId }, locale }, fetchPolicy: 'cache-and-network' }),
    (answer) => answer.policyDocuments,
  );

  if (!data && hasError) return <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />;
  if (!data) return <RectangleLoadingSkeleton width="100%" height={88} />;
  if (data.length === 0) {
    return (
      <Text type="Label1LightGrey700" my="SM">
        {t(hasEndedUnissued(policy) ? 'insurance.documents.neverIssued' : 'insurance.documents.none')}
      </Text>
    );
  }
  return data.map(({ documentId, title }) => (
    <InsuranceDocumentItem key={documentId} documentId={documentId} title={title} />
  ));
}
