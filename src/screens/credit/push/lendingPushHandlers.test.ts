import type { NotificationRecord, PushHandler } from '#/core/push/PushHandler';
import {
  creditApprovalPushHandler,
  openLoanOfPush,
  personalLoanActivatedPushHandler,
  personalLoanApprovedOfferPushHandler,
  personalLoanContinueApplicationPushHandler,
  personalLoanDocumentUploadPushHandler,
} from './lendingPushHandlers';

test.each<[PushHandler, NotificationRecord, string[]]>([
  [creditApprovalPushHandler, {}, ['CreditApprovedNotificationLoadingScreen']],
  [creditApprovalPushHandler, { isRead: true }, ['CreditAccountHomeV2']],
  [personalLoanActivatedPushHandler, {}, ['LoanOnCardListV2']],
  [personalLoanApprovedOfferPushHandler, {}, []],
  [openLoanOfPush, {}, []],
  [openLoanOfPush, { data: { locId: 'loan' } }, ['LoanApplicationScreen']],
  [personalLoanDocumentUploadPushHandler, { data: { applicationId: '' } }, []],
  [personalLoanContinueApplicationPushHandler, { data: { loanType: 'INSTALMENT_LOAN' } }, []],
  [
    personalLoanContinueApplicationPushHandler,
    { data: { loanType: 'BALANCE_CONSOLIDATION' } },
    ['BalconApplicationStack'],
  ],
])('%p with %j opens %j', (handler, record, routes) => {
  const open = jest.fn();
  handler(record, { open, navigateToDashboard: jest.fn() });
  expect(open.mock.calls.map(([route]) => route)).toEqual(routes);
});
