import { Children, Fragment, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET, Theme } from '#/designKit/theme/Theme';
import './texts';

/** The most rows of one kind on the home; the account screen has them all. */
export const MAX_ROWS = 3;

type Props = {
  title: string;
  onSeeAll?: () => void;
  /** How many there are, when not all of them are shown. */
  totalCount?: number;
  /** The rows. */
  children: ReactNode;
};

export function Section({ title, onSeeAll, totalCount, children }: Props) {
  const t = useTranslation();
  const seeAll = totalCount
    ? t('dashboard.holdings.seeAllCounted', { count: totalCount })
    : t('dashboard.holdings.seeAll');
  const rows = Children.toArray(children).filter(isValidElement);

  return (
    <View role="region" aria-label={title}>
      <View style={styles.header}>
        <Text type="H4MediumBlack" role="heading">
          {title}
        </Text>
        {onSeeAll && (
          <PressableOpacity aria-label={`${seeAll}: ${title}`} onPress={onSeeAll}>
            <Text type="Label1MediumBrand">{seeAll}</Text>
          </PressableOpacity>
        )}
      </View>
      <View style={styles.card}>
        {rows.map((row, index) => (
          <Fragment key={row.key}>
            {index > 0 && <Divider mx="M" />}
            {row}
          </Fragment>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    height: MIN_TOUCH_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacings.XS,
  },
  card: { overflow: 'hidden', borderRadius: Theme.borderRadius.xl, backgroundColor: Colors.Primary.white },
});
