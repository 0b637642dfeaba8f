import { type GradientPillProps, GradientPill as KitGradientPill } from '#/components/gradientPill/GradientPill';

type Props = Omit<GradientPillProps, 'fontType'>;

/** The caption of a reward badge. */
export function GradientPill(props: Props) {
  return <KitGradientPill fontType="Label3MediumWhite" {...props} />;
}
