import { toQueryString } from '~/api/client/urls';

/** Nobody answers there: the bank's form goes to this address when the customer is done. */
export const FORM_END_URL = 'https://odd-redirect';

const parameterNames = { flowType: 'flowType', instanceArgs: 'instanceArgs' };

export const getFormUrl = (formUrl: string, flowType = 'UNKNOWN') => {
  const { flowType: type, instanceArgs } = parameterNames;
  // Encoded, or the form's own address would be taken for its end.
  return `${formUrl}?${toQueryString({ [type]: flowType, [instanceArgs]: FORM_END_URL })}`;
};

export const isFormEnd = (url: string) => url.includes(FORM_END_URL);

/** Links in the form lead to pages that the phone's browser shows. */
export const isFormPage = (url: string) =>
  isFormEnd(url) || Object.values(parameterNames).some((name) => url.includes(name));
