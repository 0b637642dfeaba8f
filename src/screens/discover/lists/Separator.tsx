/*
 * Gives lists a horizontal spacer sized by the shared discover styles.
 */
import { Spacer } from '#/designKit/divider/Spacer';
import { SEPARATOR_SIZE } from '../blocks/discoverStyles';

export const Separator = () => <Spacer direction="horizontal" size={SEPARATOR_SIZE} />;
