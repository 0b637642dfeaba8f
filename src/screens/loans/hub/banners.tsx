/*
 * Turns a header item into its banner. `HeaderBanner` switches on the item's type; applications
 * and drafts are reduced to a stage, which selects the picture and the texts, while offers and
 * adverts bring their own words. Most of the banners end in the shared status card, so what
 * differs between them is mainly the stage and where the presses lead.
 */
import './texts';
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Gradient } from '#/designKit/card/Gradient';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { LoanProductType, PersonalLoanApplicationProgress } from '#/domain/credit/lendingTypes';
import { navigateToCreditDocumentsUploadJourney } from '#/domain/credit/navigation/applicationNavigation';
import { navigateToLoanApplication, navigateToLoanDocuments } from '#/domain/credit/navigation/borrowingNavigation';
import { LendingEventNames } from '#/domain/credit/navigation/lendingTaggings';
import type { LoanOfferFragment } from '../offer/latestOffer.generated';
import { openLoanOffer } from '../offer/openLoanOffer';
import {
  navigateToBalconApplication,
  navigateToPersonalLoanApplicationDetails,
  navigateToPersonalLoanOfferReviewScreen,
} from '../personal/common/personalLoanNavigation';
import { ApplyForCreditCard } from './ApplyForCreditCard';
import { BorrowingHubLoanStatusBanner } from './BorrowingHubLoanStatusBanner';
import type { HeaderItem, PersonalLoanApplicationItem, ProductInfoItem } from './headerItems';
import { useLoanOfferTranslations } from './useLoanOfferTranslations';
import { stageOf } from './usePendingLoan';

/**
 * The keys are the stages and also part of the text keys, so a new stage needs a title, a
 * description and a button text under its name. `as const` keeps the image names literal.
 * Uploading and uploading again share a picture but have separate texts.
 */
const PICTURES = {
  review: 'borrowingHubBannerUnderReview',
  upload: 'borrowingHubBannerDocuments',
  reupload: 'borrowingHubBannerDocuments',
  draft: 'loanProductConsolidation',
  approved: 'borrowingHubBannerLoanOffer',
} as const;

/**
 * `onPress` belongs to the button and `onHeaderPress` to the product name above the title.
 */
type StageProps = {
  stage: keyof typeof PICTURES;
  loanProductType: LoanProductType;
  onPress: () => void;
  onHeaderPress: () => void;
};

function StageBanner({ stage, loanProductType, onPress, onHeaderPress }: StageProps) {
  const t = useTranslation();
  return (
    <BorrowingHubLoanStatusBanner
      title={t(`lending.hub.header.${stage}.title`)}
      description={t(`lending.hub.header.${stage}.description`)}
      bannerImage={PICTURES[stage]}
      ctaButton={{ label: t(`lending.hub.header.${stage}.button`), onPress }}
      loanTypeHeader={{ loanProductType, onPress: onHeaderPress }}
    />
  );
}

/**
 * The checks run in order of weight: approval first, then an active upload case, then plain
 * review. An approved application therefore shows its offer even if an upload case is still
 * active.
 */
function PersonalLoanApplicationBanner({ headerItem }: { headerItem: PersonalLoanApplicationItem }) {
  const { applicationId, loanProductType, progress, isReupload, isDocumentUploadCaseActive } = headerItem;
  const openDetails = () => navigateToPersonalLoanApplicationDetails(applicationId);
  // The header leads to the details at every stage; only the button's action changes.
  const banner = { loanProductType, onHeaderPress: openDetails };

  if (progress === PersonalLoanApplicationProgress.APPROVE) {
    // The event name tells the review screen's navigation that the customer came from the hub.
    const review = () =>
      navigateToPersonalLoanOfferReviewScreen(applicationId, LendingEventNames.BALCON_VIEW_OFFER_APPLICATION_HUB);
    return <StageBanner {...banner} stage="approved" onPress={review} />;
  }
  if (isDocumentUploadCaseActive) {
    const upload = () => navigateToCreditDocumentsUploadJourney({ type: 'PERSONAL_LOAN', applicationId });
    // `isReupload` matters only here, within an active upload case. Without such a case it has no
    // effect.
    return <StageBanner {...banner} stage={isReupload ? 'reupload' : 'upload'} onPress={upload} />;
  }
  // Nothing is asked of the customer at this stage, so the button opens the same details as the
  // header.
  return <StageBanner {...banner} stage="review" onPress={openDetails} />;
}

/**
 * The button and the header both open the offer. The product name is fixed to the cash loan,
 * whatever the offer holds.
 */
function BorrowingHubLoanOfferBanner({ headerItem: { loanOffer } }: { headerItem: { loanOffer: LoanOfferFragment } }) {
  // The label is split off because the card wants it inside `ctaButton`; the remaining texts are
  // spread as its title and description.
  const { buttonLabel, ...texts } = useLoanOfferTranslations(loanOffer);
  const onPress = () => openLoanOffer(loanOffer);
  return (
    <BorrowingHubLoanStatusBanner
      {...texts}
      bannerImage="borrowingHubBannerLoanOffer"
      ctaButton={{ label: buttonLabel, onPress }}
      loanTypeHeader={{ loanProductType: LoanProductType.LoanOnCardCashLoan, onPress }}
    />
  );
}

function ProductInfoBanner({
  headerItem: { message, bannerImage, backgroundGradient, ctaButton },
}: {
  headerItem: ProductInfoItem;
}) {
  // The message and the button arrive ready from the item, so nothing is translated here. The dark
  // button theme goes with white text on a coloured gradient.
  return (
    <Gradient gradient={backgroundGradient} style={styles.advert}>
      <View style={styles.texts}>
        <Text type="H4MediumWhite" mb="SM">
          {message}
        </Text>
        <Button size="SM" theme="dark" {...ctaButton} />
      </View>
      <Image aria-hidden source={getImage(bannerImage)} style={styles.image} />
    </Gradient>
  );
}

/**
 * The switch narrows the item to the type that each banner expects. It has no default, so a new
 * item type needs a case of its own here, or no banner would come back for it.
 */
export function HeaderBanner({ headerItem }: { headerItem: HeaderItem }) {
  switch (headerItem.type) {
    case 'PRODUCT_INFO':
      return <ProductInfoBanner headerItem={headerItem} />;
    case 'APPLY_FOR_CREDIT':
      return <ApplyForCreditCard />;
    case 'LOAN_OFFER':
      return <BorrowingHubLoanOfferBanner headerItem={headerItem} />;
    case 'PERSONAL_LOAN_APPLICATION':
      return <PersonalLoanApplicationBanner headerItem={headerItem} />;
    case 'PERSONAL_LOAN_DRAFT': {
      // Wrapped in a function so that whatever a press handler passes along does not reach the
      // navigation call as an argument.
      const resume = () => navigateToBalconApplication();
      return (
        <StageBanner
          stage="draft"
          loanProductType={LoanProductType.PersonalLoanBalanceConsolidation}
          onPress={resume}
          onHeaderPress={resume}
        />
      );
    }
    // The button leads to the loan's documents and the header to the application, at whichever
    // stage `stageOf` gives. Its result has to be a key of `PICTURES`, or there would be neither
    // picture nor texts.
    case 'CASH_LOAN_APPLICATION':
      return (
        <StageBanner
          stage={stageOf(headerItem.status)}
          loanProductType={headerItem.loanProductType}
          onPress={() => navigateToLoanDocuments(headerItem.locId, headerItem.loanProductType)}
          onHeaderPress={() => navigateToLoanApplication(headerItem.locId)}
        />
      );
  }
}

/**
 * `flexGrow` lets the advert fill the height of its slot, as the other banner cards do. The
 * smaller right padding gives the image more room.
 */
const styles = StyleSheet.create({
  advert: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.XS,
    overflow: 'hidden',
    padding: Spacings.ML,
    paddingRight: Spacings.SM,
    borderRadius: Theme.borderRadius.xl,
  },
  texts: { flex: 1, alignItems: 'flex-start' },
  image: { width: 110, height: 110 },
});
