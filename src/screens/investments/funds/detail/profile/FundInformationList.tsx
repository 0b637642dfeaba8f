/*
 * Lists the key facts of a fund as rows of label and value, with an info button on those that need
 * explaining. A hook builds the facts as plain data, already translated and formatted, and the
 * component only draws them. One drawer serves the whole list: pressing a button stores that fact
 * and opens the drawer with its label and explanation.
 */
import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatMillions } from '#/components/numbers/largeNumber';
import { amountWithCurrency } from '#/components/numbers/money';
import { floatToPercentage } from '#/components/numbers/percentages';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { MoreInfoDrawer } from '#/designKit/scrollViewDrawer/MoreInfoDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useFundText } from '../../common/fundLanguage';
import type { FundProductDetailsFragment } from '../../common/fundProduct.generated';
import { screenStyles } from '../screenStyles';

/**
 * Order here is order on screen. The translated label doubles as the React key, so no two facts
 * may share a label in either language. Only a fact with info gets a button; at present that is
 * the ongoing charges. The loading skeleton in FundProfileModuleV2 draws nine lines, the number of
 * facts returned here, so keep its count in step when adding or removing one.
 */
function useFacts(product: FundProductDetailsFragment) {
  const t = useTranslation();
  const locale = useLocale();
  const textOf = useFundText();
  const dates = useDayjsi18n();
  const { facts, currency } = product;
  return [
    { label: t('mutualFunds.product.details.profile.fact.isin'), value: product.isin },
    { label: t('mutualFunds.product.details.profile.fact.house'), value: textOf(facts.fundHouse) },
    {
      label: t('mutualFunds.product.details.profile.fact.launch'),
      value: dates.getLocalisedFormat('dayMonthYear', facts.launchDate),
    },
    {
      label: t('mutualFunds.product.details.profile.fact.size'),
      value: t('mutualFunds.product.details.profile.fact.size.millions', {
        amount: formatMillions(locale, facts.fundSize),
        currency,
      }),
    },
    {
      label: t('mutualFunds.product.details.profile.fact.minimum'),
      value: amountWithCurrency(product.minimumAmount, currency),
    },
    {
      label: t('mutualFunds.product.details.profile.fact.managementFee'),
      value: floatToPercentage(facts.managementFee),
    },
    {
      label: t('mutualFunds.product.details.profile.fact.ongoingCharges'),
      value: floatToPercentage(facts.ongoingCharges),
      info: t('mutualFunds.product.details.profile.fact.ongoingCharges.info'),
    },
    { label: t('mutualFunds.product.details.profile.fact.benchmark'), value: textOf(facts.benchmark) },
    { label: t('mutualFunds.product.details.profile.fact.domicile'), value: textOf(facts.domicile) },
  ];
}

const INFORMATION_ICON_SIZE = 16;

export function FundInformationList({ productDetails }: { productDetails: FundProductDetailsFragment }) {
  const facts = useFacts(productDetails);
  // The fact and the drawer's visibility are separate states on purpose. Dismissing changes only
  // the visibility, so the title and text stay filled in while the drawer goes away instead of
  // turning blank. The fact is undefined until the first press. It is a copy of the finished
  // texts, so a later change of language or product doesn't reach it until the button is pressed
  // again.
  const [explained, setExplained] = useState<(typeof facts)[number]>();
  const [isExplaining, setIsExplaining] = useState(false);

  // React batches the two updates of a press, so the drawer opens with the new fact and not with
  // the one explained before.
  function explain(fact: (typeof facts)[number]) {
    setExplained(fact);
    setIsExplaining(true);
  }

  return (
    <View style={styles.facts}>
      {facts.map((fact) => (
        <View key={fact.label} style={screenStyles.row}>
          <View style={styles.factLabel}>
            <Text type="Label2LightGrey700">{fact.label}</Text>
            {fact.info && (
              <IconButton
                icon="moreInfo"
                size={INFORMATION_ICON_SIZE}
                padding={0}
                pressableType="opacity"
                aria-label={fact.label}
                onPress={() => explain(fact)}
              />
            )}
          </View>
          <View style={styles.factValue}>
            <Text type="Label2MediumBlack" textAlign="right">
              {fact.value}
            </Text>
          </View>
        </View>
      ))}
      <MoreInfoDrawer
        isVisible={isExplaining}
        title={explained?.label ?? ''}
        infoText={explained?.info ?? ''}
        onDismiss={() => setIsExplaining(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  facts: { gap: Spacings.SM },
  factLabel: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: Spacings.S },
  factValue: { flexShrink: 1, maxWidth: '60%' },
});
