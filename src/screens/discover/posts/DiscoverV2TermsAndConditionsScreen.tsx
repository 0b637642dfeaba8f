import '#/domain/content/texts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { Markdown } from '#/designKit/markdown/Markdown';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { useTermsAndConditions } from '#/domain/content/posts/useTermsAndConditions';
import { ContentNotFound } from './ContentNotFound';

/** Opened before its sections have loaded, it reads them itself. */
export function DiscoverV2TermsAndConditionsScreen({
  route: { params },
}: ScreenProps<'DiscoverV2TermsAndConditionsScreen'>) {
  const t = useTranslation();
  const isGiven = params.sections.length > 0;
  const { data, hasError, refetch } = useTermsAndConditions(params.tncType, { skip: isGiven });
  const sections = isGiven ? params.sections : data;
  if (!sections)
    return hasError ? <FullscreenError withNavbar refetch={refetch} /> : <FullscreenLoadingWheel withNavbar />;
  if (sections.length === 0) return <ContentNotFound />;

  return (
    <View style={styles.screen}>
      <TopNavBar
        leftComponent={{ icon: 'close', onPress: NavigationService.goBack }}
        centerComponent={t('discover.terms.title')}
      />
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        {sections.map(({ title, content }) => (
          <View key={title}>
            <Text type="H4BoldBlack" role="heading" mb="S">
              {title}
            </Text>
            <Markdown>{content}</Markdown>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Primary.white },
  content: { gap: Spacings.M, padding: Spacings.L },
});
