import { languageOf, type Wording } from '../../content/DomainContent.ts';
import { setting } from '../../content/texts.ts';
import type { Domain } from '../../frame/domain.ts';
import { ARTICLES, type Article } from './articles.ts';
import { FAQS } from './faqs.ts';

declare module '../../frame/domain.ts' {
  interface Sources {
    HelpFeaturedList: { language: keyof Wording };
  }
}

function describe({ slug, category, gradient, ...wordings }: Article, language: keyof Wording) {
  const [title, ...sections] = wordings[language];
  return {
    sys: { id: slug },
    slug,
    title,
    category,
    hasVideo: false,
    chatWithCsIsEnabled: true,
    backgroundGradient: gradient,
    helpCenterSectionsCollection: { items: sections.map(([title, content]) => ({ title, content })) },
  };
}

export const helpArticles: Domain = {
  name: 'helpArticles',
  schema: new URL('./schema.graphql', import.meta.url),
  content: { faqs: FAQS },
  texts: {
    'contactService.helpCentre.featureTopics.saving': setting('accountsAndDeposits'),
    'contactService.helpCentre.featureTopics.paying': setting('payments'),
    'contactService.helpCentre.featureTopics.safety': setting('somethingIsWrong'),
    'contactService.helpCentre.featureCategories.saving': { en: 'Saving', zh: '儲蓄' },
    'contactService.helpCentre.featureCategories.paying': { en: 'Paying', zh: '付款' },
    'contactService.helpCentre.featureCategories.safety': { en: 'Staying safe', zh: '保障安全' },
  },
  resolvers: {
    Query: {
      contentfulListHelpCenterFeaturedCollection: (_, { locale }) => ({ items: [{ language: languageOf(locale) }] }),
      contentfulHelpCenterArticle(_, { id, locale }) {
        const article = ARTICLES.find(({ slug }) => slug === id);
        return article && describe(article, languageOf(locale));
      },
    },
    HelpFeaturedList: {
      helpCenterArticlesCollection: ({ language }, { limit }) => ({
        items: ARTICLES.slice(0, limit || undefined).map((article) => describe(article, language)),
      }),
    },
  },
};
