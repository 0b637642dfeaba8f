/*
 * Connects the routes of three legal documents to two shared components: `DocumentHome` for the
 * start page and `VersionedDocumentScreen` for a single section. Each document has a stack that
 * opens on its home page, and the home page is told which route shows its sections. The section's
 * `sectionId` then goes on as the document ID. Home and section have to name the same document
 * type, or the section would be looked up under another document.
 */
import { VersionedDocumentScreen } from '#/components/legalDocument/VersionedDocumentScreen';
import { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import { FeatureStack } from '#/core/navigation/FeatureStack';
import type { ScreenProps } from '#/core/navigation/routes';
import { DocumentHome } from './DocumentHome';

const { Pics, PrivacyPolicy, TermsAndConditionsKivCredit } = VersionedDocumentTypes;

function PICSStack() {
  return <FeatureStack name="PICSStack" initialRouteName="PICSHome" />;
}

/**
 * The menu shows unless the caller passes `showMoreMenu: false`; opening the route without
 * parameters leaves it on.
 */
function PICSHomeScreen({ route: { params } }: ScreenProps<'PICSHome'>) {
  return (
    <DocumentHome
      type={Pics}
      sectionRoute="PICSSection"
      backIcon={params?.backIcon}
      showMoreMenu={params?.showMoreMenu ?? true}
    />
  );
}

function PICSSectionScreen({ route }: ScreenProps<'PICSSection'>) {
  return <VersionedDocumentScreen versionedDocumentType={Pics} documentId={route.params.sectionId} />;
}

function PrivacyPolicyStack() {
  return <FeatureStack name="PrivacyPolicyStack" initialRouteName="PrivacyPolicyHome" />;
}

/**
 * Here the menu is fixed, as the route has no parameter for it.
 */
function PrivacyPolicyHomeScreen({ route }: ScreenProps<'PrivacyPolicyHome'>) {
  return (
    <DocumentHome
      type={PrivacyPolicy}
      sectionRoute="PrivacyPolicySection"
      backIcon={route.params?.backIcon}
      showMoreMenu
    />
  );
}

function PrivacyPolicySectionScreen({ route }: ScreenProps<'PrivacyPolicySection'>) {
  return <VersionedDocumentScreen versionedDocumentType={PrivacyPolicy} documentId={route.params.sectionId} />;
}

function TermsAndConditionsStack() {
  return <FeatureStack name="TermsAndConditionsStack" initialRouteName="TermsAndConditionsHome" />;
}

/**
 * The spread passes on `backIcon` and `backAction`, and adds nothing when the route was opened
 * without parameters. It comes last, so a new route parameter named like one of the props before
 * it would override that prop.
 */
function TermsAndConditionsHomeScreen({ route }: ScreenProps<'TermsAndConditionsHome'>) {
  return <DocumentHome type={TermsAndConditionsKivCredit} sectionRoute="TermsAndConditionsSection" {...route.params} />;
}

/**
 * Only `close` brings the close button; `chevronBack` and a missing icon both give `false`.
 */
function TermsAndConditionsSectionScreen({ route: { params } }: ScreenProps<'TermsAndConditionsSection'>) {
  return (
    <VersionedDocumentScreen
      versionedDocumentType={TermsAndConditionsKivCredit}
      documentId={params.sectionId}
      hasCloseButton={params.backIcon === 'close'}
    />
  );
}

/**
 * The keys have to be the route names of the legal feature, which is why the home and section
 * components are renamed here.
 */
export const screens = {
  PICSStack,
  PICSHome: PICSHomeScreen,
  PICSSection: PICSSectionScreen,
  PrivacyPolicyStack,
  PrivacyPolicyHome: PrivacyPolicyHomeScreen,
  PrivacyPolicySection: PrivacyPolicySectionScreen,
  TermsAndConditionsStack,
  TermsAndConditionsHome: TermsAndConditionsHomeScreen,
  TermsAndConditionsSection: TermsAndConditionsSectionScreen,
};
