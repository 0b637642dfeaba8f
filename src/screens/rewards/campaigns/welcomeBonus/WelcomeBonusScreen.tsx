import { ScrollView, StyleSheet } from 'react-native';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { DiscoverKivBonusNtb, DiscoverKivBonusNtbV2, DiscoverKivBonusNtbV3 } from './bonusPages';
import { useWelcomeBonusQuery } from './welcomeBonus.generated';
import './texts';

/** By the form of the promotion under which the customer joined the bank. */
const FORMS = new Map([
  [1, DiscoverKivBonusNtb],
  [2, DiscoverKivBonusNtbV2],
]);

export function WelcomeBonusScreen() {
  const t = useTranslation();
  const { data, isLoading, hasError, refetch } = useQueryState(
    useWelcomeBonusQuery({ fetchPolicy: 'cache-and-network' }),
    ({ welcomeBonus }) => welcomeBonus,
  );
  // The customer may come back from registering for FPS, which is one of the steps.
  useRefetchOnReturn(refetch);
  if (data) {
    const Form = FORMS.get(data.edition) ?? DiscoverKivBonusNtbV3;
    return <Form bonus={data} />;
  }
  if (isLoading) return <FullscreenLoadingWheel withNavbar />;
  if (hasError) return <FullscreenError withNavbar refetch={refetch} />;
  return (
    <GroundPage>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.message}>
        <NoItemsView
          imageType="promotions"
          title={t('rewards.welcomeBonus.ended')}
          description={t('rewards.welcomeBonus.ended.description')}
          buttonProps={{
            label: t('rewards.welcomeBonus.more.hub'),
            onPress: () => NavigationService.replace(Routes.RewardsHubHome, { source: 'Welcome bonus' }),
          }}
        />
      </ScrollView>
    </GroundPage>
  );
}

const styles = StyleSheet.create({ message: { flexGrow: 1 } });
