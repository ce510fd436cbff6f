import type { ColorPair } from '~/ui/components/theme/colorPairs';
import type { BackgroundVariation } from '../box-inputs/backgroundVariation';
import type { KeyboardFieldOptions } from '../keyboard/keyboardFieldProps';
import type { FieldTextInputProps } from './FieldTextInput';

/** A field that is typed on a screen of its own, with what that screen's text field takes. */
export type TextFieldEntry = FieldTextInputProps & {
  /** The text that a row shows for the value. */
  formatValue?: (value: string | undefined) => string | undefined;
  onChangeValue?: (value: string | undefined) => void;
};

/** Texts by the names of their fields. */
export type TextFieldValues = Readonly<Record<string, string | undefined>>;

type SubmitErrors = Readonly<Record<string, string>> | undefined;

export type TextInputSceneOptions = {
  /**
   * Decides about the typed values: `accept` hands them over and closes the screen. What it returns
   * are errors by the names of the fields.
   */
  handleSubmitValidation?: (
    values: TextFieldValues,
    accept: () => void,
  ) => SubmitErrors | Promise<SubmitErrors>;
  keyboardFieldOptions?: {
    /** The return key of the last field submits. */
    lastInputSubmit?: boolean;
    options?: KeyboardFieldOptions;
  };
  /** The screen puts the cursor in a field unless this is false. */
  autoFocus?: boolean;
  colorPairBrandVariation?: ColorPair;
  bgVariation?: BackgroundVariation;
};

/** What the screen is opened with that edits the text fields of a form. */
export type TextInputScenePayload = TextInputSceneOptions & {
  fields: (TextFieldEntry & { value?: string })[];
  onChangeValues: (values: TextFieldValues) => void;
  /** The field that gets the cursor; the first one when absent. */
  focusField?: string;
};
