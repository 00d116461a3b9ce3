import { Logger } from 'core-utils';
import type { RegisterOptions } from 'react-hook-form';

import type { FieldConfig, FieldErrors } from './types';

type Rules = Pick<RegisterOptions, 'required' | 'maxLength' | 'pattern'>;

function compile(pattern: string) {
  try {
    return new RegExp(pattern);
  } catch (error) {
    Logger.sentry.captureException(error);
    return undefined;
  }
}

/** The rules that have a message for the shopper. */
export function createRules(config: FieldConfig, errors: FieldErrors): Rules {
  const rules: Rules = {};
  if (errors.required) rules.required = { value: config.required, message: errors.required };
  if (errors.maxLength && config.maxLength != null)
    rules.maxLength = { value: config.maxLength, message: errors.maxLength };
  const pattern = errors.pattern && config.pattern ? compile(config.pattern) : undefined;
  if (errors.pattern && pattern) rules.pattern = { value: pattern, message: errors.pattern };
  return rules;
}
