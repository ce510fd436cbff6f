import type { Action } from 'redux';
import { fetchTarnAccountHolders } from '~/api/queries/accountHolders/useTarnAccountHolders';
import { prepareDevice, returningCustomer, startTestApp } from '~/app/testing/startTestApp';
import { StorageKey } from '~/base/storage/StorageKey';
import type { DataContext } from '~/content/dataContext/DataContext';
import { SceneType } from '~/content/dataContext/SceneType';
import { CompanySelectorReducerActions } from '~/core/accountHolders/companySelectorReducer';
import { AppArea } from '~/core/appStatus/AppArea';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { resetDemo } from '~/mocks/customer/keep';
import { ConfirmUserInformationFlowActions } from '~/ui/scenes/confirm-user-information/shared/ConfirmUserInformationFlowActions';
import { OngoingDueDiligenceFlowActions } from '~/ui/scenes/due-diligence/shared/OngoingDueDiligenceFlowActions';
import { FirstVisitSagaActions } from '~/ui/scenes/first-visit/shared/FirstVisitSagaActions';
import { HandleReleaseNotesFlowActions } from '~/ui/scenes/release-notes/shared/HandleReleaseNotesFlowActions';
import { BannkTermsActions } from '~/ui/scenes/terms/shared/BannkTermsActions';
import type { GappyBank } from './createGappyBank';
import type { Faults, Report } from './createReport';
import { listFaults } from './listFaults';

const CONTENT = 'the content';

/** How the customer leaves each scene. */
const answers: Partial<Record<string, Action>> = {
  [AppArea.TERMS]: FirstVisitSagaActions.acceptTerms(''),
  [AppArea.ONBOARDING]: FirstVisitSagaActions.completeOnboarding(),
  [SceneType.LOGIN]: AuthSagaActions.loginSuccess(),
  [SceneType.PIN_LOGIN]: AuthSagaActions.validateLoginPinCodeViewComplete(),
  [SceneType.ONGOING_DUE_DILIGENCE]: OngoingDueDiligenceFlowActions.complete({ proceed: true }),
  [SceneType.RELEASE_NOTES]: HandleReleaseNotesFlowActions.complete(),
  [SceneType.BANK_TERMS]: BannkTermsActions.acceptTermsSuccess(),
  [SceneType.CONFIRM_USER_INFORMATION]: ConfirmUserInformationFlowActions.complete(),
};

/** Who acts for themselves. The login reads their accounts. */
const chooseAccountHolder = async () => {
  const { private: holders } = await fetchTarnAccountHolders();
  return CompanySelectorReducerActions.setSelectedAccountHolder(holders);
};

/** A login from the app's start to its main area, and what keeps the customer from getting there. */
const logIn = async (bank: GappyBank, content: DataContext): Promise<Faults> => {
  const { [StorageKey.TERMS]: _, [StorageKey.ONBOARDING]: __, ...device } = returningCustomer;
  await prepareDevice(device);
  const app = startTestApp((start) => {
    const { transport } = start;
    start.answers['/app/static/v7'] = bank.leaveOut(CONTENT, content);
    start.transport = (config) => {
      const isOfBank = config.url?.startsWith('/api/');
      return isOfBank ? bank.send(config) : transport(config);
    };
  });
  const visited = new Set<string | undefined>();
  let scene: string | undefined;
  do {
    visited.add(scene);
    await app.settle();
    scene = app.getScene();
    const answer =
      scene === SceneType.LOGIN_COMPANY_SELECTOR
        ? await chooseAccountHolder()
        : scene && answers[scene];
    if (answer && !visited.has(scene)) {
      app.store.dispatch(answer);
    }
  } while (!visited.has(scene));
  const faults = new Map(listFaults(app.actions).map((fault) => [fault, `in ${scene}`]));
  if (scene !== AppArea.MAIN) {
    faults.set(`the login ends there: ${scene}`, '');
  }
  app.stop();
  resetDemo();
  return faults;
};

export const tryLogin = async (report: Report, bank: GappyBank, content: DataContext) => {
  bank.fields.clear();
  const faults = await logIn(bank, content);
  for (const [fault, place] of faults) {
    report.tell('Login', 'without any gap', place, fault);
  }
  // Texts may be missing anywhere: what counts here is what the bank has set.
  const contentFields = bank.fields.get(CONTENT) ?? new Map();
  const settings = new Map([...contentFields].filter(([name]) => !/^(scenes|labels)\./.test(name)));
  const requests = [...new Map(bank.fields).set(CONTENT, settings)];
  await report.tryAllGaps('Login', requests, () => logIn(bank, content));
};
