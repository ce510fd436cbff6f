import { useState } from 'react';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';

/**
 * The last answer to a question that is asked again for a longer period. If that one can't be answered, the
 * customer is told, and keeps what there was.
 */
export const useLastAnswer = <Answer>({ data, error }: { data?: Answer; error: unknown }) => {
  const [lastAnswer, setLastAnswer] = useState(data);
  if (data && data !== lastAnswer) {
    setLastAnswer(data);
  }
  useErrorHandler(lastAnswer && !data ? error : undefined, NO_ACTION_ERROR_CONFIG);
  return data ?? lastAnswer;
};
