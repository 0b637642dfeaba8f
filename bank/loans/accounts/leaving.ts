import type { Wording } from '../../content/DomainContent.ts';
import { printedDay } from '../../documents/printed.ts';
import { dayOf } from '../../frame/time.ts';
import type { DomainClosure } from '../../offboarding/DomainClosure.ts';
import { mayRepayEarly } from './earlyRepayment.ts';
import { isActive, isOpen, type Loan, loanNameOf, loansOf } from './loans.ts';

const REPAY = {
  en: 'Repay each in full. Cancel any application, or wait for its outcome.',
  zh: '全數清還每筆貸款。如有申請，請取消或等候結果。',
};
const REPAY_OTHERS = {
  en: 'Repay the others in full. Cancel any application, or wait for its outcome.',
  zh: '全數清還其餘貸款。如有申請，請取消或等候結果。',
};

/** A loan that has to run to its end is named with its last day. */
function runsUntil(loan: Loan): Wording[] {
  const last = loan.instalments.at(-1);
  if (!last || !isActive(loan) || mayRepayEarly(loan)) return [];
  const name = loanNameOf(loan);
  const { en, zh } = printedDay(dayOf(last.dueAt));
  return [
    {
      en: `“${name.en}” can’t be repaid early. Its last instalment is due on ${en}.`,
      zh: `「${name.zh}」不可提早清還，最後一期於 ${zh}到期。`,
    },
  ];
}

export const loansClosure: DomainClosure = {
  requirements(bank, customerId) {
    const loans = loansOf(bank, customerId);
    if (loans.length === 0) return [];
    const bound = loans.flatMap(runsUntil);
    const hasOthers = loans.filter(isOpen).length > bound.length;
    const advice = bound.length === 0 ? [REPAY] : [...bound, ...(hasOthers ? [REPAY_OTHERS] : [])];
    return [
      {
        key: 'loans',
        section: 'PRODUCTS',
        title: { en: 'Repay your loans', zh: '還清貸款' },
        advice: {
          en: advice.map(({ en }) => en).join(' '),
          zh: advice.map(({ zh }) => zh).join(''),
        },
        destination: 'LOANS',
        isDone: !loans.some(isOpen),
      },
    ];
  },
};
