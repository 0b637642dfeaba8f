/*
 * Shows one statement as a PDF, with its month as the title and a file name for sharing. The
 * document and its holder come from two queries, whose states are combined for the viewer.
 */
import './texts';
import dayjs from 'dayjs';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { PDFViewer } from '#/components/viewers/PDFViewer';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useGetCustomerQuery } from '#/domain/customer/customer.generated';
import { getStatementFilename } from './getStatementFilename';
import { useStatementDocumentQuery } from './statements.generated';

export function StatementDetailScreen({ route }: ScreenProps<'StatementDetail'>) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  // With no-cache, Apollo keeps the document out of its shared cache, so opening the statement
  // again fetches it again.
  const statement = useQueryState(
    useStatementDocumentQuery({ variables: { id: route.params.id }, fetchPolicy: 'no-cache' }),
    (data) => data.statementDocument,
  );
  const holder = useQueryState(useGetCustomerQuery(), (data) => data.customer);
  const { firstName, lastName } = holder.data ?? {};
  // The middle of a month is in that month in every time zone.
  const month = statement.data && dayjs(new Date(statement.data.year, statement.data.month - 1, 15));

  // JavaScript months count from 0, so March, month 3, was built above as index 2. Before the
  // statement arrives there is no month, and a general title and an empty file name stand in.
  return (
    <PDFViewer
      {...combineQueries(statement, holder)}
      title={month ? dates.getLocalisedFormat('fullMonthYear', month) : t('transactions.statementList.title.CASA')}
      pdfBase64={statement.data?.pdfBase64}
      shareFileName={
        month ? getStatementFilename(firstName ?? '', lastName ?? '', month, statement.data?.accountType) : ''
      }
    />
  );
}
