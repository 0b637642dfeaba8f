/*
 * Gathers content that the domains contribute and answers for it in the language asked for, while
 * contributing the general questions, terms, privacy sections and notices itself. Its own content
 * takes the same path as that of the others: the resolvers read it back through the bank. The
 * document query passes the origin on, without which readDocument would give no PDF links.
 */
import { whereaboutsScenarios } from '../../base/whereabouts.ts';
import { currentCustomer } from '../../customer/customer.ts';
import type { Domain } from '../../frame/domain.ts';
import { allFaqs, languageOf } from '../DomainContent.ts';
import { documentFiles, readDocument } from './documents.ts';
import { faqs } from './faqs.ts';
import { generalTerms } from './generalTerms.ts';
import { overseasNotices } from './overseasNotices.ts';
import { pictureRoutes } from './pictures.ts';
import { privacySections } from './privacySections.ts';

const DEFAULT_LIMIT = 100;

/** Serves the FAQs, legal documents and notices of all domains, and has the general ones itself. */
export const published: Domain = {
  name: 'published',
  schema: new URL('./schema.graphql', import.meta.url),
  scenarios: whereaboutsScenarios,
  routes: [documentFiles, ...pictureRoutes],
  content: { faqs, documentSections: [...privacySections, ...generalTerms], notices: overseasNotices },
  resolvers: {
    Query: {
      contentfulFrequentlyAskedQuestionsCollection(_, { tags, limit, locale }, { bank }) {
        const language = languageOf(locale);
        // One shared tag is enough, and a question with several appears once. The limit applies
        // after the filter; a limit of 0 gives nothing, while null gives DEFAULT_LIMIT.
        const items = allFaqs(bank)
          .filter((faq) => faq.tags.some((tag) => tags.includes(tag)))
          .slice(0, limit ?? DEFAULT_LIMIT)
          .map(({ id, question, answer }) => ({ sys: { id }, question: question[language], answer: answer[language] }));
        return { items };
      },
      contentfulVersionedDocumentWithSections: (_, { type, locale }, { bank, origin }) =>
        readDocument(bank, type, languageOf(locale), origin),
      dashboardNotices(_, { filter, locale }, context) {
        const { bank } = context;
        const customer = currentCustomer(context);
        const language = languageOf(locale);
        // Notices are made for this customer on each request. Without a type in the filter, each
        // notice's type is compared with itself, so all types pass.
        return bank.domains
          .flatMap(({ content }) => content?.notices?.(bank, customer) ?? [])
          .filter(
            ({ boundedContext, type }) => boundedContext === filter.boundedContext && type === (filter.type ?? type),
          )
          .map((notice) => ({ ...notice, title: notice.title[language], content: notice.content[language] }));
      },
    },
  },
};
