/*
 * Declares the help routes to the navigation layer, with the params of each and the stacks it
 * names. The screens come through a dynamic import, so their modules load when the loader is
 * called and not together with this one.
 */
import type { FaqTopics } from '#/components/moreMenu/FaqMainTags';
import type { Feature } from '#/core/features/feature';
import { routesOf } from '#/core/navigation/routesOf';
import type { ContactMethods } from '#/domain/service/ContactMethods';
import type { EnquiryCategory } from '#/domain/service/EnquiryCategory';
import type { HelpCentreFeatureItem } from './articles/featureItems';
import type { ContactCategory } from './sales/contactCategories';

declare module '#/core/navigation/routes' {
  // Declaration merging adds these entries to RouteParams in the routes module. The same twelve
  // names stand in the map below and in screens.ts, so a new route has to be added in all three
  // places.
  interface RouteParams {
    FaqHome: undefined;
    FaqFiltered: FaqTopics;
    FaqList: FaqTopics & { title?: string };
    /**
     * Unlike in FaqList, the category is required, since the screen chooses its contact view by
     * it.
     */
    FaqListV2: FaqTopics & { title?: string; enquiryCategory: EnquiryCategory };
    Enquiry: { title: string; type: EnquiryCategory };
    ContactUs: undefined;
    ContactUsTopicSelect: { navTitle: string; headerDescription: string; method: ContactMethods };
    HelpCentreV2: undefined;
    HelpCentreAllFeatures: undefined;
    HelpCentreFeature: Pick<HelpCentreFeatureItem, 'contentfulId' | 'title' | 'category' | 'chatWithCsIsEnabled'>;
    HelpCentreContact: { category: ContactCategory };
    HelpCentreOffersAndPromotions: undefined;
  }
}

export const helpFeature: Feature = {
  name: 'help',
  routes: routesOf(async () => (await import('./screens')).screens, {
    FaqHome: { stacks: 'all' },
    FaqFiltered: { stacks: 'all' },
    FaqList: { stacks: 'all' },
    FaqListV2: {},
    Enquiry: {},
    ContactUs: {},
    ContactUsTopicSelect: { stacks: ['LoggedInStack', 'OnboardingSuccessStack', 'LoanPostOnboardingStack'] },
    HelpCentreV2: {},
    HelpCentreAllFeatures: {},
    HelpCentreFeature: {},
    HelpCentreContact: {},
    HelpCentreOffersAndPromotions: {},
  }),
};
