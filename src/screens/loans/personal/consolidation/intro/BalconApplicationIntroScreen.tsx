/*
 * Presents the consolidation loan before the application starts: benefits, a worked example, the
 * steps ahead, a notice and a link to the FAQ. The page consists of translated texts and shared
 * cards inside the step template, which adds the top bar. It neither reads nor writes the
 * application's data, so opening it creates nothing.
 */
import '../../common/texts';
import '../texts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoanPicture } from '../../../common/steps/LoanPicture';
import { PersonalLoanCard } from '../../common/PersonalLoanCard';
import { showPersonalLoanFAQ } from '../../common/personalLoanNavigation';
import { BalconUserInputTemplate } from '../frame/BalconUserInputTemplate';
import { BalconIntroCard } from './BalconIntroCard';
import { BalconIntroExample } from './BalconIntroExample';
import { BalconIntroApplicationStepsOverview, BalconIntroBenefitsCard } from './introCards';

/**
 * Each name is both the React key and a part of four text keys: `monthly` leads to
 * `intro.example.monthly.label`, and likewise to `pill`, `before` and `after`. `as const` keeps
 * the names literal, so the built keys can be checked against the known texts. A new example needs
 * its texts as well as its name here; the order of the names is the order on the page.
 */
const EXAMPLES = ['monthly', 'interest', 'bills'] as const;

export function BalconApplicationIntroScreen() {
  const t = useTranslation();
  return (
    <BalconUserInputTemplate
      imageComponent={<LoanPicture image="balconApplicationIntro" />}
      title={t('personalLoan.balcon.application.intro.title')}
      description={t('personalLoan.balcon.application.intro.description')}
      primaryBtn={{
        label: t('personalLoan.balcon.application.intro.start'),
        // Goes to the second entry of `BalconApplicationSteps`, the first at which the top bar
        // shows progress. The route takes no parameters.
        onPress: () => NavigationService.navigateWithParams(Routes.BalconApplicationKfsScreen),
      }}
    >
      <View style={styles.content}>
        <BalconIntroBenefitsCard />
        <BalconIntroCard>
          <Text type="H3LightBlack" role="heading" textAlign="center">
            {t('personalLoan.balcon.application.intro.example.heading')}
          </Text>
          <View style={styles.examples}>
            {EXAMPLES.map((name) => (
              <BalconIntroExample
                key={name}
                label={`personalLoan.balcon.application.intro.example.${name}.label`}
                pill={`personalLoan.balcon.application.intro.example.${name}.pill`}
                before={`personalLoan.balcon.application.intro.example.${name}.before`}
                after={`personalLoan.balcon.application.intro.example.${name}.after`}
              />
            ))}
          </View>
          <Text type="Label2LightGrey700">{t('personalLoan.balcon.application.intro.example.note')}</Text>
        </BalconIntroCard>
        <BalconIntroApplicationStepsOverview />
        <PersonalLoanCard containerStyle={styles.notice}>
          <Text type="Label2LightGrey700" textAlign="center">
            {t('personalLoan.balcon.application.intro.notice')}
          </Text>
        </PersonalLoanCard>
        <Button type="tertiary" size="SM" label={t('personalLoan.moreMenu.FAQ')} onPress={showPersonalLoanFAQ} />
      </View>
    </BalconUserInputTemplate>
  );
}

/**
 * The gap of `content` alone separates the five blocks, so the cards carry no outer margins of
 * their own. A block added to the page is spaced in the same way.
 */
const styles = StyleSheet.create({
  content: { gap: Spacings.L, paddingHorizontal: Spacings.XL, paddingVertical: Spacings.M },
  examples: { gap: Spacings.M, marginVertical: Spacings.M },
  notice: { padding: Spacings.M },
});
