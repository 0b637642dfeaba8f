/*
 * Connects the bank's flags, reference data, address searches and events to the GraphQL schema.
 * The queries do little themselves: they pass their arguments on and fill in defaults. The
 * reference data is one object, put together when the module loads and the same for every caller,
 * while flags and location are worked out from the bank at each request. The subscription turns a
 * listener with a callback into a stream that lasts until it is stopped.
 */
import { Repeater } from 'graphql-yoga';
import { currentCustomer } from '../customer/customer.ts';
import type { Resolvers } from '../frame/domain.ts';
import type { BankEvent } from '../frame/events.ts';
import { mayReceive } from '../identity/tokens.ts';
import { asFlagRecord, globalFlags } from './flags.ts';
import { suggestAddresses, suggestAddressLines, suggestPlaces } from './reference/addresses.ts';
import { BLOCKED_COUNTRIES, COUNTRIES, SANCTION_COUNTRIES } from './reference/countries.ts';
import { HONG_KONG_DISTRICTS } from './reference/districts.ts';
import { OCCUPATION_SECTORS, OCCUPATION_STATUSES } from './reference/occupations.ts';
import { CHINA_PROVINCES } from './reference/provinces.ts';
import { countryOf } from './whereabouts.ts';

const CONTACT_CENTRE_TOPICS = [
  'accountsAndDeposits',
  'accountClosure',
  'cards',
  'marketing',
  'onboarding',
  'others',
  'payments',
  'reportLoss',
];

const REFERENCE_DATA = {
  countries: COUNTRIES,
  sanctionCountries: SANCTION_COUNTRIES,
  blockedCountries: BLOCKED_COUNTRIES,
  occupationSectors: OCCUPATION_SECTORS,
  occupationStatuses: OCCUPATION_STATUSES,
  contactCentreTopics: CONTACT_CENTRE_TOPICS.map((id) => ({ id })),
  hongKongDistricts: HONG_KONG_DISTRICTS,
  chinaProvinces: CHINA_PROVINCES,
};

declare module '../frame/domain.ts' {
  interface Sources {
    ServerEvent: BankEvent;
    AddressSuggestion: ReturnType<typeof suggestAddresses>[number];
  }
}

export const resolvers: Resolvers = {
  Query: {
    appConfig: (_, __, { bank }) => ({ globalFeatureFlags: asFlagRecord(globalFlags(bank)) }),
    // The bank listens on the loopback address only, so every caller is there, in Hong Kong.
    deviceIpAddress: () => '127.0.0.1',
    // Works without a session too: the id is then undefined, which `countryOf` accepts.
    customerGeolocation: (_, __, { bank, session }) => ({ country: countryOf(bank, session?.customerId) }),
    referenceData: () => REFERENCE_DATA,
    autocompleteRegionCountry: (_, { input, options }) => suggestPlaces(input, options?.restrictSearchForCountry),
    // `??` covers an argument that was left out as well as one sent as null.
    autocompleteAddress: (_, { input, stripDistrict }) => suggestAddressLines(input, stripDistrict ?? false),
    autocompleteAddressV2: (_, { input, filters }) => suggestAddresses(input, filters ?? []),
  },
  Subscription: {
    event: {
      subscribe(_, __, context) {
        const { id } = currentCustomer(context);
        return new Repeater<BankEvent>(async (push, stop) => {
          // `mayReceive` is asked anew for each event, and what it turns down is dropped without
          // ending the stream.
          const stopListening = context.bank.events.listen(id, (event) => mayReceive(context, event) && push(event));
          // `stop` is also a promise, which settles when the stream ends. Without this wait the
          // listener would be taken off as soon as it was added.
          await stop;
          stopListening();
        });
      },
      // What the stream yields is the event itself, not an object with an `event` field, so it has
      // to be handed on whole.
      resolve: (event) => event,
    },
  },
};
