/*
 * Shows a detail that the bank holds about the customer, employer or home address, beside a button
 * to edit it. Both exported boxes fetch their own value and leave the layout to one shared box.
 * They render nothing while the value they depend on is absent, so a caller can place them without
 * checking first.
 */
import './texts';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { usePersonalDetailsScreenQuery } from '#/domain/customer/profile/details.generated';
import { useDisplayOccupationDetails } from '#/domain/loans/application/useDisplayOccupationDetails';

type BoxProps = {
  isVisible: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
};
/**
 * showEmptyAlert only switches the text to the negative style. The caller decides when that is
 * due; it isn't worked out from the text.
 */
type EditProps = { onEditPress: () => void; showEmptyAlert?: boolean };

/**
 * Hidden boxes return null after the hook has run, so the order of hooks stays the same when
 * isVisible changes.
 */
function EditBox({ title, text, ...box }: BoxProps & EditProps & { title: string; text: string }) {
  const t = useTranslation();
  if (!box.isVisible) return null;
  return (
    <View style={[styles.box, box.containerStyle]}>
      <View style={[styles.texts, box.textContainerStyle]}>
        <Text type="Label1BoldBlack">{title}</Text>
        <Text type={box.showEmptyAlert ? 'Label2LightNegative' : 'Label2LightGrey700'}>{text}</Text>
      </View>
      <Button size="SM" type="secondary" label={t('common.cta.edit')} onPress={box.onEditPress} />
    </View>
  );
}

export function EditEmployerBox(box: BoxProps & EditProps) {
  const t = useTranslation();
  const { occupation, isCompanyRequired } = useDisplayOccupationDetails();
  if (!occupation) return null;
  // Gives false when no company is required, and otherwise the recorded name. False, null and an
  // empty name all lead to the placeholder below, because it is chosen with || and not with ??.
  const employer = isCompanyRequired && occupation.companyOrEmployer;
  return (
    <EditBox
      {...box}
      title={t('lending.documentUpload.requirementDetail.employer.title')}
      text={employer || t('lending.documentUpload.requirementDetail.employer.emptyPlaceHolder')}
    />
  );
}

/**
 * Hands goBack to the edit screen as its onPressDone, so finishing there can lead back to where
 * the customer was. It uses nothing from a component, so one function serves every render.
 */
const editAddress = () =>
  NavigationService.navigateWithParams(Routes.EditResidentialAddress, { onPressDone: NavigationService.goBack });

export function EditAddressBox(box: BoxProps) {
  const t = useTranslation();
  // Skipped while the box is hidden, so slides on other topics don't ask for personal details.
  const address = usePersonalDetailsScreenQuery({ skip: !box.isVisible }).data?.customer.residentialAddress
    ?.fullAddress;
  // Covers loading, a failed query and a customer with no address alike: the box stays away until
  // there is a text to show.
  if (!address) return null;
  const title = t('lending.documentUpload.requirementDetail.address.title');
  return <EditBox {...box} title={title} text={address} onEditPress={editAddress} />;
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: Spacings.SM,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  texts: { flex: 1 },
});
