/*
 * Lists a post's rewards in one bordered box under a heading, with a divider between neighbours. A
 * single option takes the heading for a chosen reward, any other number the one for a choice. The
 * rows get nothing but their option, since each finds out through the context of RewardChoiceFrame
 * whether it has a button.
 */
import '../texts';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { InvitationCodeEnrollDrawerItem, type RewardOption } from './InvitationCodeEnrollDrawerItem';

/** The rewards among which the post lets the customer choose. */
export function RewardOptions({ options }: { options: readonly RewardOption[] }) {
  const t = useTranslation();
  // An option is keyed by its code, or by its place where the code is missing or empty: the third
  // would be drawer_item_2. The divider comes before each option but the first, so three options
  // have two.
  return (
    <View style={styles.block}>
      <Text type="H4BoldBlack" role="heading">
        {t(
          options.length === 1
            ? 'discover.featured.rewardOptions.title.chosen'
            : 'discover.featured.rewardOptions.title',
        )}
      </Text>
      <View style={styles.box}>
        {options.map((option, index) => (
          <Fragment key={option.invitationCode || `drawer_item_${index}`}>
            {index > 0 && <ItemDivider />}
            <InvitationCodeEnrollDrawerItem config={option} />
          </Fragment>
        ))}
      </View>
    </View>
  );
}

/**
 * Both lines have flex 1 and share the width that the word leaves, which keeps it in the middle in
 * any language.
 */
function ItemDivider() {
  const t = useTranslation();
  return (
    <View style={styles.or}>
      <View style={styles.line}>
        <Divider />
      </View>
      <Text type="Label1BoldBlack">{t('discover.featured.rewardOptions.or')}</Text>
      <View style={styles.line}>
        <Divider />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacings.SM },
  box: {
    padding: Spacings.M,
    borderWidth: 1,
    borderRadius: Theme.borderRadius.xl,
    borderColor: Colors.Supporting.grey200,
  },
  or: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, marginVertical: Spacings.M },
  line: { flex: 1 },
});
