import type { Country } from '~/api/types/Country';

// The maker's test stages. These hosts lie under a reserved domain and never resolve: whoever owns
// real test stages enters their hosts and client ids here.

export type InstanceSettings = {
  country: keyof Pick<typeof Country, 'DK' | 'FO' | 'NO' | 'SE'>;
  name: string;
  host: string;
  clientId: string;
};

/** Client id of a country's first instance in System Test, Dev and the feature branches. */
export const sharedClientIds = {
  DK: '7122e4c4-a661-4e62-99e7-25c78b7584b0',
  FO: '37b89edd-bcd8-4f88-8461-4a97f5446099',
  NO: '5baae206-8c4c-4d1e-91d7-583e51ba520a',
  SE: '283842ff-0ceb-48ea-9701-b51ff53ae7ca',
};

/** Client id that the claims of the developers' login carry. */
export const fakeLoginClientId = 'fbfa25c7-9351-4446-bcbf-efb65132e946';

export const featureBranchHostSuffix = 'feature-test.example';

/** The back end's own test stage, which a run can use in place of the one that the content names. */
export const EBANK_FEATURE_BASE_URL = `https://ebanking.${featureBranchHostSuffix}`;

export const preprodInstances: InstanceSettings[] = [
  {
    country: 'DK',
    name: 'Brisk DK',
    host: 'brisk-dk.preprod.example',
    clientId: 'd7f620ba-aad3-4abc-821c-07f282690cb3',
  },
  {
    country: 'DK',
    name: 'Brisk DK (9001)',
    host: 'brisk-dk-9001.preprod.example',
    clientId: '3fefd3dc-a9ac-4d65-8647-7fa3f7f68168',
  },
  {
    country: 'FO',
    name: 'Brisk FO',
    host: 'brisk-fo.preprod.example',
    clientId: 'db3a9c4c-4a4f-4f35-a539-efc3065e47f6',
  },
  {
    country: 'NO',
    name: 'Brisk NO',
    host: 'brisk-no.preprod.example',
    clientId: '1c356f70-1f00-452a-b719-5aa7e789daff',
  },
  {
    country: 'NO',
    name: 'Brisk NO (9101)',
    host: 'brisk-no-9101.preprod.example',
    clientId: '2cc1711a-c26e-49cb-9689-83422879f7c3',
  },
  {
    country: 'SE',
    name: 'Brisk SE',
    host: 'brisk-se.preprod.example',
    clientId: 'a37ec6df-de3a-4acc-8cf2-0050959ebfeb',
  },
  {
    country: 'SE',
    name: 'Brisk SE (9201)',
    host: 'brisk-se-9201.preprod.example',
    clientId: '1459c99b-8486-4a33-8808-b7bdf63bcacc',
  },
];

export const integrationTestInstances: InstanceSettings[] = [
  {
    country: 'DK',
    name: 'Brisk DK',
    host: 'brisk-dk.integration-test.example',
    clientId: '88bee435-0a5d-4f6f-b857-a73c23649929',
  },
  {
    country: 'DK',
    name: 'Brisk DK (9001)',
    host: 'brisk-dk-9001.integration-test.example',
    clientId: '00f8b4c2-8419-4dba-9ae1-b4713fa7ca15',
  },
  {
    country: 'DK',
    name: 'Brisk DK (9002)',
    host: 'brisk-dk-9002.integration-test.example',
    clientId: '5350772a-fcb4-4b37-8c89-6806325e5b04',
  },
  {
    country: 'DK',
    name: 'Brisk DK (9003)',
    host: 'brisk-dk-9003.integration-test.example',
    clientId: 'e139fdbe-0b20-4667-9567-a46df686a1b2',
  },
  {
    country: 'DK',
    name: 'Brisk DK (9004)',
    host: 'brisk-dk-9004.integration-test.example',
    clientId: '93a5fa34-d540-4643-a597-6555d7025366',
  },
  {
    country: 'DK',
    name: 'Brisk DK (9005)',
    host: 'brisk-dk-9005.integration-test.example',
    clientId: '34bff8f6-4bbf-4831-a524-d9c7f4aefe65',
  },
  {
    country: 'DK',
    name: 'Brisk DK (9006 - Investment)',
    host: 'brisk-dk-9006-investment.integration-test.example',
    clientId: '2d6da68d-accc-4740-a017-dea0e0b75c68',
  },
  {
    country: 'DK',
    name: 'Brisk DK (Training)',
    host: 'brisk-dk-training.integration-test.example',
    clientId: 'f086975f-d073-4c79-b698-e55ad88a9c4e',
  },
  {
    country: 'FO',
    name: 'Brisk FO',
    host: 'brisk-fo.integration-test.example',
    clientId: '21622402-21b6-42b0-86ec-8ca24ad3b9cd',
  },
  {
    country: 'NO',
    name: 'Brisk NO',
    host: 'brisk-no.integration-test.example',
    clientId: '35d2f50b-499a-4d22-9faf-09b4031256d2',
  },
  {
    country: 'SE',
    name: 'Brisk SE',
    host: 'brisk-se.integration-test.example',
    clientId: 'af26886a-5bc2-4ea0-b310-dfb94c03189c',
  },
  {
    country: 'SE',
    name: 'Brisk SE (9201)',
    host: 'brisk-se-9201.integration-test.example',
    clientId: '161c95e0-c537-4694-b14e-4ae14a727501',
  },
  {
    country: 'DK',
    name: 'Fjordby DK',
    host: 'fjordby-dk.integration-test.example',
    clientId: 'e5954b8d-2802-428c-a38b-138f1574db0a',
  },
  {
    country: 'FO',
    name: 'Fjordby FO',
    host: 'fjordby-fo.integration-test.example',
    clientId: '3a72e6ce-d4d7-4384-be9a-7b631316cea0',
  },
  {
    country: 'FO',
    name: 'Fjordby FO Deployment',
    host: 'fjordby-fo-deployment.integration-test.example',
    clientId: 'ec164b9d-a524-4132-8be0-c691b4e209dd',
  },
];

export const systemTestInstances: InstanceSettings[] = [
  {
    country: 'DK',
    name: 'Brisk DK',
    host: 'brisk-dk.system-test.example',
    clientId: sharedClientIds.DK,
  },
  {
    country: 'DK',
    name: 'Brisk DK (9001)',
    host: 'brisk-dk-9001.system-test.example',
    clientId: '446e6995-c090-4c34-ae42-060fdee6fe35',
  },
  {
    country: 'DK',
    name: 'Brisk DK (9002)',
    host: 'brisk-dk-9002.system-test.example',
    clientId: '088cf9b5-2252-4b9b-81ff-8ce0e365ad03',
  },
  {
    country: 'DK',
    name: 'Brisk DK (9003)',
    host: 'brisk-dk-9003.system-test.example',
    clientId: '591aa8d6-2b8b-4a98-b569-768d3b73595a',
  },
  {
    country: 'DK',
    name: 'Brisk DK (9004)',
    host: 'brisk-dk-9004.system-test.example',
    clientId: '62a01d50-d249-4c06-b3ea-3ac189df10d1',
  },
  {
    country: 'DK',
    name: 'Brisk DK (9006 - Investment)',
    host: 'brisk-dk-9006-investment.system-test.example',
    clientId: '7ca72b5b-b10f-41f6-95a7-6bc2341ad210',
  },
  {
    country: 'DK',
    name: 'Brisk DK (Release 42)',
    host: 'brisk-dk-release-42.system-test.example',
    clientId: 'a31085db-e1c3-4c99-b1f9-8c9478038241',
  },
  {
    country: 'FO',
    name: 'Brisk FO',
    host: 'brisk-fo.system-test.example',
    clientId: sharedClientIds.FO,
  },
  {
    country: 'NO',
    name: 'Brisk NO',
    host: 'brisk-no.system-test.example',
    clientId: sharedClientIds.NO,
  },
  {
    country: 'NO',
    name: 'Brisk NO (9101)',
    host: 'brisk-no-9101.system-test.example',
    clientId: 'b08c7a58-ff7a-4792-86a8-be16c63d08d2',
  },
  {
    country: 'NO',
    name: 'Brisk NO (9102)',
    host: 'brisk-no-9102.system-test.example',
    clientId: 'f10e6d05-c50f-472a-807c-47e1db50d022',
  },
  {
    country: 'SE',
    name: 'Brisk SE',
    host: 'brisk-se.system-test.example',
    clientId: sharedClientIds.SE,
  },
  {
    country: 'SE',
    name: 'Brisk SE (9201) ',
    host: 'brisk-se-9201.system-test.example',
    clientId: 'beb8be9d-3fe8-4eff-9b36-2b2031c6e54a',
  },
  {
    country: 'SE',
    name: 'Brisk SE (9202) ',
    host: 'brisk-se-9202.system-test.example',
    clientId: '497cb5f5-b31e-46ec-8bdf-f65e9fa5cfdc',
  },
  {
    country: 'SE',
    name: 'Brisk SE (9203 - Pilot) ',
    host: 'brisk-se-9203-pilot.system-test.example',
    clientId: '889b6799-1385-48eb-8e9f-979ba99bf873',
  },
];

export const devInstances: InstanceSettings[] = [
  { country: 'DK', name: 'Brisk DK', host: 'brisk-dk.dev.example', clientId: sharedClientIds.DK },
  {
    country: 'DK',
    name: 'Brisk DK (9001)',
    host: 'brisk-dk-9001.dev.example',
    clientId: sharedClientIds.DK,
  },
  {
    country: 'DK',
    name: 'Brisk DK (9002)',
    host: 'brisk-dk-9002.dev.example',
    clientId: sharedClientIds.DK,
  },
  {
    country: 'DK',
    name: 'Brisk DK (9003)',
    host: 'brisk-dk-9003.dev.example',
    clientId: fakeLoginClientId,
  },
  {
    country: 'DK',
    name: 'Brisk DK (9004)',
    host: 'brisk-dk-9004.dev.example',
    clientId: fakeLoginClientId,
  },
  {
    country: 'DK',
    name: 'Brisk DK (9005)',
    host: 'brisk-dk-9005.dev.example',
    clientId: fakeLoginClientId,
  },
  {
    country: 'DK',
    name: 'Brisk DK (9006)',
    host: 'brisk-dk-9006.dev.example',
    clientId: fakeLoginClientId,
  },
  {
    country: 'DK',
    name: 'Brisk DK (9007 - 42)',
    host: 'brisk-dk-9007-42.dev.example',
    clientId: 'a0a2d764-4b50-4ce4-bf28-1feaf2f741e1',
  },
  { country: 'FO', name: 'Brisk FO', host: 'brisk-fo.dev.example', clientId: sharedClientIds.FO },
  { country: 'NO', name: 'Brisk NO', host: 'brisk-no.dev.example', clientId: sharedClientIds.NO },
  {
    country: 'NO',
    name: 'Brisk NO (9101)',
    host: 'brisk-no-9101.dev.example',
    clientId: '122a25d5-1934-4800-88d7-a43549008d31',
  },
  {
    country: 'NO',
    name: 'Brisk NO (9102)',
    host: 'brisk-no-9102.dev.example',
    clientId: '21cb3a4c-98a9-40e0-ae40-0fbc0f5c5033',
  },
  { country: 'SE', name: 'Brisk SE', host: 'brisk-se.dev.example', clientId: sharedClientIds.SE },
  {
    country: 'SE',
    name: 'Brisk SE (9201)',
    host: 'brisk-se-9201.dev.example',
    clientId: sharedClientIds.SE,
  },
  {
    country: 'SE',
    name: 'Brisk SE (9202)',
    host: 'brisk-se-9202.dev.example',
    clientId: sharedClientIds.SE,
  },
  {
    country: 'SE',
    name: 'Brisk SE (9203)',
    host: 'brisk-se-9203.dev.example',
    clientId: '72ffb2cf-5812-4ba9-8b45-e3c780cd5366',
  },
];
