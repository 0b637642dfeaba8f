import type { LinkHandler } from '#/core/links/FeatureLink';
import { Routes } from '#/core/navigation/routes';

export const openWelcomeBonus: LinkHandler = ({ open }) => open(Routes.WelcomeBonus);
