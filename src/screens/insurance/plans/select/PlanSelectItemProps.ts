import type { StyleProp, ViewStyle } from 'react-native';
import type { GradientColors } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import type { Plan } from '#/domain/insurance/insuranceConstants';
import type { PlanSelectState } from '#/domain/insurance/insuranceEnums';
import type { PlanSelectItemStyle } from '../planColours';

export type PlanBulletPoint = {
  iconName: KivIconName;
  titleLabel: string;
  /** Shown in bold, below the label. */
  titleEmphasis?: string;
  numberOfLines?: number;
  hasPromotion?: boolean;
};

export type PlanSelectItemProps = {
  title: string;
  description: string;
  price: string;
  pricingDescription: string;
  status: PlanSelectState;
  value: Plan;
  onPress?: (value: Plan) => void;
  isSelected?: boolean;
  isRecommended?: boolean;
  iconBulletPoints: readonly PlanBulletPoint[];
  /** That of its status and selection when left out. */
  planSelectItemStyle?: PlanSelectItemStyle;
  discount?: { text: string; gradient: GradientColors };
  /** Says in words whether the plan is held or closed to the customer. */
  hasFooter?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};
