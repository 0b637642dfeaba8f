import '../texts';
import { StyleSheet, View } from 'react-native';
import { IconInitials } from '#/components/initials/IconInitials';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { CircleLoadingSkeleton } from '#/designKit/skeleton/CircleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { Requestee } from '#/domain/payments/payees/model/Payee';
import { getRequesteeName } from './requestees';

const AVATAR_RADIUS = 22.5;
/** Of every card, so that the strip keeps its height when somebody who is looked up is found. */
const SKELETON_HEIGHT = 75;

type CardProps = { name: string; hasCloseIcon?: boolean; description?: string };

function ContactCardItem({ name, hasCloseIcon, description }: CardProps) {
  const t = useTranslation();
  return (
    <View style={styles.card}>
      <IconInitials name={name} isKiv />
      <View style={styles.name}>
        <View style={styles.shrinking}>
          <Text type="Label2MediumBlack" numberOfLines={1}>
            {name}
          </Text>
        </View>
        {hasCloseIcon && (
          <View role="img" aria-label={t('payment.chooseRequestees.removeMark')} style={styles.mark}>
            <Icon name="close" size={10} color={Colors.Primary.white} />
          </View>
        )}
      </View>
      {description ? (
        <Text type="Label2LightGrey700" textAlign="center" hasTabularFigures>
          {description}
        </Text>
      ) : null}
    </View>
  );
}

function ContactCardItemSkeleton() {
  return (
    <View style={styles.card}>
      <CircleLoadingSkeleton radius={AVATAR_RADIUS} />
    </View>
  );
}

type Props = {
  /** Somebody is being looked up. */
  isAdding?: boolean;
  requestees: readonly Requestee[];
  onPress?: (requestee: Requestee) => void;
  hasCloseIcon?: boolean;
  /** With it, each card shows its amount. */
  currency?: string;
  centerAlignList?: boolean;
};

export function SelectedTabs({ requestees, onPress, hasCloseIcon, currency, centerAlignList, isAdding }: Props) {
  return (
    <SidewaysScrollView
      tabIndex={onPress ? undefined : 0}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={centerAlignList ? styles.centred : styles.indented}
    >
      {requestees.map((requestee) => {
        const name = getRequesteeName(requestee);
        const description = currency && amountWithCurrency(requestee.amount, currency);
        const card = (
          <ContactCardItem key={requestee.key} name={name} hasCloseIcon={hasCloseIcon} description={description} />
        );
        if (!onPress) return card;
        return (
          <PressableOpacity key={requestee.key} onPress={() => onPress(requestee)}>
            {card}
          </PressableOpacity>
        );
      })}
      {isAdding && <ContactCardItemSkeleton />}
    </SidewaysScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, marginTop: 18, marginBottom: Spacings.S },
  centred: { flexGrow: 1, justifyContent: 'center' },
  indented: { paddingHorizontal: Spacings.S },
  card: {
    minWidth: 96,
    minHeight: SKELETON_HEIGHT,
    alignItems: 'center',
    gap: Spacings.XS,
    paddingHorizontal: Spacings.XS,
  },
  name: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS, maxWidth: 108 },
  shrinking: { flexShrink: 1 },
  mark: {
    width: Spacings.M,
    height: Spacings.M,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Spacings.S,
    backgroundColor: Colors.Supporting.grey500,
  },
});
