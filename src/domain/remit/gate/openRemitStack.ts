import { NavigationService } from '#/core/navigation/NavigationService';
import { type ParamsOf, Routes } from '#/core/navigation/routes';

/** A flow that has sent money goes on by itself with what follows, so that the customer leaves both at once. */
export function openRemitStack(target: ParamsOf<'RemitStack'>): void {
  if (NavigationService.canOpen(Routes.RemitComplete)) NavigationService.popTo(Routes.RemitStack, target);
  else NavigationService.navigateWithParams(Routes.RemitStack, target);
}
