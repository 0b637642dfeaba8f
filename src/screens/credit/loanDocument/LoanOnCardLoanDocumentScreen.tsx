import './texts';
import { PDFViewer } from '#/components/viewers/PDFViewer';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useLoanAgreementQuery } from './loanDocument.generated';

export function LoanOnCardLoanDocumentScreen({ route }: ScreenProps<'LoanOnCardLoanDocumentScreen'>) {
  const t = useTranslation();
  const { data, ...status } = useQueryState(
    useLoanAgreementQuery({ variables: { locId: route.params.locId }, fetchPolicy: 'no-cache' }),
    ({ loanDocument }) => loanDocument,
  );
  return (
    <PDFViewer
      {...status}
      title={t('loanOnCard.loanDocument.title')}
      pdfBase64={data}
      shareFileName="Kiv_Bank_Loan_Document"
    />
  );
}
