import { hasToConfirm } from '../../customer/mayMoveMoney.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { tellDocumentsWanted } from './documentsWanted.ts';
import {
  allProcesses,
  type DocumentFile,
  type DocumentProcess,
  isCaseOpen,
  journeyOf,
  lastMomentFor,
  missingDocumentsOf,
  recordEvent,
} from './processes.ts';

const INFECTED = 'virus';

/** A word in the file's name picks the hard case. */
const FAULTS = { blurry: 'UNCLEAR', cropped: 'INCOMPLETE', outdated: 'OUTDATED', [INFECTED]: 'INFECTED' };

const isNamed = ({ fileName }: DocumentFile, word: string) => fileName.toLowerCase().includes(word);

const faultsOf = (file: DocumentFile) =>
  Object.entries(FAULTS).flatMap(([word, reason]) => (isNamed(file, word) ? [reason] : []));

function review(bank: Bank, process: DocumentProcess) {
  process.reviewAt = undefined;
  if (!isCaseOpen(bank, process)) return;
  const files = process.uploads.filter(({ status }) => status === 'SUBMITTED');
  for (const file of files) file.status = 'REFUSED';

  for (const document of missingDocumentsOf(process)) {
    const proofs = files.filter(({ documentTypes }) => documentTypes.includes(document.documentType));
    document.reuploadReasons = [...new Set(proofs.flatMap(faultsOf))];
    document.active = document.reuploadReasons.length > 0;
    if (!document.active) for (const proof of proofs) proof.status = 'ACCEPTED';
  }

  const journey = journeyOf(bank, process);
  if (missingDocumentsOf(process).length === 0) return journey?.onAccepted(bank, process);
  recordEvent(bank, process, files.some((file) => isNamed(file, INFECTED)) ? 'AV_SCAN_FAILED' : 'REUPLOAD_PENDING');
  journey?.onRefused?.(bank, process);
  tellDocumentsWanted(bank, process);
}

function lapseOf(bank: Bank, process: DocumentProcess): DueWork | undefined {
  const journey = journeyOf(bank, process);
  const at = journey?.onLapsed && isCaseOpen(bank, process) && lastMomentFor(process);
  return at ? { at, run: () => journey.onLapsed?.(bank, process) } : undefined;
}

export function* dueReviews(bank: Bank): Iterable<DueWork> {
  for (const process of allProcesses(bank)) {
    // Nobody is lent anything while the bank waits for their details.
    const { reviewAt } = process;
    if (reviewAt && !hasToConfirm(bank, process.customerId)) yield { at: reviewAt, run: () => review(bank, process) };
    const lapse = lapseOf(bank, process);
    if (lapse) yield lapse;
  }
}
