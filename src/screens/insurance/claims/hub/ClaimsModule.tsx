import '../texts';
import '../../policies/details/texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { amountWithCurrency } from '#/components/numbers/money';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useGetPolicyListItemProps } from '../../hub/rows/getPolicyListItemProps';
import { PolicyRowContainer } from '../../hub/rows/PolicyRowContainer';
import { ProductLines } from '../../hub/rows/ProductLines';
import { DividedList } from '../../policies/page/DividedList';
import { ClaimPill } from '../ClaimPill';
import type { InsuranceClaimFragment } from '../claims.generated';

function Claim({ claim }: { claim: InsuranceClaimFragment }) {
  const dates = useDayjsi18n();
  const { title, icon } = useGetPolicyListItemProps(claim.productType);
  const date = claim.dateOfLoss ? formatStatementDate(claim.dateOfLoss, dates) : undefined;
  return (
    <PolicyRowContainer
      handleOnPress={() => NavigationService.navigateWithParams(Routes.InsuranceClaimDetailScreen, { claim })}
    >
      <ProductLines icon={icon} title={title} lines={[amountWithCurrency(claim.amount, 'HKD'), date]} />
      <ClaimPill status={claim.status} />
    </PolicyRowContainer>
  );
}

type Claims = readonly (InsuranceClaimFragment | null)[];

export function ClaimsModule({ activeClaims, pastClaims }: { activeClaims?: Claims; pastClaims?: Claims }) {
  const t = useTranslation();
  const claims = activeClaims ?? pastClaims;
  if (!claims?.length) return null;

  return (
    <Module>
      <View style={styles.heading}>
        <Text type="H3MediumBlack" role="heading">
          {t(`insurance.claimsModule.${activeClaims ? 'activeClaims' : 'pastClaims'}.title`)}
        </Text>
        {activeClaims && <Text type="Label1LightGrey700">{t('insurance.claimsModule.activeClaims.description')}</Text>}
      </View>
      <DividedList items={claims} keyOf={({ claimNumber }, index) => claimNumber || index}>
        {(claim) => <Claim claim={claim} />}
      </DividedList>
    </Module>
  );
}

const styles = StyleSheet.create({ heading: { marginBottom: Spacings.M } });
