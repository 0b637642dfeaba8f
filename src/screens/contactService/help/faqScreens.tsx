/*
 * Turns route params into FAQ pages: a home page of topics, and lists of the questions for the
 * tags a topic carries. A pressed topic travels as params to a list screen, which hands its tags
 * to FaqViewV2. The switch route decides which list the home page opens; the contact view below a
 * list depends on the login state or on the enquiry category.
 */
import './texts';
import './helpCentreTexts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps, SwitchRoutes } from '#/core/navigation/routes';
import { isLoggedInSelector } from '#/core/state/authSelectors';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { EnquiryCategory } from '#/domain/service/EnquiryCategory';
import { HelpPage } from '../HelpPage';
import { EnquiryBottomContactView } from './enquiry/EnquiryBottomContactView';
import { FaqView } from './FaqView';
import { FaqViewV2 } from './FaqViewV2';

function FaqPostOnboardingScreen() {
  const t = useTranslation();
  return (
    <HelpPage title={t('faqs.home.title')}>
      <FaqView
        shouldHideHotline
        onTopicPress={(topic) => NavigationService.navigateWithParams(Routes.FaqList, topic)}
      />
    </HelpPage>
  );
}

export function FaqHomeScreen() {
  const t = useTranslation();
  // While the onboarding success stack is current, the hotline is hidden and topics open FaqList,
  // which has no contact view. In other stacks they open FaqFiltered with the tags alone, so the
  // topic's title is not shown there.
  const isPostOnboarding = useTypedSelector(
    ({ app }) => app.currentSwitchRoute === SwitchRoutes.OnboardingSuccessStack,
  );
  if (isPostOnboarding) return <FaqPostOnboardingScreen />;

  return (
    <HelpPage title={t('faqs.home.title')}>
      <FaqView
        onTopicPress={({ primaryTags, relatedTags }) =>
          NavigationService.navigateWithParams(Routes.FaqFiltered, { primaryTags, relatedTags })
        }
      />
    </HelpPage>
  );
}

export function FaqFilteredScreenV2({ route }: ScreenProps<'FaqFiltered'>) {
  const t = useTranslation();
  // Both conditions must hold: a logged-in customer whose current stack is OnboardingSuccessStack
  // still gets the questions without the contact view.
  const canContact = useTypedSelector(
    (state) => isLoggedInSelector(state) && state.app.currentSwitchRoute === SwitchRoutes.LoggedInStack,
  );

  return (
    <HelpPage title={t('faqs.home.title')} leave={CloseButtonProps}>
      <FaqViewV2 primaryTags={route.params?.primaryTags} relatedTags={route.params?.relatedTags} />
      {canContact && <EnquiryBottomContactView type={EnquiryCategory.general} />}
    </HelpPage>
  );
}

export function FaqListScreen({ route: { params } }: ScreenProps<'FaqList'>) {
  const t = useTranslation();
  // The title is optional in the params; a caller that leaves it out gets the general FAQ heading.
  return (
    <HelpPage title={params.title ?? t('faqs.home.title')}>
      <FaqViewV2 primaryTags={params.primaryTags} relatedTags={params.relatedTags} />
    </HelpPage>
  );
}

export function FaqListScreenV2({ route }: ScreenProps<'FaqListV2'>) {
  const t = useTranslation();
  const { title, enquiryCategory, primaryTags, relatedTags } = route.params;
  // Only somethingIsWrong brings a placeholder text; for the other categories FaqViewV2 receives
  // undefined.
  const isUrgent = enquiryCategory === EnquiryCategory.somethingIsWrong;

  return (
    <HelpPage title={title ?? t('faqs.home.title')}>
      <FaqViewV2
        primaryTags={primaryTags}
        relatedTags={relatedTags}
        placeHolderText={isUrgent ? t('contactService.helpCentre.enquiry.howToContact') : undefined}
      />
      <EnquiryBottomContactView type={enquiryCategory} />
    </HelpPage>
  );
}
