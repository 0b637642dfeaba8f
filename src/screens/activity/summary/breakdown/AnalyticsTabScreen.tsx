/*
 * Frames the category breakdown with a titled navigation bar and a back button. The bar and
 * CategoryBreakdown, which brings its own scroll view, sit under the same
 * AnimatedTopNavBarController.
 */
import '../texts';
import { View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { AnimatedBackgroundTopNavBar } from '#/designKit/animatedTopNavBar/AnimatedBackgroundTopNavBar';
import { AnimatedTopNavBarController } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarController';
import { Colors } from '#/designKit/colors/Colors';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { summaryStyles } from '#/domain/activities/summary/SummaryPage';
import { CategoryBreakdown } from './CategoryBreakdown';

/**
 * Kept outside the component so that each render passes the same array to the controller.
 */
const HEADER_FADE = [{ start: 0, end: 20 }];

export function AnalyticsTabScreen() {
  const t = useTranslation();
  return (
    <View style={summaryStyles.screen}>
      <AnimatedTopNavBarController staticTriggers={HEADER_FADE}>
        <AnimatedBackgroundTopNavBar
          leftComponent={BackButtonProps}
          centerComponent={t('insights.screen.title')}
          headerBackgroundColor={Colors.Primary.white}
          hasBottomShadow
        />
        <CategoryBreakdown />
      </AnimatedTopNavBarController>
    </View>
  );
}
