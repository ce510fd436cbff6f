import { useEffect, useEffectEvent, useRef } from 'react';
import { ValidationRuleType } from '~/content/dataContext/MandatoryFieldConfig';
import { compileTemplateAutoFillMessageLabel } from '~/content/labels/labelTemplates';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
import { getValidationRuleLimit } from '~/ui/components/form/validation/getValidationRuleValue';
import { usePaymentApproveMandatoryFormFields } from './usePaymentApproveMandatoryFormFields';

type Options = {
  /** The name of the form's field, which is one of those in which a payment is completed. */
  id: string;
  /** Such as "To {{message}}". */
  template: string;
  message?: string;
  /** Leaves the note alone. */
  isOff: boolean;
  /** Writes nothing where nobody says how long the note may be. */
  needsMaxLength?: boolean;
};

/** Keeps a note equal to what the payment says of itself, until the customer writes it. */
export const useAutoFilledNote = ({
  id,
  template,
  message,
  isOff,
  needsMaxLength = false,
}: Options) => {
  const { value, change, errorState } = useFormField<string>(id);
  const rules = usePaymentApproveMandatoryFormFields()[id]?.validationRules ?? [];
  const maxLength = getValidationRuleLimit(rules, ValidationRuleType.MaxLength);
  const isWritable = maxLength !== undefined || !needsMaxLength;
  const text =
    message && isWritable
      ? compileTemplateAutoFillMessageLabel(template, { message }).slice(0, maxLength)
      : undefined;
  const written = useRef<string>(undefined);

  // Fields also count as touched once the payment was sent, or the text beside this one was typed.
  const follow = useEffectEvent(() => {
    if (!isOff && (!errorState.touched || (value ?? '') === (written.current ?? ''))) {
      written.current = text;
      change(text);
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: what the customer writes stays
  useEffect(() => follow(), [isOff, text, errorState.touched]);
};
