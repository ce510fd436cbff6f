/*
 * Answers for scanned vouchers, invoices and enrollments. The two viewers return fixed demo
 * documents unless overridden, while enrollments are drawn.
 */
import type { PaperflowEnrollment, ViewScanAndPayVoucherResponse } from '~/api/types/scanAndPay';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { stub } from '~/mocks/stubs/kit/stub';
import { samplePngFile, toDataAddress } from '~/mocks/stubs/messages/sampleFiles';
import { getDemoFileAddress } from '~/platform/demoFiles/getDemoFileAddress';

/**
 * Shared by all calls, so asking again for the same keys gives other addresses and organisations.
 */
const fake = createFakerInstance();

/**
 * One enrollment for each key, in the order given; no keys give an empty list.
 */
export const listPaperflowEnrollmentsResponse = (
  keys: readonly string[],
): readonly PaperflowEnrollment[] =>
  keys.map((key) => ({
    email: `${fake.firstName()}@paperflow.example.com`,
    key,
    organizationID: fake.whole(),
  }));

export const viewEInvoiceResponse = stub((_, overrides) => ({
  eInvoiceNoUrl: { url: getDemoFileAddress('document.pdf') },
  ...overrides,
}));

export const viewScanAndPayResponse = stub<ViewScanAndPayVoucherResponse>((_, overrides) => ({
  imgUrl: toDataAddress(samplePngFile),
  ...overrides,
}));
