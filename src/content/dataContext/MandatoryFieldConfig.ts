/** Kinds of input that a form field's configuration can ask for. */
export const InputType = {
  Text: 'text',
  Email: 'email',
  Password: 'password',
  Number: 'number',
  FormattedNumber: 'formattedNumber',
  PhoneNumber: 'phoneNumber',
  TextArea: 'textArea',
  Select: 'select',
  Radio: 'radio',
  Switch: 'switch',
  Checkbox: 'checkbox',
  SelectMultiple: 'selectMultiple',
  DatePicker: 'datePicker',
  Hidden: 'hidden',
  SelectFilter: 'selectFilter',
  Slider: 'slider',
  File: 'file',
  Repeat: 'repeat',
} as const;
export type InputType = (typeof InputType)[keyof typeof InputType];

export const ValidationRuleType = {
  Required: 'required',
  EqualsField: 'equalsField',
  MaxLength: 'maxLength',
  MinLength: 'minLength',
  MaxValue: 'max',
  MinValue: 'min',
  FixedLength: 'fixedLength',
  Regex: 'regex',
  ContainsAny: 'containsAny',
  ContainsAll: 'containsAll',
  ExceptAll: 'exceptAll',
  ExceptAny: 'exceptAny',
  FileSize: 'fileSize',
  CustomFunction: 'customFunction',
} as const;
export type ValidationRuleType = (typeof ValidationRuleType)[keyof typeof ValidationRuleType];

export type ValidationRule = {
  type: ValidationRuleType;
  /** What the rule compares with; its kind follows from the type. */
  value: unknown;
  /** Lower runs first. */
  priority: number;
  /** Without a text the rule never makes its field invalid. */
  validationErrorLabel?: string;
};

export type SelectOption<Value = unknown> = {
  label: string;
  value: Value;
  note?: string;
};

export type MandatoryFieldConfig = {
  label: string;
  validationRules: ValidationRule[];
  /** The choices of a select field. */
  options?: SelectOption[];
  /** The last three belong to fields that are built from a server's description of a form. */
  id?: string;
  type?: InputType;
  placeholder?: string;
};

/** The form fields of one screen by field name, which may be a dotted path into the form's values. */
export type MandatoryFormFields = Record<string, MandatoryFieldConfig>;
