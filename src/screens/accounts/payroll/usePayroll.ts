/*
 * Reads the payroll summary and reduces it, through calculatePayroll, to one salary and its month.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import { calculatePayroll } from './calculatePayroll';
import { usePayrollSummaryQuery } from './payroll.generated';

export const usePayroll = () =>
  useQueryState(usePayrollSummaryQuery(), ({ customer }) => calculatePayroll(customer.payrollSummary));
