/*
 * Draws the reward types as a row of radio tiles, each with its label, its amount and, where there
 * is a title for it, a button that opens an explanation. The choice lives with the caller: a tap
 * only reports the option's key, and the highlight moves once the new rewardType comes back in.
 * Whether a drawer is open is held by its own tile.
 */
import '../texts';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { InfoButton } from '#/components/cornerIcon/InfoButton';
import type { CasaNewFundCampaignRewardType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { GradientBorderCard } from '#/designKit/gradientView/GradientBorderCard';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { ExplainingDrawer } from '../ExplainingDrawer';

type RewardOption = {
  key: CasaNewFundCampaignRewardType;
  label: string;
  rewardAmount: ReactNode;
  /**
   * A missing or blank title removes both the info button and the drawer, even if a description is
   * given.
   */
  drawerTitle?: string;
  drawerDescription?: string;
};

type Props = {
  rewardOptions: readonly RewardOption[];
  rewardType: CasaNewFundCampaignRewardType;
  setRewardType: (rewardType: CasaNewFundCampaignRewardType) => void;
};

export function RewardButtons({ rewardOptions, rewardType, setRewardType }: Props) {
  const t = useTranslation();
  // A single option shows as selected whatever rewardType says, and gets no press handler since
  // there is nothing to switch to.
  const isOnly = rewardOptions.length === 1;
  return (
    <View role="radiogroup" aria-label={t('accounts.newFunds.reward')} style={styles.row}>
      {rewardOptions.map((option) => (
        <RewardTile
          key={option.key}
          option={option}
          isSelected={isOnly || option.key === rewardType}
          onPress={isOnly ? undefined : () => setRewardType(option.key)}
        />
      ))}
    </View>
  );
}

type TileProps = { option: RewardOption; isSelected: boolean; onPress?: () => void };

function RewardTile({ option, isSelected, onPress }: TileProps) {
  const drawer = useIsVisible();
  // Built once, then framed in one of two ways: a gradient border when selected, a plain grey one
  // otherwise. Without onPress it is disabled.
  const face = (
    <Pressable role="radio" aria-checked={isSelected} disabled={!onPress} onPress={onPress} style={styles.face}>
      <Text type="Label2LightGrey700" textAlign="center">
        {option.label}
      </Text>
      {option.rewardAmount}
    </Pressable>
  );

  // The info button sits beside the pressable face, not inside it, so opening the explanation
  // doesn't select the tile.
  return (
    <View style={styles.tile}>
      {isSelected ? (
        <GradientBorderCard gradient="S1BlueBlue" direction="topLeftToBottomRight" borderRadius={Theme.borderRadius.l}>
          {face}
        </GradientBorderCard>
      ) : (
        <View style={styles.plain}>{face}</View>
      )}
      {option.drawerTitle?.trim() ? (
        <View style={styles.info}>
          <InfoButton about={option.label} onPress={drawer.show} />
          <ExplainingDrawer {...drawer} title={option.drawerTitle} description={option.drawerDescription} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacings.M },
  tile: { flex: 1 },
  face: { alignItems: 'center', gap: Spacings.XS, paddingVertical: Spacings.M },
  plain: {
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Primary.white,
  },
  info: { position: 'absolute', top: Spacings.S, right: Spacings.S },
});
