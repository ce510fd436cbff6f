import type { UpdateSelfServiceAgreementsOrderPayload } from '~/api/types/agreements';

export const updateSelfServiceAgreementsResponse = ({
  agreements,
}: UpdateSelfServiceAgreementsOrderPayload) =>
  agreements.map((agreement, index) => ({ agreement, sortingKey: index + 1 }));
