import type { Domain } from '../../frame/domain.ts';
import { languageOf } from '../DomainContent.ts';
import { generalTariff } from './generalTariff.ts';
import { investmentTariff } from './investmentTariff.ts';

export const tariffs: Domain = {
  name: 'tariffs',
  schema: new URL('./schema.graphql', import.meta.url),
  resolvers: {
    Query: {
      feesCharges(_, { id, locale }) {
        const language = languageOf(locale);
        const tariff = [generalTariff, investmentTariff].find((known) => known.id === id);
        return (
          tariff && {
            title: tariff.title[language],
            sections: tariff.sections.map((section) => ({
              sectionId: section.id,
              title: section.title[language],
              items: section.items.map(({ title, value, description }) => ({
                title: title[language],
                value: typeof value === 'string' ? value : value[language],
                description: description[language],
              })),
            })),
          }
        );
      },
    },
  },
};
