import { createLoginDataContext } from '~/app/testing/createTestBank';
import { prepareDevice, returningCustomer, startTestApp } from '~/app/testing/startTestApp';
import { SceneType } from '~/content/dataContext/SceneType';
import { AppArea } from '~/core/appStatus/AppArea';
import { SitecoreFeatureFlagStatus } from '~/core/featureFlags/SitecoreFeature';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import type { BankTermsPayload } from './BankTermsPayload';
import { BannkTermsActions } from './BannkTermsActions';

const LIST_TERMS = '/api/terms/list-v3';

let app: ReturnType<typeof startTestApp>;

afterEach(() => app.stop());

const logIn = async (terms: object[] | null, status: SitecoreFeatureFlagStatus = 'enabled') => {
  await prepareDevice(returningCustomer);
  app = startTestApp(({ answers }) => {
    const features = [{ name: SitecoreFeatureFlagName.TERMS, status }];
    answers['/app/static/v7'] = createLoginDataContext({ features });
    answers[LIST_TERMS] = { terms };
  });
  await app.reach(SceneType.PIN_LOGIN);
  return () => app.store.dispatch(AuthSagaActions.validateLoginPinCodeViewComplete());
};

const unsigned = ['NEW', 'SIGNED', 'DECLINED'].map((status) => ({ isMandatory: true, status }));
const settled = [
  { isMandatory: true, status: 'ACCEPTED' },
  { isMandatory: false, status: 'NEW' },
];

test('the login goes on once the customer has accepted what is mandatory', async () => {
  const enterPin = await logIn([...settled, ...unsigned]);
  enterPin();
  await app.reach(SceneType.BANK_TERMS);
  const configs = app.actions.flatMap((action) =>
    'config' in action ? [action.config as SceneConfig<BankTermsPayload>] : [],
  );
  expect(configs.at(-1)?.payload).toEqual({ terms: unsigned, termsIndex: 0 });
  app.store.dispatch(BannkTermsActions.acceptTermsSuccess());
  await app.reach(AppArea.MAIN);
});

test.each([
  ['nothing mandatory is open', settled, SitecoreFeatureFlagStatus.ENABLED, 1],
  ['the bank leaves the list out', null, SitecoreFeatureFlagStatus.ENABLED, 1],
  ['the bank has no terms', unsigned, SitecoreFeatureFlagStatus.DISABLED, 0],
])('no question when %s', async (_, terms, status, requests) => {
  (await logIn(terms, status))();
  await app.reach(AppArea.MAIN);
  expect(app.bank.countRequests(LIST_TERMS)).toBe(requests);
});

test('unread terms end the login, and the next one asks again', async () => {
  const enterPin = await logIn(unsigned);
  app.bank.fail(LIST_TERMS);
  enterPin();
  const dialog = await app.nextDialog();
  app.bank.recover();
  dialog.press();
  await app.reach(SceneType.PIN_LOGIN);
  enterPin();
  await app.reach(SceneType.BANK_TERMS);
});
