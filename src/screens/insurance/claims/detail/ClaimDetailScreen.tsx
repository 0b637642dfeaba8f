import '../texts';
import { StyleSheet, View } from 'react-native';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { amountWithCurrency } from '#/components/numbers/money';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Divider } from '#/designKit/divider/Divider';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { ClaimStatus } from '#/domain/insurance/insuranceEnums';
import { useGetPolicyListItemProps } from '../../hub/rows/getPolicyListItemProps';
import { ProductLines } from '../../hub/rows/ProductLines';
import { navigateToPolicyDetails } from '../../policies/navigateToPolicyDetails';
import { CopyableValue } from '../../policies/page/CopyableValue';
import { PageSections } from '../../policies/page/InsurancePage';
import { KeyValueRows } from '../../policies/page/KeyValueRows';
import { ViewMore } from '../../policies/page/ViewMore';
import { ClaimPill } from '../ClaimPill';
import { type InsuranceClaimFragment, useCliamsStatusesByPolicyIdQuery } from '../claims.generated';
import { InsuranceClaimsInsightsBox } from './InsuranceClaimsInsightsBox';
import { useInsuranceClaimDetailsKeyValues } from './useInsuranceClaimDetailsKeyValues';

const ROWS_IN_SIGHT = 2;

/** A message of the insurer's decision opens the list above this page, and what that reads holds here too. */
function useLatest(claim: InsuranceClaimFragment): InsuranceClaimFragment {
  const policyId = claim.policyNumber ?? '';
  const { data } = useCliamsStatusesByPolicyIdQuery({ variables: { input: { policyId } }, skip: !policyId });
  const claims = data?.claimStatusListByPolicyId.claimStatuses;
  return claims?.find((each) => each?.claimNumber === claim.claimNumber) ?? claim;
}

export function ClaimDetailScreen({ route }: ScreenProps<'InsuranceClaimDetailScreen'>) {
  const claim = useLatest(route.params.claim);
  const t = useTranslation();
  const { title, icon } = useGetPolicyListItemProps(claim.productType);
  const rows = useInsuranceClaimDetailsKeyValues({ claimData: claim });
  const status = Object.values(ClaimStatus).find((known) => known === claim.status) ?? ClaimStatus.UNKNOWN;
  const isWaiting = status === ClaimStatus.ADDITIONAL_INFO_REQUIRED;
  const policy =
    claim.policyNumber && claim.productType
      ? { policyId: claim.policyNumber, productId: claim.productType }
      : undefined;

  return (
    <GroundPage title={t('insurance.claims.detail.title')}>
      <PageSections>
        {isWaiting && <InsuranceClaimsInsightsBox />}
        <Module>
          <View style={styles.heading}>
            <ProductLines icon={icon} title={title} lines={[]} />
            <ClaimPill status={claim.status} />
          </View>
          {claim.amount ? (
            <>
              <Text type="Label2LightGrey700" mt="ML">
                {t('insurance.claims.detail.amount')}
              </Text>
              <Text type="H2BoldBlack" hasTabularFigures>
                {amountWithCurrency(claim.amount, 'HKD')}
              </Text>
            </>
          ) : null}
          {!isWaiting && (
            <Text type="Label1LightGrey700" mt="S">
              {t(`insurance.claims.detail.${status}`)}
            </Text>
          )}
          <Divider my="M" />
          <CopyableValue label={t('insurance.claims.detail.number')} value={claim.claimNumber} />
          <Divider my="M" />
          <KeyValueRows rows={rows.slice(0, ROWS_IN_SIGHT)} />
          {rows.length > ROWS_IN_SIGHT && (
            <ViewMore>
              <KeyValueRows rows={rows.slice(ROWS_IN_SIGHT)} />
            </ViewMore>
          )}
        </Module>
        {isWaiting && policy && (
          <Button
            label={t('insurance.claims.detail.answer')}
            onPress={() => NavigationService.navigateWithParams(Routes.InsuranceRedirectClaimUrlScreen, policy)}
          />
        )}
        {policy && (
          <Button
            type="secondary"
            label={t('insurance.claims.detail.viewPolicy')}
            onPress={() => navigateToPolicyDetails(policy)}
          />
        )}
      </PageSections>
    </GroundPage>
  );
}

const styles = StyleSheet.create({ heading: { flexDirection: 'row', alignItems: 'center', gap: 14 } });
