/*
 * Follows the extra documents asked of an investment account from request through upload to
 * acceptance. requestDocuments records them in the bank's state, createDocumentForm ties an upload
 * form to one, and dueDocumentReviews offers the acceptance as timed work once a file has arrived.
 * The status isn't stored but worked out from acceptedAt and the receipt of the upload. When the
 * last document of a pending account is accepted, its application is decided.
 */
import { createUploadForm, findUpload } from '../../base/uploads.ts';
import type { Wording } from '../../content/DomainContent.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context, DueWork } from '../../frame/domain.ts';
import type {
  InitInvestmentAccountDocumentUploadInput,
  InvestmentAdditionalDocumentStatus,
  InvestmentDocumentType,
} from '../../frame/schema.generated.ts';
import { later, SECOND } from '../../frame/time.ts';
import { decideApplication, tellOfAccount } from '../signUp/approveInvestmentAccount.ts';
import { type InvestmentAccount, investmentAccountOf } from '../signUp/investmentAccounts.ts';

interface RequestedDocument {
  readonly accountId: string;
  readonly type: InvestmentDocumentType;
  readonly requestedAt: string;
  /** The latest form for it. A second file replaces the first. */
  uploadId?: string;
  acceptedAt?: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    requestedInvestmentDocuments: RequestedDocument[];
  }
}

const ACCEPTED = {
  title: { en: 'We’ve accepted your document', zh: '已接納你的文件' },
  complete: { en: 'There’s nothing more for you to do.', zh: '你毋須再作跟進。' },
  incomplete: { en: 'We still need another one to open your investment account.', zh: '開立投資戶口仍需另一份文件。' },
};

const REVIEW_TIME = 10 * SECOND;

/** The address is proven before the employer is asked. */
const ORDER: readonly InvestmentDocumentType[] = ['ADDRESS_PROOF', 'EMPLOYER_CONSENT'];

const NAMES: Record<InvestmentDocumentType, Wording> = {
  ADDRESS_PROOF: { en: 'a proof of your address', zh: '住址證明' },
  EMPLOYER_CONSENT: { en: 'your employer’s consent', zh: '僱主同意書' },
};

/** Asking for the same document again starts it anew. */
export function noteRequest(bank: Bank, { id }: InvestmentAccount, types: readonly InvestmentDocumentType[]): void {
  // Entries of other accounts and of types not asked for stay. The rest give way to fresh ones
  // without uploadId or acceptedAt, so an accepted document goes back to REQUESTED.
  const others = bank.state.requestedInvestmentDocuments.filter(
    ({ accountId, type }) => accountId !== id || !types.includes(type),
  );
  const requestedAt = bank.clock.now().toISOString();
  const asked = types.map((type) => ({ accountId: id, type, requestedAt }));
  bank.state.requestedInvestmentDocuments = [...others, ...asked];
}

export function requestDocuments(
  bank: Bank,
  account: InvestmentAccount,
  types: readonly InvestmentDocumentType[],
): void {
  noteRequest(bank, account, types);
  const names = types.map((type) => NAMES[type]);
  tellOfAccount(
    bank,
    account,
    { en: 'We need a document from you', zh: '請提交文件' },
    {
      en: `Please send us ${names.map(({ en }) => en).join(' and ')}. You can upload it under “Invest”.`,
      zh: `請於「投資」上載${names.map(({ zh }) => zh).join('及')}。`,
    },
  );
}

const receivedAt = (bank: Bank, { uploadId }: RequestedDocument) => findUpload(bank, uploadId)?.receivedAt;

/**
 * Undefined means that there is nothing to review: no file has arrived, or the document is
 * accepted already. A file received at 12:00:00 falls due at 12:00:10.
 */
const dueAt = (bank: Bank, document: RequestedDocument) => {
  const at = receivedAt(bank, document);
  return at && !document.acceptedAt ? later(at, REVIEW_TIME) : undefined;
};

function statusOf(bank: Bank, document: RequestedDocument): InvestmentAdditionalDocumentStatus {
  if (document.acceptedAt) return 'ACCEPTED';
  return receivedAt(bank, document) ? 'RECEIVED' : 'REQUESTED';
}

export function ownInvestmentAccount(context: Context, accountId: string): InvestmentAccount {
  const account = investmentAccountOf(context.bank, currentCustomer(context).id);
  // A customer without an account gets the same error as one who names another's id, since
  // undefined never equals accountId.
  if (account?.id !== accountId) throw forbidden('investment account');
  return account;
}

/**
 * filter makes a new array, so sorting leaves the order in the state alone. updatedAt is the time
 * of the furthest stage reached.
 */
export const documentsOf = (bank: Bank, account: InvestmentAccount) =>
  bank.state.requestedInvestmentDocuments
    .filter(({ accountId }) => accountId === account.id)
    .sort((a, b) => ORDER.indexOf(a.type) - ORDER.indexOf(b.type))
    .map((document) => ({
      type: document.type,
      status: statusOf(bank, document),
      updatedAt: document.acceptedAt ?? receivedAt(bank, document) ?? document.requestedAt,
    }));

export function createDocumentForm(context: Context, input: InitInvestmentAccountDocumentUploadInput) {
  const account = ownInvestmentAccount(context, input.accountId);
  const document = context.bank.state.requestedInvestmentDocuments.find(
    ({ accountId, type }) => accountId === account.id && type === input.documentType,
  );
  // An accepted document takes no further file unless it is requested again.
  if (!document || document.acceptedAt) throw forbidden('document');
  const form = createUploadForm(context, input.documentUploadRequest);
  // Only the latest id is kept, so the review time counts from the receipt of this form's file and
  // not of an earlier one's.
  document.uploadId = form.uploadId;
  return form;
}

export function* dueDocumentReviews(bank: Bank): Iterable<DueWork> {
  for (const document of bank.state.requestedInvestmentDocuments) {
    const at = dueAt(bank, document);
    if (!at) continue;
    yield {
      at,
      run() {
        // This comes first because it keeps dueAt from offering the document again, and because
        // the check for completeness below reads it through statusOf. It is set for closed
        // accounts too, which get no message.
        document.acceptedAt = bank.clock.now().toISOString();
        const owner = bank.state.investmentAccounts.find(({ id }) => id === document.accountId);
        if (!owner || owner.status === 'CLOSED') return;
        const isComplete = documentsOf(bank, owner).every(({ status }) => status === 'ACCEPTED');
        // A pending account with all its documents gets its decision in place of the message. One
        // that is no longer pending is only told that nothing more is needed.
        if (owner.status === 'PENDING' && isComplete) decideApplication(bank, owner);
        else tellOfAccount(bank, owner, ACCEPTED.title, isComplete ? ACCEPTED.complete : ACCEPTED.incomplete);
      },
    };
  }
}
