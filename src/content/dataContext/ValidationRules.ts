import type { ValidationRule, ValidationRuleType } from './MandatoryFieldConfig';

/** A rule of one kind, for rules that are written in code instead of the content document. */
type RuleOf<Kind extends keyof typeof ValidationRuleType, Value> = ValidationRule & {
  type: (typeof ValidationRuleType)[Kind];
  value: Value;
};

export type RequiredRule = RuleOf<'Required', boolean>;
export type MaxLengthRule = RuleOf<'MaxLength', number>;
export type MinLengthRule = RuleOf<'MinLength', number>;
export type FixedLengthRule = RuleOf<'FixedLength', number>;
export type MaxValueRule = RuleOf<'MaxValue', number>;
export type MinValueRule = RuleOf<'MinValue', number>;
export type RegexRule = RuleOf<'Regex', string>;
export type ContainsAnyRule = RuleOf<'ContainsAny', readonly unknown[]>;
export type ContainsAllRule = RuleOf<'ContainsAll', readonly unknown[]>;
export type ExceptAnyRule = RuleOf<'ExceptAny', readonly unknown[]>;
export type ExceptAllRule = RuleOf<'ExceptAll', readonly unknown[]>;
/** In bytes. */
export type FileSizeRule = RuleOf<'FileSize', number>;
export type CustomFunctionRule = RuleOf<
  'CustomFunction',
  (value: unknown, formValues?: object) => boolean
>;
