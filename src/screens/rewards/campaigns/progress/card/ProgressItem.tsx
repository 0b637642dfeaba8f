/*
 * Gives progress cards their margins and outline in a list, and builds a loading section from a
 * title placeholder and two placeholder cards. The loading cards sit in the same wrapper as real
 * ones, so the layout hardly moves when data arrives.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';
import { SectionTitleLoading } from '../../cards/loading';
import { PROGRESS_CARD_RADIUS } from './ProgressCardSkeleton';
import { RewardsHubProgressLoadingCard } from './RewardsHubProgressCard';

/** Holds one progress card in a list. */
export const ProgressItem = ({ children }: { children: ReactNode }) => <View style={styles.item}>{children}</View>;

/** Stands for a whole section of progress. */
export const RewardSpendingProgressLoading = () => (
  <View>
    <View style={styles.title}>
      <SectionTitleLoading />
    </View>
    <ProgressItem>
      <RewardsHubProgressLoadingCard />
    </ProgressItem>
    <ProgressItem>
      <RewardsHubProgressLoadingCard />
    </ProgressItem>
  </View>
);

/**
 * The item clips its content, which keeps the card's corners inside the rounded border.
 */
const styles = StyleSheet.create({
  title: { marginHorizontal: Spacings.L },
  item: {
    marginHorizontal: Spacings.L,
    marginBottom: Spacings.M,
    borderRadius: PROGRESS_CARD_RADIUS,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    overflow: 'hidden',
  },
});
