import type { RootState } from '~/app/store/rootReducer';
import { assertExists } from '~/base/assertExists';
import { i18n } from '~/content/formatting/i18n';
import type { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import type { GeneralLabels } from './GeneralLabels';
import type {
  ContextModel,
  PaymentCardImages,
  PaymentSpeedConfig,
  ReleaseNotes,
  SceneRendering,
  SitecoreNotification,
} from './SceneRendering';
import { SceneType } from './SceneType';

const noLabels = {} as GeneralLabels;
const noNotifications: readonly SitecoreNotification[] = [];

const dataContext = (state: RootState) =>
  assertExists(state.dataContext?.context, 'No data context found');

const locale = (state: RootState) => dataContext(state).locale;
const labels = (state: RootState) => dataContext(state).labels;
const api = (state: RootState) => dataContext(state).api;

/** The type of the context model is the caller's claim: the scene's own declaration of its keys. */
const sceneRenderingByType = <Model extends object = ContextModel>(
  state: RootState,
  sceneType: SceneType,
): SceneRendering<Model> => {
  const rendering = dataContext(state).scenes.find(({ type }) => type === sceneType);
  return assertExists(
    rendering,
    `No scene with type: ${sceneType} found`,
  ) as SceneRendering<object> as SceneRendering<Model>;
};

/** The only way to read the content document. Selectors return parts of the state, never copies. */
export const dataContextSelector = {
  dataContext,
  hasDataContext: (state: RootState) => Boolean(state.dataContext),
  scenes: (state: RootState) => dataContext(state).scenes,
  renderings: (state: RootState) => dataContext(state).renderings,
  locale,
  loginDescriptor: (state: RootState) => dataContext(state).login,
  bank: (state: RootState) => dataContext(state).bank,
  country: (state: RootState) => locale(state).countryCode,
  languages: (state: RootState) => locale(state).languages,
  languageTag: (state: RootState) => locale(state).languageTag,
  labels,
  generalLabels: (state: RootState) => labels(state).general ?? noLabels,
  errorLabels: (state: RootState) => labels(state).errors,
  contextLookup: (state: RootState) =>
    assertExists(state.dataContext?.contextLookup, 'No contextLookup found'),
  /** A bank without notifications may leave out the whole entry. */
  notifications: (state: RootState) =>
    (dataContext(state).scenes.find(({ type }) => type === SceneType.NOTIFICATIONS)?.contextModel
      .notificationlist as readonly SitecoreNotification[] | undefined) ?? noNotifications,
  sceneRenderingByType,
  sceneExists: (state: RootState, sceneType: SceneType) =>
    dataContext(state).scenes.some(({ type }) => type === sceneType),
  mandatoryFieldsByType: (state: RootState, sceneType: SceneType) =>
    assertExists(
      sceneRenderingByType(state, sceneType).contextModel.mandatoryFormFields,
      `No mandatoryFormFields for scene type ${sceneType}`,
    ),
  merchantLogoUrlTemplate: (state: RootState) =>
    dataContext(state).services.merchantLogoUrlTemplate,
  api,
  tinkConfig: (state: RootState) => api(state).tink,
  paymentSpeedConfig: (state: RootState) =>
    sceneRenderingByType<{ paymentSpeedConfig: PaymentSpeedConfig }>(
      state,
      SceneType.PAYMENT_APPROVE,
    ).contextModel.paymentSpeedConfig,
  applicationInsights: (state: RootState) => api(state).applicationInsights,
  features: (state: RootState) => dataContext(state).features,
  featureByName: (state: RootState, featureName: SitecoreFeatureFlagName) =>
    dataContext(state).features.find(({ name }) => name === featureName),
  paymentCardImages: (state: RootState) =>
    sceneRenderingByType<{ cardTypeLogos?: PaymentCardImages }>(
      state,
      SceneType.PAYMENT_CARDS_OVERVIEW_SCENE,
    ).contextModel.cardTypeLogos,
  bankProducts: (state: RootState) => dataContext(state).products,
  releaseNotes: (state: RootState) =>
    sceneRenderingByType<{ releaseNotes?: ReleaseNotes }>(state, SceneType.RELEASE_NOTES)
      .contextModel.releaseNotes,
  /** A new record on each call: for routines. Screens take `useIntl`. */
  i18n: (state: RootState) => i18n(locale(state).countryCode, locale(state).languageTag),
};
