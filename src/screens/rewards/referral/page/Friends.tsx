/*
 * Lists the friends who joined, with what each has earned the customer, and opens a drawer with
 * the progress of the one pressed. A single drawer serves all rows: a press stores the friend,
 * then makes the drawer visible. The challenges are only passed through to it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AmountWithDenomination } from '#/components/amount/AmountWithDenomination';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { MgmChallenge } from '../challenges/slugs';
import { type Friend, sumRewards } from './earnings';
import { FriendProgressDrawer } from './FriendProgressDrawer';
import './texts';

type Props = { friends: readonly Friend[]; challenges: readonly MgmChallenge[] };

/** Who has joined with the customer's code. What they do with their money stays theirs. */
export function Friends({ friends, challenges }: Props) {
  const t = useTranslation();
  const { getLocalisedFormat } = useDayjsi18n();
  // Undefined until the first press, and not cleared on dismissal, so the drawer keeps its name
  // and steps while it closes.
  const [opened, setOpened] = useState<Friend>();
  const drawer = useIsVisible();
  // Has to stay below the hooks. React needs the same hooks on each render, also when the first
  // friend arrives and this return is no longer taken.
  if (friends.length === 0) return <Text type="Label1LightGrey700">{t('discover.mgm.friends.empty')}</Text>;

  // Both updates come from one press, so React batches them and the drawer doesn't appear with the
  // friend picked before.
  function open(friend: Friend) {
    setOpened(friend);
    drawer.show();
  }
  const rows = friends.map((friend) => {
    // Cash and miles are summed apart and never added up: a friend with 100 in HKD and 2000 in
    // ZEPHYR gets two lines, and a sum of 0 gets none. The comparison with 0 below matters, since
    // a bare 0 would be rendered as text outside a Text component, which React Native rejects.
    const [cash, miles] = [sumRewards([friend], 'HKD'), sumRewards([friend], 'ZEPHYR')];
    return (
      <PressableOpacity key={friend.id} onPress={() => open(friend)} viewStyle={styles.row}>
        <View style={styles.name}>
          <Text type="Label1MediumBlack">{friend.name}</Text>
          <Text type="Label2LightGrey700">
            {t('discover.mgm.friends.joined', { date: getLocalisedFormat('dayMonthYear', friend.joinedAt) })}
          </Text>
        </View>
        <View style={styles.rewards}>
          {cash > 0 && <Reward amount={cash} denomination="HKD" />}
          {miles > 0 && <Reward amount={miles} denomination="ZEPHYR" />}
          {friend.isOpen && <Text type="Label2MediumBrand">{t('discover.mgm.friends.open')}</Text>}
        </View>
        <Icon name="chevronForward" size={16} color={Colors.Supporting.grey700} />
      </PressableOpacity>
    );
  });
  return (
    <>
      {rows}
      <FriendProgressDrawer
        friend={opened}
        challenges={challenges}
        isVisible={drawer.isVisible}
        onDismiss={drawer.hide}
      />
    </>
  );
}

const Reward = (reward: { amount: number; denomination: string }) => (
  <AmountWithDenomination {...reward} signType="plus" fontType="Label1BoldBlack" currencyFontType="Label1LightBlack" />
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    paddingVertical: Spacings.SM,
    borderBottomWidth: 1,
    borderBottomColor: Colors.Supporting.grey200,
  },
  name: { flex: 1, gap: Spacings.XXS },
  rewards: { alignItems: 'flex-end', gap: Spacings.XXS },
});
