import '#/components/moreMenu/texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlowWrapper } from '#/components/flowController/FlowWrapper';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { Spacings } from '#/designKit/theme/Spacings';
import type { TopNavBarProps } from '#/designKit/topNavBar/types';
import { UserInputTemplate, type UserInputTemplateProps } from '#/designKit/userInputTemplate/UserInputTemplate';
import { useCreditRepaymentMoreMenu } from './useCreditRepaymentMoreMenu';

type Props = Pick<UserInputTemplateProps, 'primaryBtn' | 'secondaryBtn' | 'tertiaryBtn'> &
  Pick<TopNavBarProps, 'leftComponent'> & { title: string; children: ReactNode };

export function RepaymentPage({ title, leftComponent, children, ...buttons }: Props) {
  const t = useTranslation();
  const { showMoreMenu, moreMenuComponent } = useCreditRepaymentMoreMenu();
  return (
    <FlowWrapper
      hasHeader
      headerBackgroundColor={Colors.Supporting.background}
      centerComponent={title}
      leftComponent={leftComponent}
      rightComponent={{ icon: 'moreHz', label: t('common.moreMenu.label'), onPress: showMoreMenu }}
    >
      <UserInputTemplate
        {...buttons}
        backgroundColor={Colors.Supporting.background}
        useDefaultVerticalPadding={false}
        keyboardShouldPersistTaps="handled"
      >
        <View style={styles.fields}>
          <FieldGroup>{children}</FieldGroup>
        </View>
      </UserInputTemplate>
      {moreMenuComponent}
    </FlowWrapper>
  );
}

const styles = StyleSheet.create({ fields: { paddingHorizontal: Spacings.L, paddingVertical: Spacings.S } });
