/*
 * Draws the box with a customer's winnings and unscratched cards, and below them the limit and the
 * deadline if these are known. It reads no data itself: all figures come in as props, and only the
 * wording and the date format come from hooks. Column gives both figures the same frame.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AmountWithDenomination } from '#/components/amount/AmountWithDenomination';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import './texts';

type Props = {
  /** "kiv_plus" marks a member's post. */
  theme?: string | null;
  /**
   * When false, a notice is added above the figures, which are shown all the same.
   */
  registered: boolean;
  amountEarned: number;
  denomination: 'HKD' | 'ZEPHYR';
  /**
   * The default of 0 stands in for undefined, as when no summary of the cards is there.
   */
  available?: number;
  /**
   * Left undefined when there is no known limit, which omits the sentence. A limit of 0 would
   * still be shown, since only undefined is tested.
   */
  maxNoOfCards?: number;
  /**
   * Without a date the deadline is omitted.
   */
  scratchBefore?: Date;
};

export function ScratchCardProgress({
  theme,
  registered,
  amountEarned,
  denomination,
  available = 0,
  maxNoOfCards,
  scratchBefore,
}: Props) {
  const t = useTranslation();
  const { getLocalisedFormat } = useDayjsi18n();

  // The theme's style comes after the box's and so overrides its border colour alone. The last
  // text joins whichever sentences exist: a limit of 5 and a deadline give two lines, and either
  // one alone gives a single line with no blank one, because filter removes the missing part
  // before the join.
  return (
    <View style={[styles.box, theme === 'kiv_plus' && styles.kivPlus]}>
      {!registered && (
        <Text type="Label1LightBlack" mb="M">
          {t('discover.featured.scratchCard.notRegistered')}
        </Text>
      )}
      <View style={styles.columns}>
        <Column label={t('discover.featured.scratchCard.earned')}>
          <AmountWithDenomination
            amount={amountEarned}
            denomination={denomination}
            fontType="H4BoldBlack"
            currencyFontType="Label2LightBlack"
          />
        </Column>
        <Column label={t('discover.featured.scratchCard.available')}>
          <View style={styles.cards}>
            <Image
              aria-hidden
              source={getImage('scratchCardsStackedGeneric')}
              resizeMode="contain"
              style={styles.picture}
            />
            <Text type="H4BoldBlack">{available}</Text>
          </View>
        </Column>
      </View>
      <Text type="Label2LightGrey700" mt="M">
        {[
          maxNoOfCards !== undefined && t('discover.featured.scratchCard.limit', { count: maxNoOfCards }),
          scratchBefore &&
            t('discover.featured.scratchCard.deadline', { date: getLocalisedFormat('dayMonthYear', scratchBefore) }),
        ]
          .filter(Boolean)
          .join('\n')}
      </Text>
    </View>
  );
}

/**
 * The figure sits above its label in a frame of fixed height, so both labels line up although one
 * figure is text and the other has a picture.
 */
function Column({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View style={styles.column}>
      <View style={styles.figure}>{children}</View>
      <Text type="Label2LightGrey700">{label}</Text>
    </View>
  );
}

/**
 * The figure's height of 40 equals that of the picture, so a taller picture needs a taller figure.
 * The columns share the width equally through flex.
 */
const styles = StyleSheet.create({
  box: {
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  kivPlus: { borderColor: Colors.KivPlus.kivPlus },
  columns: { flexDirection: 'row', gap: Spacings.M },
  column: { flex: 1, gap: Spacings.XS },
  figure: { height: 40, justifyContent: 'center' },
  cards: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  picture: { width: 46, height: 40 },
});
