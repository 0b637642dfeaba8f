/*
 * Draws one campaign on the rewards hub as a card, and a placeholder of the same build for the
 * time of loading. The item's `type` picks the middle part: a bar, a stamp grid, or nothing beyond
 * the texts. Texts go through `useTranslatedTextKey`, which gives an empty string for a missing
 * one, so an absent line takes no space. `ProgressCardSkeleton` frames both cards, and takes the
 * press handler of the real one.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { KRVProgressBar } from '#/designKit/topNavBar/KRVProgressBar';
import {
  isDone,
  type ProgressDataType,
  ProgressDataTypeType,
  ProgressStatus,
} from '#/domain/rewards/campaigns/ProgressDataType';
import { DateLeftPill, ICON_SIZE } from '#/domain/rewards/campaigns/pills';
import { ProgressCardSkeleton } from './ProgressCardSkeleton';
import { StampGrid } from './StampGrid';
import { Title } from './Title';
import { Tooltip } from './Tooltip';
import { useTranslatedTextKey } from './useTranslatedTextKey';

const BAR_HEIGHT = 8;

/** An address that content has left out is an empty one. */
const hasPicture = ({ thumbnail }: ProgressDataType) =>
  typeof thumbnail === 'number' || !('uri' in thumbnail) || Boolean(thumbnail.uri);

/** How far the customer is in one campaign. */
export function RewardsHubProgressCard(item: ProgressDataType) {
  // `item` is kept whole beside these fields, because TypeScript narrows it by `item.type` below:
  // `percentage` can be read only once the type is known to be Bar.
  const { status, thumbnail, title, onPress } = item;
  // These hooks run before any branch, as React needs the same hooks in the same order on every
  // render. An absent subtitle or bottom text becomes '' and is left out below.
  const subtitle = useTranslatedTextKey(item.subtitle);
  const bottomText = useTranslatedTextKey(item.bottomText);
  // `Title` translates the same key for itself; this copy names the progress bar for screen
  // readers.
  const heading = useTranslatedTextKey(title);
  // Failed and expired campaigns look alike: a half-faded picture and a dimmed title.
  const isLost = status === ProgressStatus.Failed || status === ProgressStatus.Expired;

  return (
    <ProgressCardSkeleton onPress={onPress}>
      <View style={styles.card}>
        <View style={styles.row}>
          <View style={[styles.picture, isLost && styles.faded]}>
            {hasPicture(item) && <Image source={thumbnail} resizeMode="contain" aria-hidden style={styles.image} />}
          </View>
          <View style={styles.words}>
            <Title textKey={title} dimmed={isLost} />
            {subtitle ? (
              <Text type={isDone(status) ? 'Label2MediumBlack' : 'Label2LightGrey700'} hasTabularFigures>
                {subtitle}
              </Text>
            ) : null}
          </View>
        </View>
        {item.type === ProgressDataTypeType.Bar && (
          <KRVProgressBar
            aria-label={heading}
            progress={item.percentage.toNumber()}
            height={BAR_HEIGHT}
            isBgRoundCornered={item.isBarRounded}
            animationDuration={Theme.duration.calm}
          />
        )}
        {item.type === ProgressDataTypeType.Stamp && <StampGrid {...item} />}
        {bottomText ? <Text type="Label2LightGrey700">{bottomText}</Text> : null}
        <Tooltip tooltip={item.tooltip} />
        <DateLeftPill {...item} />
      </View>
    </ProgressCardSkeleton>
  );
}

/**
 * Takes the picture size and the styles of the real card, so that little moves when the data
 * arrives.
 */
export const RewardsHubProgressLoadingCard = () => (
  <ProgressCardSkeleton>
    <View style={[styles.card, styles.row]}>
      <RectangleLoadingSkeleton width={ICON_SIZE} height={ICON_SIZE} borderRadius="l" />
      <View style={styles.words}>
        <RectangleLoadingSkeleton width="70%" height={16} borderRadius="m" />
        <RectangleLoadingSkeleton width="90%" height={12} borderRadius="m" />
      </View>
    </View>
  </ProgressCardSkeleton>
);

const styles = StyleSheet.create({
  card: { gap: Spacings.SM, padding: Spacings.M },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  picture: {
    width: ICON_SIZE,
    height: ICON_SIZE,
    borderRadius: Theme.borderRadius.l,
    overflow: 'hidden',
    backgroundColor: Colors.Supporting.selection,
  },
  faded: { opacity: 0.5 },
  image: { width: '100%', height: '100%' },
  words: { flex: 1, gap: Spacings.XS },
});
