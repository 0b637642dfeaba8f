/*
 * Builds the sections of the More menu and the handler behind each entry. The functions outside
 * the hook need nothing from React; those for deposits, ramplet and insurance track an event and
 * then open their route. The hook reads flags, customer data and data requests, and from these
 * picks the entries and the handler for rewards. Credit and the KivPicks enrolment are left to
 * functions of their own domains.
 */
import '../texts';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { askAndOpen } from '#/core/graphql/prefetch';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { openCredit } from '#/domain/credit/navigation/openCredit';
import { useIsKivPicksMember } from '#/domain/rewards/kivPicks/useIsKivPicksMember';
import { RampletEntryPoints, RampletEvents, rampletTaggings } from '#/screens/accounts/ramplet/rampletTaggings';
import {
  TimeDepositEntryPoints,
  TimeDepositEvents,
  timeDepositTaggings,
} from '#/screens/accounts/timeDeposits/timeDepositTaggings';
import {
  generalInsuranceTagging,
  homeInsuranceTaggings,
  InsuranceGeneralMoEnageEventNames,
  InsuranceHomeMoEngageEventNames,
  InsurancePersonalAccidentMoEnageEventNames,
  InsuranceSingleTravelMoEnageEventNames,
  InsuranceTaggingsAttributeMap,
  personalAccidentTaggings,
  travelInsuranceTagging,
} from '#/screens/insurance/common/insuranceTaggings';
import { useAskForInsuranceNotices } from '#/screens/insurance/common/notices/useServiceBannerQuery';
import { useEnabledProducts } from '#/screens/insurance/hub/products/useEnabledProducts';
import { useAskForBorrowing } from '#/screens/loans/hub/useHubOverview';
import { openKivPicksEnrolment } from '#/screens/rewards/offers/openKivPicksEnrolment';
import type { MoreMenuItem } from './MoreMenuButton';

const { EntryPoint, Flow, Source } = EventTaggingAttributeName;
/**
 * Shared by the four insurance events. The accident insurance adds its flow to a copy, so that the
 * others do not send it too.
 */
const fromMoreMenu = { [Source]: InsuranceTaggingsAttributeMap[Source].MoreMenu };

/** A product opens above the menu, so that going back returns to it. */
const onTabPress = NavigationService.navigateWithParams;

function openTimeDeposit() {
  Tagger.track(timeDepositTaggings[TimeDepositEvents.TIME_DEPOSIT_HUB_SCREEN], {
    [EntryPoint]: TimeDepositEntryPoints.TIME_DEPOSIT_HUB_ENTRY_MORE_MENU_BUTTON,
  });
  // Naming the nested screen makes the stack open on the input screen, whichever screen it would
  // otherwise start with.
  onTabPress(Routes.TimeDepositOpening, { screen: 'TimeDepositOpeningInputV2' });
}

function openRamplet() {
  Tagger.track(rampletTaggings[RampletEvents.RAMPLET_SIGN_UP_SCREEN], {
    [EntryPoint]: RampletEntryPoints.RAMPLET_MORE_MENU_RAMPLET_BTN,
  });
  onTabPress(Routes.CasaNewFundStack, { screen: 'CasaNewFundDirect', params: {} });
}

function openInsuranceHub() {
  Tagger.track(generalInsuranceTagging[InsuranceGeneralMoEnageEventNames.VIEW_KIV_INSURE_HUB_GEIN], fromMoreMenu);
  onTabPress(Routes.InsuranceHub);
}

function openTravelInsurance() {
  const event = InsuranceSingleTravelMoEnageEventNames.VIEW_TRAVEL_PICK_AND_GO_PAGE_TRPG;
  Tagger.track(travelInsuranceTagging[event], fromMoreMenu);
  onTabPress(Routes.TravelInsuranceProductDetailStack);
}

function openAccidentInsurance() {
  const event = InsurancePersonalAccidentMoEnageEventNames.VIEW_PERSONAL_ACCIDENT_CUSHION_PAGE_PACC;
  Tagger.track(personalAccidentTaggings[event], { ...fromMoreMenu, [Flow]: InsuranceTaggingsAttributeMap[Flow].ETB });
  onTabPress(Routes.InsuranceProductDetailsScreen);
}

function openHomeInsurance() {
  Tagger.track(homeInsuranceTaggings[InsuranceHomeMoEngageEventNames.VIEW_HOME_INSURANCE_PAGE_HOIN], fromMoreMenu);
  onTabPress(Routes.HomeInsuranceStack, { screen: 'HomeInsuranceProductDetailScreen' });
}

/**
 * Tracks no event itself, and the tests expect none; where the customer came from travels as a
 * route parameter.
 */
const openRewardsHub = () => onTabPress(Routes.RewardsHubHome, { source: 'Bottom menu' });

export function useMenuItems(): { title: string; items: MoreMenuItem[] }[] {
  const t = useTranslation();
  const hasKivPicks = useIsCustomerFeatureFlagEnabled('reward_hub_v2');
  // Neither KivPicks nor insurance is offered to holders of a mainland identity card.
  const isCnidHolder = useTypedSelector(({ customer }) => customer.isCnidHolder);
  // Membership can be null while it is not known, and only an exact false may lead to enrolment; a
  // plain negation would offer it to unknown customers too. The hook stands to the left of &&
  // because on the right it would be skipped for some renders, which React does not allow.
  const mayEnrol = useIsKivPicksMember() === false && !isCnidHolder;
  const { isHomeInsuranceEnabled } = useEnabledProducts();
  const askForBorrowing = useAskForBorrowing();
  const askForInsuranceNotices = useAskForInsuranceNotices();

  // One name gives the text, the icon and the identity of an entry: 'borrow' takes its label from
  // moreMenu.borrow. A new entry therefore needs a text under that key and an icon in
  // MoreMenuButton.
  const item = (iconType: MoreMenuItem['iconType'], onPress: () => void): MoreMenuItem => ({
    label: t(`moreMenu.${iconType}`),
    iconType,
    onPress,
  });

  // Home insurance is spread from a list of one or none, so that a disabled product leaves no
  // false value among the items.
  const insurance = [
    item('insuranceHub', () => {
      // Nothing waits for the answer here: the hub opens right after the request.
      askForInsuranceNotices();
      openInsuranceHub();
    }),
    item('travelInsurance', openTravelInsurance),
    item('accidentInsurance', openAccidentInsurance),
    ...(isHomeInsuranceEnabled ? [item('homeInsurance', openHomeInsurance)] : []),
  ];
  // The order here is the order on screen. Rewards lead to enrolment only if the flag is on and
  // mayEnrol holds: flag on, membership false and no mainland card open it, and a change in any
  // one of the three leads to the rewards hub instead.
  const sections = [
    {
      title: t('moreMenu.section.money'),
      items: [
        item('timeDeposit', openTimeDeposit),
        item('ramplet', openRamplet),
        item('credit', openCredit),
        item('borrow', () => askAndOpen(askForBorrowing, () => onTabPress(Routes.LoanHubHome))),
      ],
    },
    {
      title: t('moreMenu.section.insurance'),
      items: isCnidHolder ? [] : insurance,
    },
    {
      title: t('moreMenu.section.rewards'),
      items: [item('rewards', hasKivPicks && mayEnrol ? () => openKivPicksEnrolment('MORE_MENU') : openRewardsHub)],
    },
  ];
  // A section without entries would show as a bare title. For a holder of a mainland identity card
  // the insurance list is empty, so two of the three sections remain.
  return sections.filter(({ items }) => items.length > 0);
}
