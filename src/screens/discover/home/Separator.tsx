/*
 * Keeps the gap between neighbours the same in real and loading lists.
 */
import { SEPARATOR_SIZE } from '#/components/campaignPage/discoverStyles';
import { Spacer } from '#/designKit/divider/Spacer';

export const Separator = () => <Spacer direction="horizontal" size={SEPARATOR_SIZE} />;
