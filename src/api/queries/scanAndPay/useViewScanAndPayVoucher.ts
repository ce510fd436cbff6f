import { type QueryKey, useQuery } from '@tanstack/react-query';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import type {
  ViewScanAndPayVoucherPayload,
  ViewScanAndPayVoucherResponse,
} from '~/api/types/scanAndPay';
import { assertExists } from '~/base/assertExists';

export const viewScanAndPayVoucherQueryCategory = 'viewScanAndPayVoucher';

export const getViewScanAndPayVoucher = (payload?: ViewScanAndPayVoucherPayload): QueryKey => [
  viewScanAndPayVoucherQueryCategory,
  payload,
];

/** The picture of a bill that was scanned. */
export const useViewScanAndPayVoucher = (
  payload?: ViewScanAndPayVoucherPayload,
  options?: QueryAccessorOptions<ViewScanAndPayVoucherResponse>,
) => {
  const api = useApi();
  return useQuery({
    queryKey: getViewScanAndPayVoucher(payload),
    queryFn: () =>
      api.viewScanAndPayVoucher(
        assertExists(payload, 'Expected payload to exist in viewScanAndPayVoucher query'),
      ),
    enabled: payload !== undefined,
    ...options,
  });
};
