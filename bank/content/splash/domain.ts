/*
 * Answers the query for splash screens: SPLASH_SCREENS is narrowed to what was asked for, then to
 * what this customer may see now, and flattened into one language.
 */
import type { Context, Domain } from '../../frame/domain.ts';
import { languageOf } from '../DomainContent.ts';
import { type Edition, isOffered } from '../stories/resolvers.ts';
import { setting } from '../texts.ts';
import { REFERRAL_SPLASH, SPLASH_SCREENS, type SplashScreen } from './splashScreens.ts';

const toEntry =
  ({ origin }: Context, { locale }: Edition) =>
  ({ title, description, picture, cta, ...entry }: SplashScreen) => {
    const language = languageOf(locale);
    return {
      ...entry,
      title: title[language],
      description: description[language],
      image: { url: origin + picture },
      ctaLabel: cta.label[language],
      ctaLink: cta.link,
    };
  };

/** What may fill the screen after a login. */
export const splash: Domain = {
  name: 'splash',
  schema: new URL('./schema.graphql', import.meta.url),
  texts: { 'discover.splash.screen.mgm.id': setting(REFERRAL_SPLASH) },
  resolvers: {
    Query: {
      contentfulDashboardSplashScreenCollection(_, { id, segment: segments, ...edition }, context) {
        // An id overrides the segments. Otherwise an entry without a segment always passes, and
        // the rest need theirs in the list: ["SAVER"] lets first-goal through but not
        // long-weekend. The isOffered check applies in both cases, so an id cannot bring up an
        // entry meant for other customers.
        const isAsked = (entry: SplashScreen) =>
          id ? entry.id === id : !entry.segment || segments?.includes(entry.segment);
        return {
          items: SPLASH_SCREENS.filter(isAsked).filter(isOffered(context, edition)).map(toEntry(context, edition)),
        };
      },
    },
  },
};
