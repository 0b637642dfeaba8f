/*
 * Frames a hub screen with a top bar, its menu, and a scroll view that holds a gradient header and
 * the children. The caller supplies the policies, whether they are known, and one function that
 * reloads everything. The header and the children are meant to overlap: the header adds
 * ACTION_AREA_OFFSET to its bottom padding, and InsuranceHubContentTemplate takes the same amount
 * back as a negative margin. Both must keep using that one constant.
 */
import '../texts';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FaqMainTags } from '#/components/moreMenu/FaqMainTags';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { GradientView } from '#/designKit/gradientView/GradientView';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import type { PolicyWithStatus } from '#/domain/insurance/insuranceConstants';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';
import { ACTION_AREA_OFFSET, CONTAINER_MIN_HEIGHT } from './hubSizes';
import { InsuranceHubHeaderContent } from './InsuranceHubHeaderContent';

/**
 * The first colour is also the top bar's background, so that bar and header meet without an edge.
 * Change the two together.
 */
const HEADER_COLORS = [Colors.Gradients.DarkBlue, Colors.Primary.blue] as const;

type Props = {
  policies: readonly PolicyWithStatus[];
  /** Until the policies are known, the header says nothing about them. */
  isKnown: boolean;
  /**
   * A screen with several queries joins them in one promise, as this is the only function handed
   * to usePullToRefresh.
   */
  onRefresh: () => Promise<unknown>;
  children: ReactNode;
};

export function InsuranceHubContainer({ policies, isKnown, onRefresh, children }: Props) {
  const t = useTranslation();
  const refresh = usePullToRefresh([onRefresh]);
  const menu = useIsVisible();
  const menuItems = useStandardMenuItems({ primaryTags: [FaqMainTags.INSURANCE] });

  return (
    <View style={styles.screen}>
      <TopNavBar
        theme="light"
        headerBackgroundColor={Colors.Gradients.DarkBlue}
        leftComponent={BackButtonProps}
        centerComponent={t('insurance.insuranceHub.title')}
        rightComponent={{ icon: 'moreHz', onPress: menu.show }}
      />
      <PullToRefresh {...refresh}>
        <ScrollView contentContainerStyle={styles.content}>
          <GradientView colors={HEADER_COLORS} start={{ x: 0.5, y: 0 }} end={{ x: 0.5, y: 1.3 }} style={styles.header}>
            {isKnown && <InsuranceHubHeaderContent policies={policies} />}
          </GradientView>
          {children}
        </ScrollView>
      </PullToRefresh>
      <MoreMenuModal isVisible={menu.isVisible} onClose={menu.hide} menuItems={menuItems} />
    </View>
  );
}

/**
 * The minimum height keeps the header's space while isKnown is false and it has no text. Of its
 * bottom padding, the offset lies under the overlapping children, and Spacings.L remains as the
 * gap between them and the text.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Supporting.background },
  content: { paddingBottom: Spacings.L + SAFE_AREA_BOTTOM_PADDING },
  header: {
    minHeight: CONTAINER_MIN_HEIGHT,
    paddingHorizontal: Spacings.L,
    paddingTop: Spacings.M,
    paddingBottom: ACTION_AREA_OFFSET + Spacings.L,
  },
});
