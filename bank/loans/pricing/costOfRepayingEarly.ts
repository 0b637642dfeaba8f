import type { Wording } from '../../content/DomainContent.ts';
import { inPercent } from '../../content/figures.ts';
import { type LoanKind, TARIFFS } from './tariffs.ts';

const listIn = (locale: string, parts: readonly (string | false)[]) =>
  new Intl.ListFormat(locale).format(parts.filter((part) => part !== false));

/** What closes a loan before its time: "the outstanding principal, the interest so far and a fee of 2% of that principal". */
export function costOfRepayingEarly(kind: LoanKind): Wording {
  const { earlyRepaymentFeeRate, initialFeeRate } = TARIFFS[kind];
  const hasFee = Number(earlyRepaymentFeeRate) > 0;
  const rate = inPercent(earlyRepaymentFeeRate);
  const hasOneTimeFee = initialFeeRate !== undefined;
  return {
    en: listIn('en-GB', [
      'the outstanding principal',
      'the interest so far',
      hasFee && `a fee of ${rate} of that principal`,
      hasOneTimeFee && 'the one-time fee, if it hasn’t been charged yet',
    ]),
    zh: listIn('zh-HK', [
      '未償還本金',
      '累計利息',
      hasFee && `該本金 ${rate} 的手續費`,
      hasOneTimeFee && '尚未收取的一次性手續費',
    ]),
  };
}
