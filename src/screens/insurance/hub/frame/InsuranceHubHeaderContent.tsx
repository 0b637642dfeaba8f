import '../texts';
import { View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import {
  filterActivePolicies,
  hasStatusIn,
  IN_REVIEW_STATUSES,
  type PolicyWithStatus,
} from '#/domain/insurance/insuranceConstants';

export function InsuranceHubHeaderContent({ policies }: { policies: readonly PolicyWithStatus[] }) {
  const t = useTranslation();
  const count = policies.filter(filterActivePolicies).length;
  const withoutCover = policies.some(hasStatusIn(IN_REVIEW_STATUSES)) ? 'inReview' : 'offer';
  const withCover = count === 1 ? 'one' : 'several';

  return (
    <View testID="InsuranceHubStanding">
      <Text type="H2BoldWhite" role="heading">
        {t(`insurance.insuranceHub.headline.${count > 0 ? 'covered' : withoutCover}`)}
      </Text>
      <Text type="Label1LightWhite" mt="XS">
        {t(`insurance.insuranceHub.subline.${count > 0 ? withCover : withoutCover}`, { count })}
      </Text>
    </View>
  );
}
