/*
 * Answers the three company queries by turning the asked ric into an instrument through askedFor
 * and handing it to company.ts. Earnings take no language because they carry no wording; the other
 * two pass supportedLanguage through languageOf.
 */
import type { Domain } from '../../frame/domain.ts';
import { askedFor } from '../charts/askedFor.ts';
import { companyOf, constituentsOf, earningsReportOf, languageOf } from './company.ts';

export const companies: Domain = {
  name: 'companies',
  schema: new URL('./schema.graphql', import.meta.url),
  resolvers: {
    Query: {
      stockCompany: (_, { input }, context) =>
        companyOf(askedFor(context, input.ric), languageOf(input.supportedLanguage)),
      stockEarnings: (_, { input }, context) => earningsReportOf(context.bank, askedFor(context, input.ric)),
      topEtfHoldings: (_, { input }, context) =>
        constituentsOf(context.bank, askedFor(context, input.ric), languageOf(input.supportedLanguage)),
    },
  },
};
