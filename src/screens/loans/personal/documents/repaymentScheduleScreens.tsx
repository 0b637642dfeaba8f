/*
 * Shows a repayment schedule as a PDF, either for an existing loan or for an amount and term still
 * being considered. Each screen passes its route parameters to its own use case and spreads the
 * result into one shared viewer.
 */
import { PDFViewer } from '#/components/viewers/PDFViewer';
import type { ScreenProps } from '#/core/navigation/routes';
import {
  usePersonalLoanAccountRepaymentScheduleDocumentUseCase,
  usePersonalLoanSimulatedRepaymentScheduleDocumentUseCase,
} from './repaymentScheduleUseCases';

/**
 * Taken from the account use case, yet the simulated one is spread into the same viewer, so its
 * result has to keep fitting this type. A field that the viewer needs must be added to both.
 */
type Schedule = ReturnType<typeof usePersonalLoanAccountRepaymentScheduleDocumentUseCase>;

/**
 * The schedule is missing until the query has answered, so both of its fields are read with care:
 * the viewer then gets no PDF and an empty file name, and relies on the loading and error flags.
 * The refetch lets it try again.
 */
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

type AccountProps = ScreenProps<'PersonalLoanAccountRepaymentScheduleScreen'>;

const usePersonalLoanAccountRepaymentScheduleScreenPresenter = ({ route }: AccountProps) =>
  usePersonalLoanAccountRepaymentScheduleDocumentUseCase(route.params);

export function PersonalLoanAccountRepaymentScheduleScreen(props: AccountProps) {
  return <ScheduleViewer {...usePersonalLoanAccountRepaymentScheduleScreenPresenter(props)} />;
}

type SimulatedProps = ScreenProps<'PersonalLoanSimulatedRepaymentScheduleScreen'>;

const usePersonalLoanSimulatedRepaymentScheduleScreenPresenter = ({ route }: SimulatedProps) =>
  usePersonalLoanSimulatedRepaymentScheduleDocumentUseCase(route.params);

export function PersonalLoanSimulatedRepaymentScheduleScreen(props: SimulatedProps) {
  return <ScheduleViewer {...usePersonalLoanSimulatedRepaymentScheduleScreenPresenter(props)} />;
}
