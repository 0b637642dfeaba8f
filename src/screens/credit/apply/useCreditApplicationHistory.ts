import { CreditAccountApplicationHistoryType } from '#/core/graphql/schema.generated';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import {
  documentSubTypeToLabel,
  documentTypeToLabel,
  reuploadReasonToLabel,
} from '#/domain/credit/documents/documentLabels';
import type { CreditApplication } from './useCreditApplicationsQuery';

type HistoryDocument = Omit<CreditApplication['history'][number]['documents'][number], '__typename'>;
type HistoryEvent = { type: string; documents: readonly HistoryDocument[] };

export type DocumentReason = { documentType: string; reason: string[] };

export function generateReasons({ type, documents }: HistoryEvent, t: TranslationFunction): DocumentReason[] {
  return documents.map(({ documentType, documentSubType, reuploadReason, comments }) => {
    const reasonKey = reuploadReason ? reuploadReasonToLabel(reuploadReason, documentType, type) : undefined;
    const isAboutFile = type === CreditAccountApplicationHistoryType.AvScanFailed;
    return {
      documentType: t(isAboutFile ? documentSubTypeToLabel(documentSubType) : documentTypeToLabel(documentType)),
      reason: [reasonKey ? t(reasonKey) : (comments ?? '')],
    };
  });
}

export function groupByDocumentType(items: readonly DocumentReason[]): DocumentReason[] {
  const groups = new Map<string, string[]>();
  for (const { documentType, reason } of items)
    groups.set(documentType, [...(groups.get(documentType) ?? []), ...reason]);
  return Array.from(groups, ([documentType, reason]) => ({ documentType, reason }));
}

/** Newest first. */
export function useCreditApplicationHistory(history: CreditApplication['history']) {
  const t = useTranslation();
  return history.map((event) => ({ ...event, reasons: groupByDocumentType(generateReasons(event, t)) })).reverse();
}
