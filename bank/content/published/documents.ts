/*
 * Heads the bank's legal documents and serves them in two ways: readDocument answers with a whole
 * document in one language, and documentFiles writes a single section as a PDF when it is fetched.
 * Both draw on allSections, and the links that the first gives out must fit the path that the
 * second parses.
 */
import { writePdf } from '../../documents/writePdf.ts';
import type { Bank } from '../../frame/bank.ts';
import type { HttpRoute } from '../../frame/domain.ts';
import type { VersionedDocumentTypes } from '../../frame/schema.generated.ts';
import { allSections, type Wording } from '../DomainContent.ts';

type Head = { title: Wording; summary?: Wording; version: string; day: string };

/**
 * Stands in for the summary of a document that has none.
 */
const READ_CAREFULLY = { en: 'Please read each section carefully.', zh: '請細閱以下各部分。' };

/**
 * Two document types share this head, so their version and date move together. Their sections are
 * still matched by type.
 */
const TERMS: Head = {
  title: { en: 'Terms and conditions', zh: '條款及細則' },
  summary: {
    en: 'These terms are the agreement between you and Kiv Bank Limited. They say what you can expect of us, and what we ask of you.',
    zh: '本條款為你與 Kiv Bank Limited 之間的協議，說明我們的服務承諾及你的責任。',
  },
  version: '4.7',
  day: '2027-01-01',
};

/** The sections come from the domains. Whoever changes one raises its document's version here. */
export const DOCUMENTS: Record<VersionedDocumentTypes, Head> = {
  Pics: {
    title: { en: 'Personal information', zh: '收集個人資料聲明' },
    summary: {
      en: 'This **Personal Information Collection Statement** says what we collect about you, why, and who may receive it, as the Personal Data (Privacy) Ordinance requires.',
      zh: '本**收集個人資料聲明**根據《個人資料（私隱）條例》發出，說明我們收集哪些資料、收集目的，以及資料可能轉交的對象。',
    },
    version: '3.2',
    day: '2026-12-28',
  },
  PrivacyPolicy: {
    title: { en: 'Privacy policy', zh: '私隱政策' },
    summary: {
      en: 'Your data is yours. Here is how we look after it while you bank with us, and afterwards.',
      zh: '你的資料屬於你。以下說明我們在你使用服務期間及之後如何保障這些資料。',
    },
    version: '2.4',
    day: '2026-03-16',
  },
  TermsAndConditions: TERMS,
  TermsAndConditionsKivCredit: TERMS,
  CreditApplication: { title: { en: 'Kiv Credit', zh: 'Kiv 信貸' }, version: '2.4', day: '2027-01-02' },
  LoanOnCard: { title: { en: 'Loan documents', zh: '貸款文件' }, version: '1.8', day: '2027-01-02' },
  PersonalLoan: { title: { en: 'Personal loans', zh: '私人貸款' }, version: '2.0', day: '2027-01-02' },
  Investments: { title: { en: 'Investment documents', zh: '投資文件' }, version: '3.4', day: '2027-01-01' },
  Insurance: { title: { en: 'Insurance notices', zh: '保險須知' }, version: '1.9', day: '2027-01-02' },
  ReverseMarketingConsent: { title: { en: 'Your consent', zh: '同意聲明' }, version: '1.1', day: '2026-01-12' },
};

/** Without an origin nothing can be fetched, and a section that has a file comes as its text. */
export function readDocument(
  bank: Pick<Bank, 'domains'>,
  type: VersionedDocumentTypes,
  language: keyof Wording,
  origin?: string,
) {
  const { title, summary = READ_CAREFULLY, version, day } = DOCUMENTS[type];
  // The day starts at midnight in Hong Kong, so 2027-01-01 is sent as 2026-12-31T16:00:00.000Z.
  return {
    title: title[language],
    summary: summary[language],
    version,
    lastUpdated: new Date(`${day}T00:00+08:00`).toISOString(),
    sections: allSections(bank)
      .filter(({ document }) => document === type)
      .map((section) => ({
        sys: { id: section.id },
        title: section.title[language],
        content: section.content[language],
        ctaText: null,
        ctaUrl: null,
        pdf: section.isFile && origin ? { url: `${origin}/documents/${type}/${section.id}.${language}.pdf` } : null,
      })),
  };
}

export const documentFiles: HttpRoute = {
  method: 'GET',
  path: '/documents/*',
  async handle(request, bank) {
    // The id may hold only letters, digits and underscores, so a section with a hyphen in its id
    // would get a link that fails here. A path that doesn't match leaves all the parts undefined,
    // which ends in the 404 below.
    const [, type, id, language] =
      /^\/documents\/(\w+)\/(\w+)\.(en|zh)\.pdf$/.exec(new URL(request.url).pathname) ?? [];
    // Asking for isFile again keeps sections that are only text from being fetched as files.
    const section = allSections(bank).find((each) => each.isFile && each.document === type && each.id === id);
    if (!section) return new Response('Not found.', { status: 404 });
    // The pattern lets through only en and zh; this narrows the string to a key of Wording.
    const wordedIn = language === 'zh' ? 'zh' : 'en';
    // Each line becomes a paragraph, and a blank line an empty one.
    const paragraphs = section.content[wordedIn].split('\n');
    const file = await writePdf({ title: section.title[wordedIn], facts: [], paragraphs });
    // writePdf returns base64 text, which has to be decoded into bytes.
    return new Response(Buffer.from(file, 'base64'), { headers: { 'content-type': 'application/pdf' } });
  },
};
