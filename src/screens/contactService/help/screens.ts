/*
 * Gathers the help screens into one map. feature.ts imports it on demand, and that import brings
 * in the screens along with the texts they define.
 */
import { HelpCentreAllFeaturesScreen } from './articles/HelpCentreAllFeaturesScreen';
import { HelpCentreFeatureScreen } from './articles/HelpCentreFeatureScreen';
import { ContactUsScreen } from './contact/ContactUsScreen';
import { ContactUsTopicSelectScreen } from './contact/ContactUsTopicSelectScreen';
import { EnquiryScreen } from './enquiry/EnquiryScreen';
import { FaqFilteredScreenV2, FaqHomeScreen, FaqListScreen, FaqListScreenV2 } from './faqScreens';
import { HelpCentreScreenV2 } from './home/HelpCentreScreenV2';
import { HelpCentreContactScreen } from './sales/HelpCentreContactScreen';
import { HelpCentreOffersAndPromotionsScreen } from './sales/HelpCentreOffersAndPromotionsScreen';

/**
 * The keys are route names and must match those in feature.ts; component names may differ, as
 * FaqFiltered opens FaqFilteredScreenV2. FaqList and FaqListV2 are separate routes, and the second
 * adds the contact view.
 */
export const screens = {
  FaqHome: FaqHomeScreen,
  FaqFiltered: FaqFilteredScreenV2,
  FaqList: FaqListScreen,
  FaqListV2: FaqListScreenV2,
  Enquiry: EnquiryScreen,
  ContactUs: ContactUsScreen,
  ContactUsTopicSelect: ContactUsTopicSelectScreen,
  HelpCentreV2: HelpCentreScreenV2,
  HelpCentreAllFeatures: HelpCentreAllFeaturesScreen,
  HelpCentreFeature: HelpCentreFeatureScreen,
  HelpCentreContact: HelpCentreContactScreen,
  HelpCentreOffersAndPromotions: HelpCentreOffersAndPromotionsScreen,
};
