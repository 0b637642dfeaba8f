/*
 * Lists the legal documents of the application as rows that each open one of them. The general
 * terms open in a stack of their own, and the rest go through a shared hook by section id. Both
 * kinds are first brought into one list of title and action, so the markup treats them alike. The
 * page draws its own navigation bar with a close icon.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { IconTile } from '#/auth/factorPages/IconTile';
import { CreditApplicationContenfulSectionIds } from '#/components/legalDocument/sectionIds';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { useNavigateToDocument } from '../consents/useNavigateToDocument';
import { OnboardingNavBar } from '../flow/OnboardingNavBar';

const { Pics, privacyPolicy, keyFactStatement, creditCardTAC } = CreditApplicationContenfulSectionIds;
/**
 * The order here is the order of the rows under the general terms. Each id also ends a text key
 * below onboarding.documents, so an added section needs a title there.
 */
const SECTIONS = [Pics, privacyPolicy, keyFactStatement, creditCardTAC] as const;

export function SignupTnCDocumentsScreen() {
  const t = useTranslation();
  const navigateToDocument = useNavigateToDocument();

  // A nested target: the outer name picks the stack and the inner one the screen in it. The close
  // icon goes with a page that comes up from the bottom.
  const openTermsAndConditions = () =>
    NavigationService.navigateWithParams(Routes.TermsAndConditionsStack, {
      screen: Routes.TermsAndConditionsHome,
      params: { backIcon: 'close' },
      navAnimation: NavigationAnimation.FromBottom,
    });
  // The translated title doubles as the React key of its row, so no two documents may have the
  // same title in a language.
  const documents = [
    { title: t('onboarding.documents.terms'), onPress: openTermsAndConditions },
    ...SECTIONS.map((id) => ({ title: t(`onboarding.documents.${id}`), onPress: () => navigateToDocument(id) })),
  ];

  return (
    <>
      <OnboardingNavBar canGoBack leftIcon="close" onBackPress={NavigationService.goBack} />
      <UserInputTemplate title={t('onboarding.documents.title')} description={t('onboarding.documents.description')}>
        {documents.map(({ title, onPress }) => (
          <PressableOpacity key={title} onPress={onPress} viewStyle={styles.row}>
            <IconTile icon="file" />
            <View style={styles.title}>
              <Text type="H4MediumBlack">{title}</Text>
            </View>
            <Icon name="chevronForward" size={16} color={Colors.Supporting.grey700} />
          </PressableOpacity>
        ))}
      </UserInputTemplate>
    </>
  );
}

/**
 * The title takes the free width, which keeps the chevrons of all rows in line at the edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.SM,
  },
  title: { flex: 1 },
});
