/*
 * Shows the small print for credit: what happens if it is refused, and a sentence with links to
 * two documents. Presses are handed to the caller, which decides where they lead.
 */
import { View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import './texts';

type Props = { isDisabled: boolean; onPressKeyFactStatement: () => void; onPressCreditCardTerms: () => void };

/**
 * The second sentence is joined from part1, a link, part2 and another link, in this order for both
 * languages. Spaces between the pieces must come from the texts.
 */
export function Disclaimer({ isDisabled, onPressKeyFactStatement, onPressCreditCardTerms }: Props) {
  const t = useTranslation();
  return (
    <View>
      <Text type="Label2LightGrey700" textAlign="center" mb="S">
        {t('onboarding.selectProduct.credit.rejectionDisclaimer')}
      </Text>
      <Text type="Label2LightGrey700" textAlign="center">
        {t('onboarding.selectProduct.credit.moreInfo.part1')}
        <TextLink
          text={t('onboarding.selectProduct.credit.keyFactStatement')}
          onPress={onPressKeyFactStatement}
          isDisabled={isDisabled}
        />
        {t('onboarding.selectProduct.credit.moreInfo.part2')}
        <TextLink
          text={t('onboarding.selectProduct.credit.creditCardTerms')}
          onPress={onPressCreditCardTerms}
          isDisabled={isDisabled}
        />
      </Text>
    </View>
  );
}
