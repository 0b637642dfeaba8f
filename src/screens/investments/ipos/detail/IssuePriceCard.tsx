import '../texts';
import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { FontType } from '#/designKit/typography/FontType';
import { getIssuePriceFormatter } from '#/domain/investments/ipos/getIssuePriceFormatter';
import type { IpoItem } from '../ipoStatuses';
import { useIpoIssuePriceRangeFormatter } from '../useIpoIssuePriceRangeFormatter';

export const ISSUE_PRICE_FONT_TYPE: FontType = 'H3BoldBlack';
export const ISSUE_PRICE_CURRENCY_FONT_TYPE: FontType = 'H3LightGrey700';

const PLACEHOLDER = /(\{\w+\})/;

/** The range with its prices and its currency each in a font of its own, wherever the language puts them. */
export function IssuePriceCard({ ipo }: { ipo: IpoItem['ipo'] }) {
  const t = useTranslation();
  const { formatIssuePrice } = getIssuePriceFormatter(ipo);
  const formatRange = useIpoIssuePriceRangeFormatter(formatIssuePrice, true);
  const { minOfferPrice: min, maxOfferPrice: max, currency } = ipo;

  const elements: Record<string, { text: string; type: FontType }> = {
    '{min}': { text: formatIssuePrice(min), type: ISSUE_PRICE_FONT_TYPE },
    '{max}': { text: formatIssuePrice(max), type: ISSUE_PRICE_FONT_TYPE },
    '{currency}': { text: currency, type: ISSUE_PRICE_CURRENCY_FONT_TYPE },
  };
  const parts = formatRange({ min, max, currency }).split(PLACEHOLDER);

  return (
    <View style={styles.section}>
      <Text type="Label1LightGrey700" mb="S">
        {t('investments.ipo.field.label.issuePrice')}
      </Text>
      <Card disableShadow borderColor={Colors.Supporting.grey200} px="M" py="L">
        <Text type={ISSUE_PRICE_FONT_TYPE} textAlign="center" hasTabularFigures>
          {parts.map((part) => {
            const element = elements[part];
            return element ? (
              <Text key={part} type={element.type} hasTabularFigures>
                {element.text}
              </Text>
            ) : (
              part
            );
          })}
        </Text>
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({ section: { marginHorizontal: Spacings.L } });
