import { createLogger } from '~/base/createLogger';
import { getAttributeFromDotNotation } from '~/base/helpers/getAttributeFromDotNotation';
import { isObject, isObjectWithProperty } from '~/base/helpers/values';
import { ValidationRuleType } from '~/content/dataContext/MandatoryFieldConfig';

const logger = createLogger('ValidationRules');

/** Whether a field's value meets a rule; `parameter` is the rule's own value. */
type Check = (value: unknown, parameter: unknown, values: object | undefined) => boolean;

const isFilled: Check = (value) =>
  typeof value === 'string' || Array.isArray(value)
    ? value.length > 0
    : typeof value === 'number' || Boolean(value);

const compareLength =
  (compare: (length: number, limit: number) => boolean): Check =>
  (value, parameter) =>
    (typeof value === 'string' || Array.isArray(value)) && compare(value.length, Number(parameter));

const compareNumber =
  (compare: (amount: number, limit: number) => boolean): Check =>
  (value, parameter) =>
    (typeof value === 'number' || typeof value === 'string') &&
    compare(Number.parseFloat(String(value)), Number(parameter));

const holds = (list: unknown, value: unknown) =>
  Array.isArray(list) && list.some((item) => item === value);

const containsAny: Check = (value, parameter) => {
  if (isObjectWithProperty(value, 'format') && value.format) {
    return holds(parameter, value.format);
  }
  return (
    (Array.isArray(value) && value.some((item) => holds(parameter, item))) ||
    holds(parameter, value)
  );
};

const containsAll: Check = (value, parameter) => {
  const wanted = Array.isArray(parameter) ? parameter : [];
  return wanted.every((item) => holds(value, item)) || wanted.every((item) => item === value);
};

const matchesExpression: Check = (value, parameter) => {
  if (typeof value !== 'string') {
    return false;
  }
  try {
    return new RegExp(String(parameter)).test(value);
  } catch {
    // A slip in the content must not lock the customer out of the form.
    logger.error('Validation rule with an invalid expression', parameter);
    return true;
  }
};

const hasAllowedSize: Check = (value, parameter) => {
  const file = isObjectWithProperty(value, 'fileObj') ? value.fileObj : undefined;
  const size = isObject(file) && 'size' in file ? Number(file.size) : 0;
  return !(size > Number(parameter));
};

export const validationChecks: ReadonlyMap<string, Check> = new Map<ValidationRuleType, Check>([
  [ValidationRuleType.Required, isFilled],
  [
    ValidationRuleType.EqualsField,
    (value, path, values) =>
      values !== undefined && value === getAttributeFromDotNotation(values, String(path)),
  ],
  [ValidationRuleType.MaxLength, compareLength((length, limit) => length <= limit)],
  [ValidationRuleType.MinLength, compareLength((length, limit) => length >= limit)],
  [ValidationRuleType.FixedLength, compareLength((length, limit) => length === limit)],
  [ValidationRuleType.MaxValue, compareNumber((amount, limit) => amount <= limit)],
  [ValidationRuleType.MinValue, compareNumber((amount, limit) => amount >= limit)],
  [ValidationRuleType.Regex, matchesExpression],
  [ValidationRuleType.ContainsAny, containsAny],
  [ValidationRuleType.ContainsAll, containsAll],
  [ValidationRuleType.ExceptAny, (...args) => !containsAny(...args)],
  [ValidationRuleType.ExceptAll, (...args) => !containsAll(...args)],
  [ValidationRuleType.FileSize, hasAllowedSize],
  [
    ValidationRuleType.CustomFunction,
    (value, predicate, values) => typeof predicate !== 'function' || predicate(value, values),
  ],
]);
