import type { Wording } from '../../content/DomainContent.ts';
import type { Bank } from '../../frame/bank.ts';
import type { HttpRoute } from '../../frame/domain.ts';
import { planNameOf } from '../plans.ts';
import { ownPolicy, type Policy } from '../policies.ts';
import {
  type Claim,
  fileClaim,
  findVisit,
  firstDayOfLoss,
  isClaimable,
  mayVisit,
  moveClaim,
  waitingClaimsOf,
} from './claims.ts';

type Language = keyof Wording;

const WORDS = {
  title: { en: 'Ostrel claims', zh: 'Ostrel 網上索償' },
  newClaim: { en: 'Make a claim', zh: '提交索償' },
  day: { en: 'Date of loss', zh: '事故日期' },
  person: { en: 'Insured person', zh: '受保人' },
  amount: { en: 'Amount claimed (HKD)', zh: '索償金額（港元）' },
  statement: { en: 'What happened?', zh: '事故經過' },
  submit: { en: 'Submit claim', zh: '提交' },
  wanted: { en: 'We need more about claim', zh: '請補充資料：索償' },
  answer: { en: 'Further information', zh: '補充資料' },
  send: { en: 'Send information', zh: '提交資料' },
  thanks: {
    en: 'Thank you. You can go back to the Kiv app. Your claim is',
    zh: '多謝，你可以返回應用程式。索償編號：',
  },
  invalid: {
    en: 'Please fill in every field. The date must lie within your cover, and not in the future.',
    zh: '請填妥所有欄位。事故日期須在保障期內，且不可遲於今日。',
  },
  gone: {
    en: 'This page has been used or has expired. Please start again in the Kiv app.',
    zh: '此頁面已使用或已過期，請在 Kiv 應用程式重新開始。',
  },
} satisfies Record<string, Wording>;

const AMOUNT = /^[1-9]\d{0,7}(\.\d{1,2})?$/;
const MAX_STATEMENT = 1000;

const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

function page(language: Language, body: string, status = 200): Response {
  const html = `<!doctype html>
<html lang="${language === 'zh' ? 'zh-Hant' : 'en'}">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width, initial-scale=1" />
  <meta name="referrer" content="same-origin" />
  <title>${WORDS.title[language]}</title>
  <link rel="icon" href="data:," />
  <link rel="stylesheet" href="/practice/page.css" />
  <style>form, label { display: grid; gap: 8px; justify-content: stretch } textarea { padding: 8px 10px; border: 1px solid var(--border); border-radius: 12px; font: inherit }</style>
  <header><h1>${WORDS.title[language]}</h1></header>
  <main>${body}</main>
</html>`;
  const headers = { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' };
  return new Response(html, { status, headers });
}

const travellersOf = (policy: Policy) =>
  policy.productId === 'TRAVEL' ? policy.details.insuredPersons.map(({ fullName }) => fullName) : [];

/** Life cover pays its whole sum, whatever is asked for. */
const fixedSumOf = (policy: Policy) => (policy.productId === 'LIFE' ? policy.details.sumInsured : undefined);

const lastDayOfLoss = (bank: Bank, { endDay }: Policy) => (endDay < bank.clock.today() ? endDay : bank.clock.today());

function formsOf(bank: Bank, policy: Policy, language: Language): string {
  const say = (word: keyof typeof WORDS) => WORDS[word][language];
  const statement = `<textarea name="statement" rows="4" maxlength="${MAX_STATEMENT}" required></textarea>`;
  const travellers = travellersOf(policy).map((name) => `<option>${escaped(name)}</option>`);
  const questions = waitingClaimsOf(bank, policy).map(
    ({ claimNumber }) => `<section><h2>${say('wanted')} ${claimNumber}</h2><form method="post">
      <label>${say('answer')}${statement}</label>
      <button name="claimNumber" value="${claimNumber}">${say('send')}</button>
    </form></section>`,
  );
  if (!isClaimable(bank, policy)) return questions.join('');
  return `${questions.join('')}<section><h2>${say('newClaim')}</h2>
    <p>${planNameOf(policy)[language]} · ${policy.id}</p>
    <form method="post">
      <label>${say('day')}<input type="date" name="day" min="${firstDayOfLoss(policy)}" max="${lastDayOfLoss(bank, policy)}" required /></label>
      ${travellers.length > 0 ? `<label>${say('person')}<select name="person">${travellers.join('')}</select></label>` : ''}
      ${fixedSumOf(policy) ? '' : `<label>${say('amount')}<input type="number" name="amount" min="1" step="0.01" required /></label>`}
      <label>${say('statement')}${statement}</label>
      <button>${say('submit')}</button>
    </form></section>`;
}

/** The claim that the form has made or answered. Nothing when the form is not in order. */
function takeForm(bank: Bank, policy: Policy, form: URLSearchParams): Claim | undefined {
  const field = (name: string) => form.get(name)?.trim() ?? '';
  const statement = field('statement');
  if (!statement || statement.length > MAX_STATEMENT) return undefined;

  if (form.has('claimNumber')) {
    const claim = waitingClaimsOf(bank, policy).find(({ claimNumber }) => claimNumber === field('claimNumber'));
    claim?.statements.push(statement);
    if (claim) moveClaim(bank, claim, 'UNDER_REVIEW');
    return claim;
  }
  if (!isClaimable(bank, policy)) return undefined;
  const day = field('day');
  const amount = fixedSumOf(policy) ?? field('amount');
  const isDay = /^\d{4}-\d\d-\d\d$/.test(day) && new Date(day).toJSON()?.startsWith(day);
  const insuredPersonName = travellersOf(policy).find((name) => name === field('person'));
  if (!isDay || day < firstDayOfLoss(policy) || day > lastDayOfLoss(bank, policy)) return undefined;
  if (!AMOUNT.test(amount) || (policy.productId === 'TRAVEL' && !insuredPersonName)) return undefined;
  return fileClaim(bank, {
    policyId: policy.id,
    dateOfLoss: day,
    amount,
    insuredPersonName,
    statements: [statement],
  });
}

const gonePage = (language: Language) => page(language, `<section><p>${WORDS.gone[language]}</p></section>`, 404);

async function handle(request: Request, bank: Bank): Promise<Response> {
  const form = request.method === 'POST' ? new URLSearchParams(await request.text()) : undefined;
  const query = new URL(request.url).searchParams;
  const language = query.get('lang') === 'CH' ? 'zh' : 'en';
  const visit = findVisit(bank, query.get('ticket'));
  const isOpen = visit && !visit.isDone && bank.clock.now() < new Date(visit.expiresAt);
  if (!isOpen || visit.policyId !== query.get('policyId')) {
    return gonePage(language);
  }

  const policy = ownPolicy(bank, visit.customerId, visit.policyId);
  // It may have been cancelled since, as if it had never begun.
  if (!mayVisit(bank, policy)) return gonePage(language);
  if (!form) return page(language, formsOf(bank, policy, language));
  const claim = takeForm(bank, policy, form);
  if (!claim) {
    const complaint = `<section><p role="alert">${WORDS.invalid[language]}</p></section>`;
    return page(language, complaint + formsOf(bank, policy, language), 400);
  }
  visit.isDone = true;
  return page(language, `<section><p>${WORDS.thanks[language]} <b>${claim.claimNumber}</b></p></section>`);
}

/** Plays the insurer's web site. A ticket is good for one claim or one answer. */
export const claimPageRoutes: HttpRoute[] = [{ path: '/insurer/claims', handle }];
