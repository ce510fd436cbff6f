import { sleep } from '~/base/helpers/sleep';
import type { TextInputSceneOptions } from '~/ui/components/form/fields/TextInputScenePayload';
import { requiredRule } from './requiredRule';

export const firstNameConfig = { label: 'First name', validationRules: [requiredRule] };
export const lastNameConfig = { label: 'Last name', validationRules: [requiredRule] };

/** Accepts one first name only, after a second. */
export const acceptFirstName =
  (name: string): TextInputSceneOptions['handleSubmitValidation'] =>
  async ({ firstName }, accept) => {
    await sleep(1000);
    if (firstName !== name) {
      return { firstName: `Try ${name}` };
    }
    accept();
    return undefined;
  };

/** By the local calendar, at the same time of day. */
export const daysAfter = (days: number) => {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return date;
};
