/*
 * Shows what an applicant needs and takes their agreement to the terms, which is what creates the
 * application. The versions of both documents are fetched while the page is open, and agreeing
 * passes them on with the route parameters. When creation reports success, the sign-up flow
 * replaces the navigation history. The busy flag of the step locks the page frame, the button and
 * the documents link in the meantime.
 */
import './texts';
import { CommonActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { IconTile } from '#/auth/factorPages/IconTile';
import { translateWithJsx } from '#/components/inlineText/translateWithJsx';
import { useDocumentVersions } from '#/components/legalDocument/useDocumentVersions';
import { AppError } from '#/core/errors/AppError';
import { OnboardingJourneyType, VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { OnboardingAppErrorCodes } from '#/domain/onboarding/OnboardingErrors';
import { rereadIfOutdated } from '#/domain/onboarding/rereadIfOutdated';
import { useIsStepBusy } from '../flow/useIsStepBusy';
import { createApplication } from './createApplication';
import { StartPage } from './StartPage';
import { TermsAndConditionsKFSLink } from './TermsAndConditionsKFSLink';

const ICON_SIZE = 18;
/**
 * Half of this is the corner radius, so 24 gives a radius of 12 and a full circle. An icon of 18
 * leaves 3 on every side.
 */
const HOLDER_SIZE = 24;
/**
 * The order matters: agree reads the versions by position, terms first and privacy policy second.
 */
const DOCUMENTS = [VersionedDocumentTypes.TermsAndConditions, VersionedDocumentTypes.PrivacyPolicy];

export function SignupTnCScreen({ route: { params } }: ScreenProps<'SignupTnCScreen'>) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const navigation = useNavigation();
  const isCreating = useIsStepBusy();
  const { versions, refetch } = useDocumentVersions(DOCUMENTS);

  async function agree() {
    // One missing version is enough to ask again: with the terms loaded but no privacy policy, the
    // pair is taken from the new answer.
    const [terms, privacy] = versions[0] && versions[1] ? versions : await refetch();
    // Acceptance is recorded against exact versions, so nothing is created unless both are known.
    if (!terms || !privacy) throw new AppError(OnboardingAppErrorCodes.generic, { debugMessage: 'No terms version' });
    // A rejection goes to rereadIfOutdated along with the means to fetch the versions again.
    // Whatever that resolves to takes the place of the result, so a falsy value keeps the
    // applicant on this page.
    const isCreated = await dispatch(createApplication(params, { terms, privacy })).catch((error) =>
      rereadIfOutdated(error, refetch),
    );
    // False also comes back when an earlier press is still running or the app is being restarted,
    // and neither may move on from here.
    if (isCreated) {
      // A reset rather than a push, so that going back cannot return to the terms of an
      // application that already exists.
      navigation.dispatch(CommonActions.reset({ routes: [{ name: Routes.SignupFlowScreen }] }));
    }
  }

  // Built as an element because the agreement sentence has a slot of this name, which lets each
  // translation place the link where its grammar wants it.
  const documentsLink = (
    <TextLink
      text={t('onboarding.terms.documentsLink')}
      isDisabled={isCreating}
      onPress={() => NavigationService.navigateWithParams(Routes.SignupTnCDocumentsScreen)}
    />
  );

  // The first need takes its text from the document type in the route, so every type that can
  // arrive here needs a text key of its own. The insight follows the credit consent, and the key
  // facts link appears for the loan journey alone.
  return (
    <StartPage isDisabled={isCreating}>
      <UserInputTemplate
        imageComponent={<Illustration imageType="onboardingTerms" imageSize="MODULE" />}
        title={t('onboarding.terms.title')}
        description={t('onboarding.terms.description')}
        topContent={
          <Text type="Label2LightGrey700" textAlign="center" mx="L" mb="S">
            {translateWithJsx(t('onboarding.terms.agreement'), { documentsLink })}
          </Text>
        }
        primaryBtn={{ label: t('onboarding.terms.cta'), isLoading: isCreating, onPress: agree }}
      >
        <View style={styles.body}>
          <Need icon="idCard" text={t(`onboarding.terms.need.${params.idDocumentType}`)} />
          <Need icon="mobile" text={t('onboarding.terms.need.contact')} />
          <Need icon="user" text={t('onboarding.terms.need.age')} />
          <View style={styles.insight}>
            <View style={styles.holder}>
              <Icon name="insight" size={ICON_SIZE} color={Colors.Primary.white} />
            </View>
            <View style={styles.text}>
              <Text type="Label2LightBlack">
                {t(params.creditConsent ? 'onboarding.terms.insight.credit' : 'onboarding.terms.insight.deposit')}
              </Text>
            </View>
          </View>
          {params.journeyType === OnboardingJourneyType.Loan && <TermsAndConditionsKFSLink />}
        </View>
      </UserInputTemplate>
    </StartPage>
  );
}

/**
 * One line of the list of things to have ready. The text sits in a flexible box so that it wraps
 * beside the icon instead of pushing past the edge.
 */
function Need({ icon, text }: { icon: KivIconName; text: string }) {
  return (
    <View style={styles.row}>
      <IconTile icon={icon} />
      <View style={styles.text}>
        <Text type="BodyLightBlack">{text}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: Spacings.SM, marginHorizontal: Spacings.L },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M },
  text: { flex: 1 },
  insight: {
    flexDirection: 'row',
    gap: Spacings.SM,
    marginTop: Spacings.S,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.background,
  },
  holder: {
    width: HOLDER_SIZE,
    height: HOLDER_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: HOLDER_SIZE / 2,
    backgroundColor: Colors.Primary.brand,
  },
});
