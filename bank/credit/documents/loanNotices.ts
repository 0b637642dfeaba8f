import type { Notice, Wording } from '../../content/DomainContent.ts';
import type { Customer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import { allProcesses, type DocumentProcess, isCaseOpen, isWaitingForFiles } from './processes.ts';

type Status = 'UNDER_REVIEW' | 'UPLOAD_PENDING' | 'REUPLOAD_PENDING' | 'AV_SCAN_FAILED';

const WORDINGS: Record<Status, { title: Wording; content: Wording }> = {
  UNDER_REVIEW: {
    title: { en: 'We’re checking your documents', zh: '我們正在審閱你的文件' },
    content: { en: 'We’ll let you know as soon as your loan is decided.', zh: '貸款一有審批結果，我們會立即通知你。' },
  },
  UPLOAD_PENDING: {
    title: { en: 'Your loan needs documents', zh: '你的貸款申請尚欠文件' },
    content: { en: 'Upload them, and we’ll finish checking your application.', zh: '上載後，我們便會完成審批。' },
  },
  REUPLOAD_PENDING: {
    title: { en: 'We need your documents again', zh: '請重新上載文件' },
    content: { en: 'See what was missing, so that your loan can go on.', zh: '查看所欠資料，以繼續你的貸款申請。' },
  },
  AV_SCAN_FAILED: {
    title: { en: 'We couldn’t open your file', zh: '未能開啟你的檔案' },
    content: { en: 'Please upload another one for your loan.', zh: '請為你的貸款申請重新上載檔案。' },
  },
};

function statusOf(process: DocumentProcess): Status {
  if (!isWaitingForFiles(process)) return 'UNDER_REVIEW';
  const refusal = process.history.findLast(({ type }) => type === 'REUPLOAD_PENDING' || type === 'AV_SCAN_FAILED');
  return refusal?.type === 'AV_SCAN_FAILED' || refusal?.type === 'REUPLOAD_PENDING' ? refusal.type : 'UPLOAD_PENDING';
}

/** For the home screen: the newest loan on the credit line whose documents are awaited or looked at. */
export function loanNotices(bank: Bank, { id }: Customer): Notice[] {
  const process = allProcesses(bank).findLast(
    (each) => each.customerId === id && each.journey === 'LOC_APPLICATION' && isCaseOpen(bank, each),
  );
  if (!process) return [];
  const status = statusOf(process);
  return [{ id: process.id, boundedContext: 'dashboard', type: 'LOAN', status, ...WORDINGS[status] }];
}
