import './texts';
import { mapStringToEnum } from '#/components/strings/mapStringToEnum';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { documentTypeToLabel, reuploadReasonToLabel } from '#/domain/credit/documents/documentLabels';
import type { DocumentUploadProcessFragment } from '#/domain/credit/documents/documents.generated';
import {
  getDocumentSubType,
  type LocApplicationHistory,
  LocApplicationHistoryType,
  LocApplicationStatus,
  type LocManualReviewApplication,
} from '#/domain/credit/locApplication';

export type HistoryEntry = { title: string; date?: string; subtitle?: string; reasons: string[]; isDone: boolean };
export type GetFinalLoanApplicationHistoryResponse = HistoryEntry[];

const { SUBMITTED, VERIFY, FRAUD_REFER, SAFESCAN_REFER, CREDIT_REFER, ACCEPTED } = LocApplicationStatus;
const IN_VERIFY: LocApplicationStatus[] = [SUBMITTED, VERIFY, FRAUD_REFER, SAFESCAN_REFER];

export const isLocApplicationStatusInVerify = (status: LocApplicationStatus) => IN_VERIFY.includes(status);

export const isUndecided = (status: LocApplicationStatus) =>
  isLocApplicationStatusInVerify(status) || status === CREDIT_REFER;

export const getLatestCLIApplication = <Application extends { createdAt: string }>(
  applications: readonly Application[],
): Application | undefined => [...applications].sort((a, b) => Date.parse(b.createdAt) - Date.parse(a.createdAt))[0];

export function joinWordsWithString(words: readonly string[], separator: string, lastSeparator: string): string {
  if (words.length < 2) return words.join('');
  return words.slice(0, -1).join(separator) + lastSeparator + words.at(-1);
}

/** Leaves out events of a kind that the app does not know. */
export const getLocApplicationHistory = (events: DocumentUploadProcessFragment['history']): LocApplicationHistory[] =>
  events.flatMap(({ createdAt, documents, ...event }) => {
    const type = mapStringToEnum(event.type, LocApplicationHistoryType);
    const known = documents.map((each) => ({ ...each, documentSubType: getDocumentSubType(each.documentSubType) }));
    return type ? [{ type, createdAt, documents: known }] : [];
  });

function toEntry({ type, createdAt, documents }: LocApplicationHistory, t: TranslationFunction): HistoryEntry {
  const names = documents.map(({ documentType }) => t(documentTypeToLabel(documentType)));
  const reasons = documents.flatMap(({ documentType, reuploadReasons }) =>
    reuploadReasons
      .flatMap((code) => reuploadReasonToLabel(code, documentType, type) ?? [])
      .map((key) =>
        t('loanOnCard.applicationHistory.reason', { document: t(documentTypeToLabel(documentType)), reason: t(key) }),
      ),
  );
  const separators = [
    t('loanOnCard.applicationHistory.separator'),
    t('loanOnCard.applicationHistory.lastSeparator'),
  ] as const;
  return {
    title: t(`loanOnCard.applicationHistory.${type}`),
    date: createdAt,
    subtitle: reasons.length > 0 ? undefined : joinWordsWithString(names, ...separators),
    reasons: [...new Set(reasons)],
    isDone: true,
  };
}

/** Oldest first, from the application to its decision. */
export function getFinalLoanApplicationHistory(
  { status, history, createdAt }: Omit<LocManualReviewApplication, 'id'> & { createdAt: string },
  t: TranslationFunction,
): GetFinalLoanApplicationHistoryResponse {
  const end = isUndecided(status) ? 'decision' : status === ACCEPTED ? 'approved' : 'ended';
  return [
    { title: t('loanOnCard.applicationHistory.submitted'), date: createdAt, reasons: [], isDone: true },
    ...history.map((event) => toEntry(event, t)),
    { title: t(`loanOnCard.applicationHistory.${end}`), reasons: [], isDone: end !== 'decision' },
  ];
}
