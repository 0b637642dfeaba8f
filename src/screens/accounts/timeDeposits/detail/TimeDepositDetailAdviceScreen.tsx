/*
 * Shows the advice for a deposit as a PDF that can be shared under the name of the holder. Two
 * reads feed the viewer, which waits for both because the holder's name goes into the file name.
 */
import { PDFViewer } from '#/components/viewers/PDFViewer';
import { safeFileName } from '#/core/device/safeFileName';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { ScreenProps } from '#/core/navigation/routes';
import { useGetCustomerQuery } from '#/domain/customer/customer.generated';
import { useTimeDepositAdviceV5Query } from './detail.generated';

export function TimeDepositDetailAdviceScreen({ route }: ScreenProps<'TimeDepositDetailAdvice'>) {
  const { accountId, referenceNumber } = route.params;
  // The no-cache policy keeps the document out of the Apollo cache.
  const advice = useQueryState(
    useTimeDepositAdviceV5Query({ variables: { accountId }, fetchPolicy: 'no-cache' }),
    (data) => data.timeDepositAdviceV5,
  );
  const holder = useQueryState(useGetCustomerQuery(), (data) => data.customer);
  // A missing part is left out, so no stray hyphen remains.
  const name = [holder.data?.firstName, holder.data?.lastName].filter(Boolean).join('-');

  // Only a read that failed is repeated; for the other the entry is false, which Promise.all takes
  // as settled.
  return (
    <PDFViewer
      title={referenceNumber}
      pdfBase64={advice.data}
      shareFileName={safeFileName(`${name}_${referenceNumber}_Kiv_Bank_TD_Advice`)}
      isLoading={advice.isLoading || holder.isLoading}
      hasError={advice.hasError || holder.hasError}
      refetch={() => Promise.all([advice, holder].map((read) => read.hasError && read.refetch()))}
    />
  );
}
