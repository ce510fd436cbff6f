import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import { useRuledField } from '../adapter/useRuledField';
import { BoxInput, type BoxInputProps } from './BoxInput';

type Props = BoxInputProps & {
  /** The name of the form's field. */
  id: string;
  mandatoryFieldConfig: MandatoryFieldConfig;
  /** Shown instead of the form's own message. */
  error?: string;
};

/** A box that shows the error of a form's field; its caller supplies title and value. */
export const BoxInputField = ({ id, mandatoryFieldConfig, error, ...boxProps }: Props) => {
  const { errorMessage } = useRuledField(id, mandatoryFieldConfig.validationRules, {
    isTypedElsewhere: true,
  });
  return <BoxInput {...boxProps} error={error ?? errorMessage} />;
};
