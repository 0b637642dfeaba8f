/*
 * Frames a list of plans in a Module, with an optional button beside the title and an optional
 * "view all" link below the rows.
 */
import '../../common/productTexts';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button, type ButtonProps } from '#/designKit/button/Button';
import { Module } from '#/designKit/moduleContainer/Module';
import { CenteredLink } from '../../policies/page/CenteredLink';

export type InsuranceHubPlansContainerProps = {
  /**
   * This and moduleBodyStyle reach Module untouched through the rest spread.
   */
  headerTitle: string;
  headerButtonProps?: ButtonProps;
  /**
   * Doubles as the switch for the link: without a handler, no link is drawn.
   */
  onMoreButtonPress?: () => void;
  moduleBodyStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * The button's type and size come after its spread props, so callers can't change them.
 */
export function InsuranceHubPlansContainer({
  headerButtonProps,
  onMoreButtonPress,
  children,
  ...module
}: InsuranceHubPlansContainerProps) {
  const t = useTranslation();
  return (
    <Module
      {...module}
      titleRightComponent={headerButtonProps && <Button {...headerButtonProps} type="primary" size="SM" />}
    >
      {children}
      {onMoreButtonPress && (
        <CenteredLink label={t('insurance.common.viewAll')} iconSize={20} onPress={onMoreButtonPress} />
      )}
    </Module>
  );
}
