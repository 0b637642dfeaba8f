import type { Customer } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import type { CrossSellBannerLocation, NoticeType, VersionedDocumentTypes } from '../frame/schema.generated.ts';

export type Wording = { readonly en: string; readonly zh: string };

export const languageOf = (locale: string | null | undefined): keyof Wording => (locale === 'zh-Hant' ? 'zh' : 'en');

/**
 * A name that is written in Chinese takes no blanks in a Chinese sentence, as a Latin one does. What is quoted stays as
 * somebody wrote it.
 */
export const closeUp = ({ en, zh }: Wording): Wording => ({
  en,
  zh: zh.replace(/(「[^」]*」)|(?<=\p{Script=Han}) (?=\p{Script=Han})/gu, '$1'),
});

/** Somebody else's words, for between the quotation marks of a message from the bank: they must not end them. */
export const quotable = (words: string): string =>
  words
    .replace(/(?!['‘’])[\p{Quotation_Mark}ʺ˝״″‴‶〃❝❞]/gu, '')
    // Two single marks look like a double one.
    .replace(/['‘’ʼ′]{2,}/g, '')
    .replace(/\s+/g, ' ')
    .trim();

/** A name that was typed on the phone. Whoever holds that could otherwise speak to its customer as the bank. */
export const quoted = (name: string): Wording => ({ en: `“${quotable(name)}”`, zh: `「${quotable(name)}」` });

export interface Faq {
  readonly id: string;
  /** Values of the app's `FaqMainTags`. */
  readonly tags: readonly `main-${string}`[];
  readonly question: Wording;
  /** Markdown. */
  readonly answer: Wording;
}

export interface DocumentSection {
  readonly document: VersionedDocumentTypes;
  readonly id: string;
  readonly title: Wording;
  /** Markdown. */
  readonly content: Wording;
  /** The text is shown as a file, which customers can keep. */
  readonly isFile?: boolean;
}

export interface Banner {
  readonly slug: string;
  readonly locations: readonly CrossSellBannerLocation[];
  /** May hold `{nickname}` if the banner is `personal`. */
  readonly title: Wording;
  readonly ctaText: Wording;
  /** A link of the app, with or without its scheme, or a web address. */
  readonly ctaUrl: string;
  /** A name from `@iconify-json/fluent-emoji-flat`. */
  readonly picture: string;
  /** For the home screen: a path below the bank's address, to a picture whose left half is calm. */
  readonly heroPicture?: string;
  /** A light one: the texts are dark. */
  readonly backgroundColour: string;
  readonly product: string;
  readonly productGroup: string;
  /** On the dashboard by segment, only its members see the banner. */
  readonly segment?: string;
  /** Offered only as one of the customer's personal experiences. */
  readonly personal?: boolean;
  /** ISO instants. A banner whose start lies ahead shows in a preview only. */
  readonly from?: string;
  readonly until?: string;
  isFor?(bank: Bank, customer: Customer): boolean;
}

/** A full-screen card that the home screen leads to. */
export interface Story {
  /** One that the app's `storyOverrides` know shows only to those for whom it makes sense. */
  readonly slug: string;
  /** Raise it with a change that everybody should read again. */
  readonly version?: number;
  /** Those without one come last. */
  readonly order?: number;
  /** A name of the app's `GRADIENT_TYPES`. */
  readonly gradient: string;
  readonly thumbnailTitle: Wording;
  readonly headerTitle: Wording;
  readonly title: Wording;
  readonly description: Wording;
  /** Leads to a link of the app, with or without its scheme, or to a web address. */
  readonly cta?: { readonly label: Wording; readonly link: string };
  /** Paths below the bank's address, such as `artwork` gives. */
  readonly thumbnail: string;
  readonly picture: string;
  /** Takes the picture's place while it plays, again and again. */
  readonly animation?: string;
  /** Moves on to the next story by itself. */
  readonly autoTransit?: boolean;
  /** ISO instants. A story whose start lies ahead shows in a preview only. */
  readonly from?: string;
  readonly until?: string;
  readonly isFor?: Banner['isFor'];
}

export interface Notice {
  /** A dismissed notice stays away until this changes. A loan notice has that of its document upload. */
  readonly id: string;
  /** Whose screens show it: "dashboard" is the tray on the home screen. */
  readonly boundedContext: string;
  readonly type: NoticeType;
  readonly title: Wording;
  readonly content: Wording;
  /** Of a loan notice: the app's `LoanNoticeStatus`. */
  readonly status?: string;
}

/** What a domain publishes through the content service. */
export interface DomainContent {
  readonly faqs?: readonly Faq[];
  readonly documentSections?: readonly DocumentSection[];
  readonly banners?: readonly Banner[];
  readonly stories?: readonly Story[];
  /** What the domain's records have to tell this customer now. */
  notices?(bank: Bank, customer: Customer): readonly Notice[];
}

declare module '../frame/domain.ts' {
  interface Domain {
    readonly content?: DomainContent;
  }
}

type Published = Pick<Bank, 'domains'>;

export const allFaqs = ({ domains }: Published) => domains.flatMap(({ content }) => content?.faqs ?? []);
export const allSections = ({ domains }: Published) =>
  domains.flatMap(({ content }) => content?.documentSections ?? []);
export const allBanners = ({ domains }: Published) => domains.flatMap(({ content }) => content?.banners ?? []);
export const allStories = ({ domains }: Published) => domains.flatMap(({ content }) => content?.stories ?? []);
