import { AnimatedActionButton } from './AnimatedActionButton';
import { StaticActionButton } from './StaticActionButton';

export const KivActionButton = { Static: StaticActionButton, Animated: AnimatedActionButton };
