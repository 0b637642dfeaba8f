import { PDFViewer } from '#/components/viewers/PDFViewer';
import type { ScreenProps } from '#/core/navigation/routes';
import {
  usePersonalLoanAccountRepaymentScheduleDocumentUseCase,
  usePersonalLoanSimulatedRepaymentScheduleDocumentUseCase,
} from './repaymentScheduleUseCases';

type Schedule = ReturnType<typeof usePersonalLoanAccountRepaymentScheduleDocumentUseCase>;

const ScheduleViewer = ({ repaymentSchedule, isLoading, hasError, refetch }: Schedule) => (
  <PDFViewer
    isCloseButton
    title=""
    pdfBase64={repaymentSchedule?.documentPdfData}
    shareFileName={repaymentSchedule?.shareFileName ?? ''}
    isLoading={isLoading}
    hasError={hasError}
    refetch={refetch}
  />
);

export function PersonalLoanAccountRepaymentScheduleScreen({
  route,
}: ScreenProps<'PersonalLoanAccountRepaymentScheduleScreen'>) {
  return <ScheduleViewer {...usePersonalLoanAccountRepaymentScheduleDocumentUseCase(route.params)} />;
}

export function PersonalLoanSimulatedRepaymentScheduleScreen({
  route,
}: ScreenProps<'PersonalLoanSimulatedRepaymentScheduleScreen'>) {
  return <ScheduleViewer {...usePersonalLoanSimulatedRepaymentScheduleDocumentUseCase(route.params)} />;
}
