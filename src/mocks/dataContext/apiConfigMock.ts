import type { ApiConfig } from '~/content/dataContext/DataContext';
import { API_HOST, AUTH_HOST, PERSONALISATION_HOST, SIGNING_HOST } from './demoHosts';

/** The other half is the one that the demo's bank decrypts card PIN requests with. */
const rsaPublicKey = [
  '30820122300d06092a864886f70d01010105000382010f003082010a0282010100a9b9de5077f26a5ce7',
  '1db67a9a654c143f6a23eae6d09c484ae0698046b7ebcac2133297cecf44af5b4cc46bc6b7c4e7369bd9',
  '874a9e2c88e066aff5891d7f96bc8f680066d65619e801e6e73e37d029638c922a00f38ecf67cd875f86',
  '8900394f2946621c22c0b513adafd1f406bc4f17b30c4b1c5a837a7c87cb50ca070c4dc9822f869be1cf',
  'd8d433a234b342c4721121165ed8f897e2eae0d1c9160d0bf08491330bd11c9cb47fc9f1123b6f909f42',
  '280c5f20e3318685ea0bf548d84f23a95e63aef43240405b9f656f765cd66963522866e092b130d10a70',
  'e9e39d38d7be8e450a625cb9e1f35e8f216e7722fbc102d185f74fe53ee478783b924aa6230203010001',
].join('');

/** All keys are made up. The telemetry client sends nothing under a key of zeros. */
export const apiConfigMock: ApiConfig = {
  services: {
    baseUrl: API_HOST,
    subscriptionKey: '0'.repeat(32),
    rsa: { publicKeyVersion: 1, rsaPublicKey },
  },
  auth: { baseUrl: AUTH_HOST, clientId: '00000000-0000-4000-8000-000000000001' },
  tink: { testMode: true },
  signing: { baseUrl: SIGNING_HOST, redirectFlowEnabled: false },
  applicationInsights: {
    enabled: true,
    config: { instrumentationKey: '00000000-0000-0000-0000-000000000000' },
  },
  personalisation: {
    enabled: true,
    baseUrl: PERSONALISATION_HOST,
    apiKey: '0'.repeat(64),
    dyId: '-1000000000000000000',
    dyjSessionId: '0'.repeat(32),
  },
  dataContextPollingIntervalMs: 600000,
};
