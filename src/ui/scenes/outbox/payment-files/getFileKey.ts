import type { PaymentsFileOperation } from '~/api/types/paymentsFiles';

export const getFileKey = ({ operationId }: PaymentsFileOperation) => operationId;
