import { VyxApiError } from '~/api/errors/VyxApiError';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useLookupErrorLabel } from '~/core/errors/useLookupErrorLabel';
import { getRefusalLabelPrefix } from './getRefusalLabelPrefix';

/** Why the bank doesn't take a payment, in one sentence, where it has words for that. */
export const useDescribeRefusal = () => {
  const lookupErrorLabel = useLookupErrorLabel();
  const { labels } = useLabelProvider(SceneType.PAYMENT_APPROVE);
  return (error: unknown) => {
    const label = error instanceof VyxApiError ? lookupErrorLabel(error.code) : undefined;
    return labels[`${getRefusalLabelPrefix(error)}DialogTitle`] ?? label?.message;
  };
};
