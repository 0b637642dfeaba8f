/*
 * Lists further things a customer can do with a currency, one pressable row each, under a divider
 * and a heading. The rows arrive ready made, with their texts and press handlers, and are only
 * laid out here. While their rates load, a single skeleton stands in for all the rows.
 */
import './texts';
import { Image, StyleSheet, View } from 'react-native';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Icon } from '#/designKit/icon/Icon';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import type { MoreAction } from './useFxMainAccountDetailScreenV2MoreActions';

const ICON_SIZE = 40;
/**
 * The icon's circle plus the row's padding above and below. It must follow `paddingVertical` in
 * `styles.row`, or the content jumps when the rows replace the skeleton.
 */
const ROW_HEIGHT = ICON_SIZE + 2 * Spacings.M;

/**
 * The list must be filled even while loading, as its length sets the skeleton's height: two offers
 * give twice `ROW_HEIGHT`.
 */
type Props = { moreActionButtonLoading: boolean; moreButtonList: readonly MoreAction[] };

/**
 * The title serves as the React key, so no two actions may share one. The heading is drawn even
 * for an empty list, which is why the caller leaves the whole section out in that case.
 */
export function MoreActionSection({ moreActionButtonLoading, moreButtonList }: Props) {
  const t = useTranslation();
  return (
    <>
      <Divider my="M" />
      <Text type="Label1LightBlack" textAlign="center" mb="SM">
        {t('accounts.fx.detailScreen.moreButton.title')}
      </Text>
      {moreActionButtonLoading ? (
        <RectangleLoadingSkeleton width="100%" height={moreButtonList.length * ROW_HEIGHT} borderRadius="xl" />
      ) : (
        moreButtonList.map((item) => (
          <PressableOpacity key={item.title} onPress={item.onSetUpClick} viewStyle={styles.row}>
            <CircleView size={ICON_SIZE} backgroundColor={Colors.Primary.black}>
              {'image' in item ? (
                <Image aria-hidden source={getImage(item.image)} resizeMode="contain" style={styles.image} />
              ) : (
                <Icon name={item.iconName} size={20} color={Colors.Primary.white} />
              )}
            </CircleView>
            <View style={styles.texts}>
              <Text type="Label1MediumBlack">{item.title}</Text>
              {item.subtitle && <Text type="Label2LightGrey700">{item.subtitle}</Text>}
            </View>
            <Icon name="chevronForward" size={Spacings.M} />
          </PressableOpacity>
        ))
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    paddingHorizontal: Spacings.SM,
    paddingVertical: Spacings.M,
  },
  image: { width: 28, height: 28 },
  texts: { flex: 1, gap: Spacings.XXS },
});
