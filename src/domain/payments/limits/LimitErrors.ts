import './texts';
import type { ErrorDefinition, TErrorsMap } from '#/core/errors/ErrorDefinition';

export const SAME_NAME_LIMIT_EXCEEDED = 'ERR_PAY_804';

const CODES = ['ERR_PAY_801', 'ERR_PAY_802', 'ERR_PAY_803', SAME_NAME_LIMIT_EXCEEDED, 'ERR_PAY_805'] as const;

const alert = (code: (typeof CODES)[number]): ErrorDefinition => ({
  titleTransKey: `settings.limits.errors.${code}.title`,
  descriptionTransKey: `settings.limits.errors.${code}.description`,
});

export const LimitErrors: TErrorsMap = Object.fromEntries(CODES.map((code) => [code, alert(code)]));
