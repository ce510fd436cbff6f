import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field, required } from '~/mocks/sceneRenderings/kit/formFields';
import { getDemoFileAddress } from '~/platform/demoFiles/getDemoFileAddress';

export const DefaultLoginSceneRenderingDK: SceneRendering = {
  id: 'DEFAULT_LOGIN',
  type: SceneType.LOGIN,
  contextModel: {
    header: 'Log ind med NemID',
    description: 'Godkend login i din NemID nøgleapp',
    bankLogoUrl: getDemoFileAddress('login-logo.png'),
    accessibilityLabelBankLogoAltText: 'MitID logo',
    mandatoryFormFields: {
      ssn: field('CPR-nummer', required('CPR-nummer skal udfyldes')),
      ssnPin: field('Pinkode', required('Pinkode skal udfyldes')),
    },
    ssnLoginButtonLabel: 'Log ind',
    ssnLoginErrorLabel: 'Forkert CPR-nummer eller pinkode. Prøv igen.',
  },
};
export const DefaultLoginSceneRenderingFO = DefaultLoginSceneRenderingDK;
export const DefaultLoginSceneRenderingNO = DefaultLoginSceneRenderingDK;

export const DefaultLoginSceneRenderingSE: SceneRendering = {
  ...DefaultLoginSceneRenderingDK,
  contextModel: {
    ...DefaultLoginSceneRenderingDK.contextModel,
    header: 'Logga in',
    description: 'Logga in med BankID',
  },
};
