import { queryClient } from './queryClient';
import { VyxApiProvider } from './VyxApiProvider';

/** The back-end client and the query cache, for code that runs outside the screens. */
export const getVyxApi = () => ({ api: VyxApiProvider.assertApis().api, queryClient });
